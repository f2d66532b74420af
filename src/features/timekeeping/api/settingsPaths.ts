import { buildQuery } from '../../../core/rest/buildQuery';

export const describeLocationTAConfig = (businessId?: string) =>
  `v2/ta/config/?${buildQuery({ businessId, level: 'Location' })}`;

export const SHIFT_OFFER_PREFERENCE = 'business/getShiftOfferPreference?level=Location';
