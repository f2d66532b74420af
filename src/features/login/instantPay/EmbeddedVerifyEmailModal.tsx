/*
 * Wraps the e-mail verification page, in embedded mode, in a step modal whose label asks for the
 * verification and whose closing is left to the caller.
 */
import { useTexts } from '../../../i18n/useTexts';
import { AuthPageMode } from '../layout/AuthPageMode';
import { VerifyEmailPage } from '../verification/VerifyEmailPage';
import { StepModal } from './StepModal';

export function EmbeddedVerifyEmailModal({ close }: { close: () => void }) {
  const { t } = useTexts('onboard');
  return (
    <StepModal label={t('almost-there-please-verify-your-email')} close={close}>
      <VerifyEmailPage mode={AuthPageMode.EMBEDDED} />
    </StepModal>
  );
}
