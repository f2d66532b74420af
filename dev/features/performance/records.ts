/*
 * Merges the moderation reports and the rewards records into one object.
 */
import { reports } from './reports';
import { rewardsRecords } from './rewards';

export const performanceRecords = { reports, ...rewardsRecords };
