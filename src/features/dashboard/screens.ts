/** Loads with every page: names and loaders only. */
export const dashboardScreens = {
  // The import runs when the loader is called, and the loader resolves to the component, not to
  // its module. A static import would pull the code of the widgets into whatever loads this list.
  DashboardComplianceViolations: async () =>
    (await import('./kpi/DashboardComplianceViolations')).DashboardComplianceViolations,
  DashboardLocationSummary: async () =>
    (await import('./kpi/DashboardLocationSummary')).DashboardLocationSummary,
  DashboardPayrollProjection: async () =>
    (await import('./kpi/DashboardPayrollProjection')).DashboardPayrollProjection,
  DashboardTimesheetApprovalRate: async () =>
    (await import('./kpi/DashboardTimesheetApprovalRate')).DashboardTimesheetApprovalRate,
  DashboardLaborForecast: async () =>
    (await import('./forecast/DashboardLaborForecast')).DashboardLaborForecast,
};
