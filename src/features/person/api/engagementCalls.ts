import type { ApiClient } from '../../../core/rest/ApiClient';
import { readRecords } from '../../../core/rest/readRecords';
import { PERSONAL_HEADERS } from '../../../core/rest/sessionHeaders';

/** How far somebody has come who wants to join an employer. */
export interface EngagementStatusRecord {
  /** What the manager has decided. */
  approvalStatus?: 'Approved' | (string & {});
  /** Whether the person has followed the link in the e-mail that they got. */
  addEngagementVerificationStatus?: 'Verified' | 'PendingVerification' | (string & {});
}

/** The session's enterprise is not the one that these requests are about. */
const NO_ENTERPRISE = { enterpriseId: '' };

/** Asks an employer for access with the number by which it knows the person. */
export function requestEmployerAccess(api: ApiClient, enterpriseId: string, empId: string) {
  return api.post('engagement/requestEmployerAccess', { enterpriseId, empId }, NO_ENTERPRISE);
}

/** Asks an employer for access with the e-mail address of the profile. */
export function requestEmployerAccessByEmail(api: ApiClient, enterpriseId: string) {
  return api.post('engagement/requestEmployerAccessByEmail', { enterpriseId }, PERSONAL_HEADERS);
}

export function resendAddEngagementLink(api: ApiClient, enterpriseId: string) {
  return api.post('engagement/resendAddEngagementLink', { enterpriseId }, NO_ENTERPRISE);
}

export async function getEngagementStatus(api: ApiClient, enterpriseId: string) {
  const { records } = await api.get<{ records?: EngagementStatusRecord[] }>(
    'user/engagement/status',
    { enterpriseId },
    NO_ENTERPRISE,
  );
  return readRecords(records)[0];
}
