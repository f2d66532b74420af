import { HaltedLoginPage } from './HaltedLoginPage';

export const PasswordExpiredPage = () => (
  <HaltedLoginPage
    titleKey="auth:password-expiration.your-password-has-expired"
    adviceKey="auth:password-expiration.ask-for-a-new-password"
  />
);

export const TwoFactorAuthenticationPage = () => (
  <HaltedLoginPage titleKey="auth:2FA.two-factor-authentication" adviceKey="auth:2FA.use-a-known-device" />
);

export const VerifyEmailPage = () => (
  <HaltedLoginPage titleKey="global:please-verify-your-email" adviceKey="auth:please-go-to-your-inbox" />
);
