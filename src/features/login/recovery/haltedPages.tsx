/*
 * Fills `HaltedLoginPage` with the texts for an email address still to be verified.
 */
import { HaltedLoginPage } from './HaltedLoginPage';

export const VerifyEmailPage = () => (
  <HaltedLoginPage titleKey="global:please-verify-your-email" adviceKey="auth:please-go-to-your-inbox" />
);
