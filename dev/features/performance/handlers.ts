/*
 * Puts the engagement and rewards handlers into one list.
 */
import { engagementHandlers } from './engagementHandlers';
import { rewardsHandlers } from './rewardsHandlers';

export const performanceHandlers = [engagementHandlers, rewardsHandlers];
