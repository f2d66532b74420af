import type { CallGroup } from '../../host/hostCalls';

/** How the app opens these screens. The first call of a page is the one it opens with. */
export const dashboardCalls: CallGroup[] = [
  {
    title: 'Dashboard widgets',
    page: 'widget',
    calls: [
      'dashboardRenderWidget("PayrollProjection", {"hasTAFeature": true})',
      'dashboardRenderWidget("LocationSummary", {"hasTAFeature": true, "hasTAReports": true})',
      'dashboardRenderWidget("ComplianceViolations")',
      'dashboardRenderWidget("TimesheetApprovalRate")',
      'dashboardRenderWidget("LaborForecast")',
    ],
  },
  { title: '… the open dashboard', calls: ['dashboardForceReload()'] },
];
