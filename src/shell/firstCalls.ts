import type { CallHeaders } from '../core/rest/ApiClient';
import type { Session } from '../core/session/createSession';
import { askForClocks } from '../features/clockin/api/askForClocks';
import type { WidgetScreen } from '../features/dashboard/api/reportCalls';
import { askForFirstPosts } from '../features/feed/api/askForFirstPosts';
import { askForEnterprise } from '../features/login/api/askForEnterprise';
import { askForInstantPay } from '../features/login/api/askForInstantPay';

type AskEarly = (path: string, headers?: CallHeaders) => Promise<unknown>;

const askForReport =
  (screen: WidgetScreen) => async (_ask: AskEarly, _locationId: unknown, _props: object, session: Session) =>
    (await import('../features/dashboard/api/askForReport')).askForReport(screen, session);

/**
 * What a screen asks the server first, sent while its code is still on its way. It loads with every page, so it
 * knows paths only. A screen works without it, just later.
 */
export const firstCalls: Record<
  string,
  | ((ask: AskEarly, locationId: string | undefined, props: object, session: Session) => Promise<unknown>)
  | undefined
> = {
  DashboardComplianceViolations: askForReport('DashboardComplianceViolations'),
  DashboardLaborForecast: askForReport('DashboardLaborForecast'),
  DashboardLocationSummary: askForReport('DashboardLocationSummary'),
  DashboardPayrollProjection: askForReport('DashboardPayrollProjection'),
  DashboardTimesheetApprovalRate: askForReport('DashboardTimesheetApprovalRate'),
  Feed: askForFirstPosts,
  LoginApp: (ask, _locationId, props) => askForEnterprise(ask, props),
  MobileWidgetClockInConfirmation: askForClocks,
  MobileWidgetClockInStatus: askForClocks,
  RereruzIdaBanner: askForInstantPay,
  TPBalance: askForInstantPay,
};
