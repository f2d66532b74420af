/*
 * Reads the employers that the person has asked for access out of the answer with their profile
 * details.
 */
import type { ApiClient } from '../../../core/rest/ApiClient';
import { readRecords } from '../../../core/rest/readRecords';
import type { EngagementStatusRecord } from '../../person/api/engagementCalls';

/** An employer that the person has asked for access. */
export interface PendingEngagement extends EngagementStatusRecord {
  enterpriseId: string;
  enterpriseName?: string;
  enterpriseDisplayName?: string;
  enterpriseLogoUrl?: string;
}

export async function getPendingEngagements(api: ApiClient) {
  // The list may be null or absent in the answer, so callers get what `readRecords` makes of it.
  const { engagementStatusAndDetails } = await api.get<{
    engagementStatusAndDetails?: PendingEngagement[] | null;
  }>('user/tavrinprofileDetails/me');
  return readRecords(engagementStatusAndDetails);
}
