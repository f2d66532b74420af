import type { Session } from '../core/session/createSession';
import { askForClocks, askForConfirmation } from '../features/clockin/api/askForClocks';
import { askForReport } from '../features/dashboard/api/askForReport';
import { askForFirstPosts } from '../features/feed/api/askForFirstPosts';
import { askForEnterprise } from '../features/login/api/askForEnterprise';
import { askForAnnouncements } from '../features/messenger/api/askForAnnouncements';
import { askForInstantPay } from '../features/person/api/askForInstantPay';
import { askForTimeOff } from '../features/timeOff/api/askForTimeOff';
import { askForTimesheets } from '../features/timesheet/api/askForTimesheets';
import type { ScreenName } from './componentRegistry';

type FirstCalls = (session: Session, props: object) => Promise<unknown>;

/**
 * What a screen asks the server first, sent while its code is still on its way. These functions load with every page,
 * so they hold little more than paths. A screen works without one, just later.
 */
const calls: Partial<Record<ScreenName, FirstCalls>> = {
  AnnouncementsList: askForAnnouncements,
  DashboardComplianceViolations: askForReport('DashboardComplianceViolations'),
  DashboardLaborForecast: askForReport('DashboardLaborForecast'),
  DashboardLocationSummary: askForReport('DashboardLocationSummary'),
  DashboardPayrollProjection: askForReport('DashboardPayrollProjection'),
  DashboardTimesheetApprovalRate: askForReport('DashboardTimesheetApprovalRate'),
  Feed: askForFirstPosts,
  LoginApp: askForEnterprise,
  MobileTimeOff: askForTimeOff,
  MobileTimesheet: askForTimesheets,
  MobileWidgetClockInConfirmation: askForConfirmation,
  MobileWidgetClockInStatus: askForClocks,
  RereruzIdaBanner: askForInstantPay,
  TPBalance: askForInstantPay,
};

export const firstCalls: Record<string, FirstCalls | undefined> = calls;
