import type { ApiClient } from '../../../core/rest/ApiClient';
import type { EngagementStatus } from '../../../core/vocabulary/EngagementStatus';
import type { RereruzIdaBannerKind } from '../../../core/vocabulary/RereruzIdaBannerKind';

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

export const getQellWorkerInfo = (api: ApiClient) => api.get<QellWorkerInfo>('tavrinpay/getQellWorkerInfo');

export const getUserConsentDetails = (api: ApiClient) =>
  api.get<UserConsentDetails>('tavrinpay/userConsentDetails');
