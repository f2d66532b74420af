/*
 * Gathers the dashboard's handler sets in one list, currently one.
 */
import { dashboardHandlers as handleDashboards } from './dashboardHandlers';

export const dashboardHandlers = [handleDashboards];
