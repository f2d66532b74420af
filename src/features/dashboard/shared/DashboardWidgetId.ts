/**
 * Gives widgets the string ids that the dashboard's layout items carry. The default places in
 * dashboardSlice are keyed by the same strings.
 */
export enum DashboardWidgetId {
  LOCATION_SUMMARY = 'location-summary',
  PAYROLL_PROJECTION = 'payroll-projection',
  TIMESHEET_APPROVAL_RATE = 'timesheet-approval-rate',
  COMPLIANCE_VIOLATIONS = 'compliance-violations',
  SCHEDULE_PUBLISH_STATUS = 'schedule-publish-status',
  OPEN_SHIFTS = 'open-shifts',
  PROJECTED_COMPLIANCE = 'projected-compliance',
  LABOR_FORECAST = 'labor-forecast',
  COMPLIANCE_MINORS_WATCH = 'compliance-minors-watch',
  MY_UPCOMING_SHIFTS = 'my-upcoming-shifts',
}
