import type { EmailVerificationStatus } from '../../../core/session/sessionRecords';
import type { IdpType } from '../../../core/vocabulary/IdpType';
import type { EnterpriseMetaData, EnterpriseProfile } from '../api/enterpriseCalls';
import type { IdentityProviderUserInfo, LoginAnswer } from '../api/signInCalls';
import type { ProfileFormValues } from './ProfileFormValues';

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

/** What the host knows of a worker whom it sends here to finish something. The pages add what the worker enters. */
export interface WorkerEngagementInfo {
  enterpriseName?: string;
  enterpriseDisplayName?: string;
  employeeId?: string;
  /** The worker signs in through the enterprise's own page. */
  isSSO?: boolean;
  hasTavrinProfile?: boolean;
  /** When it is given at all, also as false, the worker is here to enrol for instant pay. */
  hasTavrinPayEnrolled?: boolean;
  emailVerificationStatus?: EmailVerificationStatus;
  email?: string;
  firstName?: string;
  lastName?: string;
  phone?: string;
  state?: string;
  country?: string;
  /** The instant-pay partner's app. */
  appId?: string;
  wagestreamLink?: string;
  engagementAdded?: boolean;
  [field: string]: unknown;
}

/** What the sign-in app knows beside the session, for as long as it is shown. */
export interface LoginState extends LoginStartValues {
  /** The enterprise that somebody signs in to. */
  enterpriseProfile?: EnterpriseProfile;
  enterpriseMetaData?: EnterpriseMetaData;
  /** What somebody has typed to find the company, or the one named elsewhere that doesn't exist. */
  companySearch?: string;
  isCompanyUnknown?: boolean;
  /** The enterprise of the session, while its person asks a further one. */
  ownEnterprise?: Pick<LoginState, 'enterpriseProfile' | 'enterpriseMetaData'>;
  /** The address or user name of whoever is likely to sign in: from a link, or typed last. */
  email?: string;
  /** A sign-in is about to complete elsewhere: the login page shows progress only. */
  isLoggingIn?: boolean;
  /** The host has an identity provider sign somebody in. */
  isIdpSignInInProgress?: boolean;
  /** The provider of the last sign-in through one. */
  identityProvider?: IdpType;
  identityProviderUserInfo?: IdentityProviderUserInfo;
  /** A new e-mail address waits for its confirmation. The page that confirms it ends this. */
  isEmailUpdatingProgress?: boolean;
  /** What somebody has entered who is about to create a profile. It holds the password, too, so it lives only here. */
  newAccount?: ProfileFormValues;
  /** The e-mail address of `newAccount` belongs to another profile. */
  isEmailTaken?: boolean;
  /** A sign-in that waits for another step. It holds secrets, so no route state carries it: browsers store that. */
  interruptedLogin?: { answer: LoginAnswer; currentPassword?: string };
  /** What somebody has entered who has forgotten how to sign in: it is still there after a step back. */
  forgottenLogin?: { isForgetPassword: boolean; lastName: string; email: string; phone: string };
  /** Where in the history the help for a forgotten sign-in has begun. */
  helpIndex?: number;
  /** The support form is there: it answers the host's back button itself. */
  isHelpShown?: boolean;
  /** The code that allows somebody to set a new password. As secret as one. */
  resetCode?: string;
}

/** What stays when somebody signs out: what the host and the link have said, and the enterprise if it is to be kept. */
export function forgetPerson(state: LoginState, isEnterpriseKept: boolean): LoginState {
  const { urlEnterpriseName, ignoreCaptcha, loginErrorMessage, email, companySearch, isCompanyUnknown } =
    state;
  const { enterpriseProfile, enterpriseMetaData, selectedEnterpriseName, companyIdentifier } = state;
  return {
    urlEnterpriseName,
    ignoreCaptcha,
    loginErrorMessage,
    email,
    companySearch,
    isCompanyUnknown,
    ...(isEnterpriseKept && {
      enterpriseProfile,
      enterpriseMetaData,
      selectedEnterpriseName,
      companyIdentifier,
    }),
  };
}
