import { dashboardHandlers } from './dashboardHandlers';

export const performanceHandlers = [dashboardHandlers];
