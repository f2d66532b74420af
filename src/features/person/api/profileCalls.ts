import type { ApiClient } from '../../../core/rest/ApiClient';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { callPath } from '../../../core/rest/callPath';
import { findLatest } from '../../../core/rest/findLatest';
import type { PhoneVerificationStatus, TavrinProfile } from '../../../core/session/sessionRecords';

/** The whole profile with what has changed. A new e-mail address stands in `newEmail`, the old one in `email`. */
interface ProfileChange extends TavrinProfile {
  /** From `validateCaptcha`, which gives an empty one without a captcha. */
  reCaptchaSessionId?: string;
}

export interface WorkerDetails {
  tavrinProfileApi?: TavrinProfile;
  externalEmployee?: { mealWaived?: boolean };
}

/**
 * Saves a change of the personal profile, and gives that as the server has it then. A refusal has `isEmailInUse` when
 * another profile has the new address.
 *
 * The server takes whole profiles only. `change` gets the latest one: with the one that the screen knows, it would take
 * back what somebody has changed elsewhere since, such as their phone number.
 */
export async function updateTavrinProfile(
  api: ApiClient,
  known: TavrinProfile,
  change: (latest: TavrinProfile) => ProfileChange,
): Promise<TavrinProfile> {
  const profile = change((await findLatest(() => getWorkerDetails(api)))?.tavrinProfileApi ?? known);
  const { newEmail, ...others } = profile;
  // An address that waits for its first confirmation stands in both fields. Sent as a new one, it would be refused as
  // taken: by this profile.
  const record = newEmail === profile.email ? others : profile;
  try {
    const answer = await api.put<{ record?: TavrinProfile | null }>('user/tavrinProfile', { record });
    const stored = answer.record ?? (await getWorkerDetails(api)).tavrinProfileApi;
    // Callers put the answer into the session, which would go on without a profile.
    if (!stored) throw new Error('The answer holds no profile');
    return stored;
  } catch (error) {
    const isEmailInUse = (error as ApiErrorBody).errorString === 'EmailInUse';
    throw isEmailInUse ? { ...(error as ApiErrorBody), isEmailInUse } : error;
  }
}

export async function getWorkerDetails(api: ApiClient) {
  return (await api.get<{ record: WorkerDetails }>('worker/me/details')).record;
}

/** Empty when the worker has none. */
export async function getTimeClockPin(api: ApiClient, workerId: string) {
  const { record } = await api.get<{ record?: { pin?: string } }>(callPath`worker/${workerId}/timeClockPin`);
  return record?.pin ?? '';
}

interface PhoneAnswer {
  record?: { phoneVerificationStatus?: PhoneVerificationStatus } | null;
}

/** Sends another code by text message. Resolves with the status that the number has from then on. */
export async function resendPhoneCode(api: ApiClient, record: TavrinProfile) {
  const answer = await api.post<PhoneAnswer>('user/tavrinProfile/phone/code', { record });
  return answer.record?.phoneVerificationStatus || 'PhonePendingVerification';
}

/**
 * Resolves with the status of the number: the server has taken the code, also when it doesn't say more. A refusal's
 * `record.status` is "Expired" when the code is too old.
 */
export async function verifyPhoneCode(api: ApiClient, code: string, tavrinProfileId: string) {
  const record = { code, tavrinProfileId };
  const answer = await api.post<PhoneAnswer>('user/tavrinProfile/phone/verify', { record });
  return answer.record?.phoneVerificationStatus || 'PhoneVerified';
}

/** Whether the address has been confirmed in the meantime, on this phone or another one. */
export async function refreshEmailVerification(api: ApiClient) {
  return (await api.get<{ record: WorkerDetails }>('user/tavrinProfile/email')).record;
}

/** Drops a new address that isn't confirmed yet: the old one stays. */
export function cancelPendingEmailChange(api: ApiClient) {
  return api.delete('user/tavrinProfile/newEmail');
}
