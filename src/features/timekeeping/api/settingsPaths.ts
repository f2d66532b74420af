/*
 * Builds the paths of the settings calls in one place, with the level, location or enterprise,
 * that each asks for as part of its query.
 */
import { buildQuery } from '../../../core/rest/buildQuery';

export const describeLocationTAConfig = (businessId?: string) =>
  `v2/ta/config/?${buildQuery({ businessId, level: 'Location' })}`;

export const SHIFT_OFFER_PREFERENCE = 'business/getShiftOfferPreference?level=Location';

export const ENTERPRISE_WORKER_ROLES = 'ta/config/workerRoles?level=Enterprise';

export const describeLocationWorkerRoles = (businessId: string) =>
  `ta/config/workerRoles?${buildQuery({ businessId, level: 'Location', includeLocationGroup: false })}`;
