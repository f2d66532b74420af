import type { TavrinProfile } from '../../core/session/sessionRecords';
import type { IdpType } from '../../core/vocabulary/IdpType';
import type { EnterpriseMetaData } from './api/enterpriseCalls';

/** With what the host goes on when the sign-in app is done. Without a `sessionId` nobody has signed in. */
interface LoginOutcome {
  sessionId?: string;
  enterpriseId?: string;
  enterpriseProfile: object | null;
  enterpriseMetaData: object | null;
  companyIdentifier?: string;
  employmentsCount: number;
  /** The host's page that follows. */
  toPage?: string;
}

/** The enterprise whose own sign-in page the host opens. */
interface SsoRequest extends EnterpriseMetaData {
  /** The person comes from the enterprise's own page of the sign-in app, and goes on without it. */
  isDirectSsoLogin?: boolean;
}

/** With what the host can open the sign-in app again where somebody waits for an e-mail. */
interface LoginBackup {
  sessionId?: string;
  selectedEnterpriseName?: string;
  apiPath?: string;
  tavrinProfileApi?: TavrinProfile;
}

declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    /** @closes */
    'featureEnablement:unmount': undefined;
    /** @closes */
    'featureInformation:cancel': undefined;
    /** @closes */
    'featureInformation:unmount': undefined;
    'login:QRCodeScanned': unknown;
    'login:backupModuleState': LoginBackup;
    'login:captchaFailure': undefined;
    'login:captchaPassed': string;
    'login:goBack': undefined;
    /** @question */
    'login:idpSignIn': IdpType;
    'login:loggedOut': undefined;
    'login:mailTo': string;
    'login:onCancelIdpSignIn': undefined;
    'login:onIdpSignInError': string;
    'login:onIdpSignInSuccess': { code: string; provider: string };
    'login:openPrivacyPolicy': undefined;
    'login:removeCompanyIdentifier': undefined;
    /** In milliseconds since 1970. */
    'login:resendButtonClicked': number;
    /** The host passes the name when it opens the sign-in app again. */
    'login:saveCompanyIdentifier': string;
    /** @question */
    'login:scanQRCode': undefined;
    /** @question */
    'login:showCaptcha': undefined;
    /** @question */
    'login:ssoRedirect': SsoRequest;
    'login:takeoverFailure': undefined;
    /** @closes Without an outcome, the host goes on with the session that it has. */
    'login:unmount': LoginOutcome | undefined;
    'login:tavrinProfileUpdated': TavrinProfile;
    'pendo:pendoReady': undefined;
    /** @closes */
    'rereruzIda:emailVerified': undefined;
    'rereruzIda:goToRereruzIda': undefined;
    'rereruzIda:goToWageStream': undefined;
    'rereruzIda:redirectTo': 'ShiftOffer' | 'HelpCenter';
    /** @closes */
    'termsOfServiceStandalone:logout': undefined;
    /** @closes */
    'termsOfServiceStandalone:unmount': undefined;
    /** @closes */
    'verifyEmailModal:cancel': undefined;
    /** @closes */
    'verifyEmailModal:continue': undefined;
  }
}
