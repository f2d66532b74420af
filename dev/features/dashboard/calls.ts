/*
 * Lists dashboard calls as ready-to-run strings with their arguments written out. The first group
 * names the `widget` page; the second names none and addresses a dashboard that is already open.
 */
import type { CallGroup } from '../../host/hostCalls';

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
