import type { QueryRecord } from '../../../core/rest/ApiClient';

export interface ReportCall {
  endpoint: string;
  queryParams: QueryRecord;
}

/** `ping` tells the server that nobody has made the call by hand. */
export const REPORT_HEADERS = { ping: 'true' };

const askForHours = (startOfWeek: string) => ({
  endpoint: 'kpi/getAnalyticsKpi',
  queryParams: { type: 'Forecast', startDay: startOfWeek, endDay: startOfWeek },
});

/** What each widget asks for, by the name of its screen. Moments are texts in UTC. */
export const reportCalls = {
  DashboardComplianceViolations: (startOfWeek: string, endOfWeek: string) => ({
    endpoint: 'kpi/getAnalyticsKpi',
    queryParams: { type: 'ScheduleCompliance', startDay: startOfWeek, endDay: endOfWeek },
  }),
  DashboardLocationSummary: askForHours,
  DashboardPayrollProjection: askForHours,
  DashboardTimesheetApprovalRate: (startOfWeek: string) => ({
    endpoint: 'kpi/getTimesheetApproval',
    queryParams: { day: startOfWeek, realTime: true },
  }),
  DashboardLaborForecast: (startOfWeek: string) => ({
    endpoint: 'widget/getContent',
    queryParams: { widgetName: 'LaborForecastEffectiveness', startOfWeek },
  }),
} satisfies Record<string, (startOfWeek: string, endOfWeek: string) => ReportCall>;

export type WidgetScreen = keyof typeof reportCalls;
