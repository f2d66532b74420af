import { dashboardSlice } from './state/dashboardSlice';
import { payrollDashboardSlice } from './state/payrollDashboardSlice';

/** What the store holds of this feature: one line a key. API layers join by themselves. */
export const dashboardStore = {
  dashboard: dashboardSlice,
  payrollDashboard: payrollDashboardSlice,
};
