/*
 * Joins the pending engagements and the security data into one object.
 */
import { security } from './security';
import { pendingEngagements } from './workProfiles';

export const accountRecords = { pendingEngagements, security };
