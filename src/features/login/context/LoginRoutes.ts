/** Installed apps and the console's addresses spell these out. */
export const LoginRoutes = {
  Main: '/',
  Login: '/login',
  SsoSignIn: '/sso-sign-in',
  PasswordExpired: '/password-expired',
  TwoFactorAuthentication: '/two-factor-authentication',
  VerifyEmail: '/verify-email',
  UpdatedTermsOfService: '/updated-terms-of-service',
  FeedbackForm: '/feedback-form',
} as const;

/** Help for people who have forgotten how they sign in. */
export const ForgotLoginInfoRoutes = {
  Main: '/forgot-login-info',
  LogInWithYourIdentifyProvider: '/forgot-login-info/log-in-with-your-idp',
  EnterResetCode: '/forgot-login-info/enter-reset-code',
  Success: '/forgot-login-info/success',
} as const;
