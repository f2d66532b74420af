import type { ApiClient } from '../../../core/rest/ApiClient';
import { callPath } from '../../../core/rest/callPath';

interface ContactInfoAnswer {
  /** "FAILED": the server doesn't take the address. */
  responseStatus?: string;
}

const PATH = 'authentication/contactInfo';

/** Has a verification link sent to a personal address. Resolves with whether the server takes it. */
export const requestContactVerification = (api: ApiClient, address: string) =>
  isAccepted(api.post(PATH, { infoType: 'Email', profileType: 'NetworkProfile', value: address.trim() }));

/** Drops an address that waits for its verification. Resolves with whether it is gone. */
export const cancelContactVerification = (api: ApiClient, address: string) =>
  isAccepted(api.delete(callPath`authentication/contactInfo/${address.trim()}`));

async function isAccepted(request: Promise<ContactInfoAnswer | undefined>) {
  return (await request)?.responseStatus !== 'FAILED';
}

/** Whether the address that was entered last is verified. */
export async function getIsContactVerified(api: ApiClient) {
  const account = await api.get<{ contactInfo?: ({ status?: 'Verified' | 'Pending' } | null)[] }>(
    'worker/account',
  );
  return account.contactInfo?.at(-1)?.status === 'Verified';
}
