import type { ApiClient } from '../../../core/rest/ApiClient';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { readRecord } from '../../../core/rest/readRecords';
import { relogin } from '../../../core/session/relogin';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import type { IdpType } from '../../../core/vocabulary/IdpType';
import { validateCaptcha } from '../../person/api/validateCaptcha';
import { mayBeCreated, noteLostAnswer } from './unsettledProfiles';

interface NewProfile {
  email?: string;
  firstName?: string;
  lastName?: string;
  phoneNumber?: string;
  country?: string;
  state?: string;
  /** Absent when an identity provider vouches for the person. */
  password?: string;
  idpType?: IdpType;
}

export interface TavrinProfileSetup extends NewProfile {
  enterpriseName?: string;
  /** The terms that the person has accepted. */
  legalDocId: string;
  /** From `validateCaptcha`. */
  reCaptchaSessionId: string;
  confirmPassword?: string;
  /** The identity provider's own id of the person. */
  UUId?: string;
}

export interface EmployeeSsoProfileSetup extends NewProfile {
  enterpriseName: string;
  enterpriseId: string;
  captchaToken?: string;
  subscriberId?: string;
}

/** A new profile, and the session of its owner. Without a session, the owner has yet to sign in. */
export interface CreatedProfile {
  sessionId?: string;
  tavrinProfileApi?: TavrinProfile;
  [field: string]: unknown;
}

/** Any good answer means that the profile is there, also one without a record. */
interface ProfileAnswer {
  record?: CreatedProfile | null;
}

/** Creates the personal profile of somebody new. */
export async function setupTavrinProfile(api: ApiClient, data: TavrinProfileSetup) {
  const { legalDocId, reCaptchaSessionId, enterpriseName, password, idpType, UUId } = data;
  const { email, confirmPassword, firstName, lastName, phoneNumber, state, country } = data;
  const answer = api.post<ProfileAnswer>('user/v3/setupTavrinProfile', {
    legalDocId,
    reCaptchaSessionId,
    enterpriseName,
    tavrinProfileApi: { email, confirmPassword, firstName, lastName, phoneNumber, state, country },
    userProfileApi: { userName: email, passwordPlainText: password, idpType, subscriberId: UUId },
  });
  return (await noteLostAnswer(email, answer)).record ?? {};
}

/**
 * Creates the personal profile of somebody who signs in through the enterprise's own page. A refusal has
 * `isEmailInUse` when another profile has the address.
 */
export async function setupTavrinProfileForEmployeeSso(api: ApiClient, data: EmployeeSsoProfileSetup) {
  const { enterpriseName, enterpriseId, captchaToken, password, idpType, subscriberId } = data;
  const { email, firstName, lastName, phoneNumber, country, state } = data;
  const profile = { email, firstName, lastName, phoneNumber, country, state };
  const reCaptchaSessionId = await validateCaptcha(api, { captchaToken });
  try {
    const answer = api.post<ProfileAnswer>('user/v2/setupTavrinProfileForEmployeeSSO', {
      enterpriseName,
      enterpriseId,
      empId: '',
      legalDocId: '',
      reCaptchaSessionId,
      tavrinProfileApi: profile,
      userProfileApi: { passwordPlainText: password, idpType, subscriberId },
    });
    const { record } = await noteLostAnswer(email, answer);
    // The answer may leave out what has been sent. Without that, the person would be asked for it again.
    return { ...record, tavrinProfileApi: readRecord(record?.tavrinProfileApi ?? {}, profile) };
  } catch (error) {
    const isEmailInUse = (error as ApiErrorBody).errorString === 'INVALID_INPUT';
    const created = isEmailInUse && mayBeCreated(email) && (await findOwnProfile(api, email));
    if (created) return { tavrinProfileApi: created };
    throw isEmailInUse ? { ...(error as ApiErrorBody), isEmailInUse } : error;
  }
}

/** The profile of the session, if it has this address. */
async function findOwnProfile(api: ApiClient, address?: string) {
  const { user } = await relogin(api);
  const profile = user?.tavrinProfileApi;
  return [profile?.email, profile?.newEmail].includes(address) ? profile : undefined;
}
