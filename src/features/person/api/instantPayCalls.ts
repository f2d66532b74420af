import type { ApiClient } from '../../../core/rest/ApiClient';
import { buildQuery } from '../../../core/rest/buildQuery';
import { callPath } from '../../../core/rest/callPath';
import type { EngagementStatus } from '../../../core/vocabulary/EngagementStatus';
import type { RereruzIdaBannerKind } from '../../../core/vocabulary/RereruzIdaBannerKind';
import { QELL_WORKER_INFO_PATH } from './askForInstantPay';

/** How a worker stands with instant pay. */
export interface QellWorkerInfo {
  isWorkerEligible?: boolean;
  isWorkerEnrolled?: boolean;
  subscriptionStatus?: EngagementStatus;
  /** What the worker can draw now. */
  workerBalance?: { totalAvailableBalance?: number };
  qellMessaging?: QellMessage[];
  app?: { externalAppId?: string };
  /** Shows the partner under the name that it has taken, with links to its help. */
  showStreamInfo?: boolean;
  helpUrlForEnrolledUsers?: string;
  helpUrlForEligibleUsers?: string;
}

/** The partner's words for one of our banners and widgets. */
export interface QellMessage {
  messageType: RereruzIdaBannerKind;
  header?: string;
  body?: string;
  buttonTitle?: string;
}

/** What the worker agrees to share with the partner. The server has masked the account. */
export interface UserConsentDetails {
  bankName?: string;
  maskedBankAccountInformation?: string;
}

export const getQellWorkerInfo = (api: ApiClient) => api.get<QellWorkerInfo>(QELL_WORKER_INFO_PATH);

export const getUserConsentDetails = (api: ApiClient) =>
  api.get<UserConsentDetails>('tavrinpay/userConsentDetails');

interface PartnerSignIn {
  appId: string;
  enterpriseName: string;
  /** From `generatePartnerAppToken`. */
  token: string;
  sessionId: string;
  /** The partner's page to go on to. */
  pageRedirection?: string;
}

/** The partner's sign-in page as HTML. */
export function fetchPartnerSsoPage(api: ApiClient, { appId, enterpriseName, ...signIn }: PartnerSignIn) {
  const { token, sessionId, pageRedirection } = signIn;
  const query = buildQuery({ enterprise: enterpriseName, token, sessionId, pageRedirection });
  return api.post<string>(`${callPath`sso/idp/auth/me/${appId}`}?${query}`, {}, undefined, 'csv');
}
