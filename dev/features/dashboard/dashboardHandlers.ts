/*
 * Answers what the dashboard requests: locations, features, preferences, saved layouts and figures
 * for its widgets. Layouts are the one thing that can be changed; they are kept in memory and come
 * back on the next query. Figures come from `kpiReports` or the constants below and are stamped
 * with the present time when a request arrives.
 */
import { HttpResponse } from 'msw';
import type { DashboardLayoutItem, FeatureRecord } from '../../../src/features/dashboard/api/dashboardApi';
import { type HandlerSet, rest } from '../../api/rest';
import { approvals, complianceReport, laborForecast, reportHours } from './kpiReports';

export const dashboardHandlers: HandlerSet = ({ enterprise, locations }) => {
  // Belongs to one call of this function, so a new set of handlers starts without layouts. Until
  // one is saved, `record` is undefined and JSON leaves the key out.
  const layouts: { widgets?: DashboardLayoutItem[]; payroll?: object } = {};

  return [
    rest.get('business/getHierarchyNavigation', () => HttpResponse.json({ parent: enterprise, locations })),
    rest.get('business/getOrganizationHierarchy', () => HttpResponse.json({ records: locations })),
    rest.get('business/queryFeature', () => HttpResponse.json({ records: FEATURES })),
    rest.get('budget/queryBudgetPreferences', () => HttpResponse.json({ budgetPreferences: {} })),
    rest.get('dashboard/config/queryConfig', () => HttpResponse.json({ record: {} })),
    rest.get('configTemplate/getSingletonVersion', () => HttpResponse.json({ record: {} })),

    rest.get('widget/dm-dashboard-layout', () => HttpResponse.json({ record: layouts.widgets })),
    rest.post<DashboardLayoutItem[]>('widget/dm-dashboard-layout', async ({ request }) => {
      // The new list replaces the old one whole; nothing is merged.
      layouts.widgets = await request.json();
      return HttpResponse.json({});
    }),
    rest.get('widget/dashboard-layout', () => HttpResponse.json({ record: layouts.payroll })),
    rest.post<object>('widget/dashboard-layout', async ({ request }) => {
      layouts.payroll = await request.json();
      return HttpResponse.json({});
    }),

    rest.get('kpi/getAnalyticsKpi', ({ request }) => {
      const { searchParams } = new URL(request.url);
      // `Forecast` and `ScheduleCompliance` have reports of their own. A missing or different type
      // falls back to the approval figures.
      const readReport = REPORTS[searchParams.get('type') ?? ''] ?? (() => APPROVAL_REPORT);
      // The report is spread last, so its own `lastUpdatedTime` wins: the forecast shows five
      // minutes ago, the others now.
      const record = { lastUpdatedTime: Date.now(), ...readReport(searchParams.get('startDay') ?? '') };
      return HttpResponse.json({ responseStatus: 'SUCCESS', record });
    }),
    rest.get('kpi/getTimesheetApproval', () => {
      const records = approvals.map((counts) => ({ ...counts, timeUpdated: Date.now() }));
      return HttpResponse.json({ responseStatus: 'SUCCESS', records });
    }),
    rest.get('widget/getContent', () => {
      // `laborForecast` is already a JSON string, so the reader has to parse `content` a second
      // time.
      const record = { content: laborForecast, lastUpdatedTime: Date.now() };
      return HttpResponse.json({ responseStatus: 'SUCCESS', record });
    }),
  ];
};

const FEATURES: FeatureRecord[] = [
  { feature: 'FrontlineComms', enabled: true, featureEnablementType: 'Standard' },
  { feature: 'ShiftBidding', enabled: false, featureEnablementType: 'CustomFormula' },
];

const APPROVAL_REPORT = {
  headerIds: ['Location', 'Approved', 'Total'],
  reportData: [
    ['Pier Street', 12, 14],
    ['Sunset Avenue', 7, 9],
  ],
};

const REPORTS: Record<string, ((startDay: string) => object) | undefined> = {
  Forecast: reportHours,
  // Ignores the start day, so its rows keep their fixed dates whichever week is requested.
  ScheduleCompliance: () => complianceReport,
};
