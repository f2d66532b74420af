/*
 * Puts the two-factor page, in its embedded mode, into a step dialog labelled for screen readers.
 */
import type { LoginResponse } from '../../../core/session/sessionRecords';
import { useTexts } from '../../../i18n/useTexts';
import { AuthPageMode } from '../layout/AuthPageMode';
import { TwoFactorAuthenticationPage } from '../oneTimeCode/TwoFactorAuthenticationPage';
import { StepModal } from './StepModal';

interface TwoFactorAuthenticationModalProps {
  /** With the profile that waits for the code. */
  loginResponse: LoginResponse;
  onAuthenticationSuccess: () => void;
  close: () => void;
}

/**
 * `close` is taken out before the rest is spread, so the page never gets it. Success therefore
 * doesn't close the dialog from here; the parent has to do that in `onAuthenticationSuccess`.
 */
export function TwoFactorAuthenticationModal({ close, ...page }: TwoFactorAuthenticationModalProps) {
  const { t } = useTexts('auth');
  return (
    <StepModal label={t('2FA.two-factor-authentication')} close={close}>
      <TwoFactorAuthenticationPage {...page} pageMode={AuthPageMode.EMBEDDED} />
    </StepModal>
  );
}
