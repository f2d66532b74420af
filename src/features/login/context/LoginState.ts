import type { EnterpriseMetaData, EnterpriseProfile, LoginAnswer } from '../api/signInCalls';

/** What the host may say when it opens the sign-in app. */
export interface LoginStartValues {
  /** The first page, on which the host's back button leaves the app. */
  defaultRoute?: string;
  selectedEnterpriseName?: string;
  /** Named by a link: there is no choosing another enterprise. */
  urlEnterpriseName?: string;
  /** Typed by the person at an earlier sign-in. */
  companyIdentifier?: string;
  workerEngagementInfo?: WorkerEngagementInfo;
  /** The key of an error that the login page shows on arrival. */
  loginErrorMessage?: string;
  /** Some pages show it instead of their own. */
  pageTitle?: string;
  ignoreCaptcha?: boolean;
  lastResendButtonClickTime?: number;
}

/** What the host knows of a worker whom it sends here to finish something. */
export interface WorkerEngagementInfo {
  enterpriseName?: string;
  /** The worker signs in through the enterprise's own page. */
  isSSO?: boolean;
  [field: string]: unknown;
}

/** What the sign-in app knows beside the session, for as long as it is shown. */
export interface LoginState extends LoginStartValues {
  /** The enterprise that somebody signs in to. */
  enterpriseProfile?: EnterpriseProfile;
  enterpriseMetaData?: EnterpriseMetaData;
  /** From a link: who is likely to sign in. */
  email?: string;
  /** A sign-in is about to complete elsewhere: the login page shows progress only. */
  isLoggingIn?: boolean;
  /** A sign-in that waits for another step. It holds secrets, so no route state carries it: browsers store that. */
  interruptedLogin?: { answer: LoginAnswer; currentPassword?: string };
}

/** What stays when somebody signs out: what the host and the link have said, and the enterprise if it is to be kept. */
export function forgetPerson(state: LoginState, isEnterpriseKept: boolean): LoginState {
  const { urlEnterpriseName, ignoreCaptcha, loginErrorMessage, email } = state;
  const { enterpriseProfile, enterpriseMetaData, selectedEnterpriseName, companyIdentifier } = state;
  return {
    urlEnterpriseName,
    ignoreCaptcha,
    loginErrorMessage,
    email,
    ...(isEnterpriseKept && {
      enterpriseProfile,
      enterpriseMetaData,
      selectedEnterpriseName,
      companyIdentifier,
    }),
  };
}
