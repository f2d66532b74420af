/*
 * Answers the requests of the dashboard: the organization, features, preferences, a report and a
 * search for people. Most answers are fixed or come straight from the records. The two layouts are
 * the exception: a POST keeps one in memory, and the GET of the same path returns it.
 */
import { HttpResponse } from 'msw';
import type { DashboardLayoutItem, FeatureRecord } from '../../../src/features/performance/api/dashboardApi';
import { type HandlerSet, rest } from '../../api/rest';
import { describeUser } from '../../records/people';

export const dashboardHandlers: HandlerSet = ({ enterprise, locations, people }) => {
  // Belongs to one call of this function, so handlers made anew start without layouts. Until
  // something is saved, `record` is undefined and JSON leaves it out, so the GET answers `{}`.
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
      // The body is the bare list and replaces the former one as a whole; the GET wraps it in
      // `record`.
      layouts.widgets = await request.json();
      return HttpResponse.json({});
    }),
    rest.get('widget/dashboard-layout', () => HttpResponse.json({ record: layouts.payroll })),
    rest.post<object>('widget/dashboard-layout', async ({ request }) => {
      layouts.payroll = await request.json();
      return HttpResponse.json({});
    }),

    rest.get('kpi/getAnalyticsKpi', () => HttpResponse.json({ record: REPORT })),
    rest.get('engagement/queryByWorkerNameLocationTitle', ({ request }) => {
      const text = new URL(request.url).searchParams.get('searchString')?.toLowerCase() ?? '';
      // Name and title are joined with spaces, so one search text can run from the last name into
      // the title.
      const found = people.filter(({ firstName, lastName, title }) =>
        `${firstName} ${lastName} ${title}`.toLowerCase().includes(text),
      );
      return HttpResponse.json({ _metadata: { total: found.length }, records: found.map(describeUser) });
    }),
  ];
};

/**
 * Read when a request is answered, by which time the module has run to its end, so it can stand
 * below the handlers.
 */
const FEATURES: FeatureRecord[] = [
  { feature: 'FrontlineComms', enabled: true, featureEnablementType: 'Standard' },
  { feature: 'ShiftBidding', enabled: false, featureEnablementType: 'CustomFormula' },
];

/**
 * The cells of a row follow the order of `headerIds`: Pier Street has 12 approved of 14 in total.
 * Change both together.
 */
const REPORT = {
  headerIds: ['Location', 'Approved', 'Total'],
  reportData: [
    ['Pier Street', 12, 14],
    ['Sunset Avenue', 7, 9],
  ],
  lastUpdatedTime: '2026-05-02T06:00:00Z',
};
