/** Installed apps and the console's addresses spell these out. */
export const LOGIN_ROUTES = {
  main: '/',
  login: '/login',
  ssoSignIn: '/sso-sign-in',
  passwordExpired: '/password-expired',
  twoFactorAuthentication: '/two-factor-authentication',
  verifyEmail: '/verify-email',
  updatedTermsOfService: '/updated-terms-of-service',
} as const;
