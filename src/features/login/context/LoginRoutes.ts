/** Installed apps and the console's addresses spell these out. */
export const LoginRoutes = {
  Main: '/',
  Login: '/login',
  SsoSignIn: '/sso-sign-in',
  PasswordExpired: '/password-expired',
  TwoFactorAuthentication: '/two-factor-authentication',
  VerifyEmail: '/verify-email',
  UpdatedTermsOfService: '/updated-terms-of-service',
} as const;
