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

declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    'login:QRCodeScanned': unknown;
    'login:captchaFailure': undefined;
    'login:captchaPassed': string;
    'login:goBack': undefined;
    'login:loggedOut': undefined;
    'login:mailTo': string;
    'login:onCancelIdpSignIn': undefined;
    'login:onIdpSignInError': string;
    'login:onIdpSignInSuccess': { code: string; provider: string };
    'login:openPrivacyPolicy': undefined;
    /** In milliseconds since 1970. */
    'login:resendButtonClicked': number;
    'login:scanQRCode': undefined;
    'login:showCaptcha': undefined;
    'login:ssoRedirect': { mobileSsoURL?: string };
    'login:takeoverFailure': undefined;
    'login:unmount': LoginOutcome;
    'pendo:pendoReady': undefined;
    'rereruzIda:goToRereruzIda': undefined;
  }
}

export {};
