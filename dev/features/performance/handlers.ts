import { engagementHandlers } from './engagementHandlers';

export const performanceHandlers = [engagementHandlers];
