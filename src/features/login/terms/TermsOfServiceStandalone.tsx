/*
 * Shows the current terms to somebody who is signed in and reports the outcome as integration
 * events instead of navigating. Unmount goes out after an acknowledgement or when there is nothing
 * to accept, logout when the person declines.
 */
import { useEffect } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useKeepFresh } from '../../../core/rest/useKeepFresh';
import { useAppErrorWhile } from '../../../core/session/useAppErrorWhile';
import { useTexts } from '../../../i18n/useTexts';
import { Loader } from '../../../ui/feedback/Loader';
import { useAcknowledgeLegalDocument } from '../../person/shared/useAcknowledgeLegalDocument';
import { TermsOfServiceView } from './TermsOfServiceView';
import { useTermsOfUseDocument } from './useTermsOfUseDocument';

const { unmount, logout } = INTEGRATION_EVENTS.termsOfServiceStandalone;

/** Somebody who has signed in agrees to the terms, or leaves. */
export function TermsOfServiceStandalone() {
  const { t } = useTexts('auth');
  const { value: terms, isLoading, hasFailed, reload, refresh } = useTermsOfUseDocument();
  const acknowledge = useAcknowledgeLegalDocument();
  useAppErrorWhile(hasFailed, reload);
  // With nothing to accept there is nothing to keep in view, either, and the app hears of it again.
  useKeepFresh(terms ? refresh : reload);
  // Terms are also absent while loading and after a failure. Without those two checks the app
  // would be told to go on before any answer had come.
  const hasNothingToAccept = !isLoading && !hasFailed && !terms;
  useEffect(() => {
    if (hasNothingToAccept) dispatchIntegrationEvent(unmount);
  }, [hasNothingToAccept]);
  // After a failure nothing is rendered here, as useAppErrorWhile has been given the error state
  // and the retry.
  if (!terms) return !hasFailed && <Loader blocking={false} />;

  async function agree(legalDocId: string) {
    // If this throws, unmount isn't dispatched and the view shows the message.
    await acknowledge(legalDocId);
    dispatchIntegrationEvent(unmount);
  }
  // The key makes terms with another id start with fresh read and busy states.
  return (
    <TermsOfServiceView
      key={terms.objectId}
      tosData={terms}
      onAgree={agree}
      onDecline={() => dispatchIntegrationEvent(logout)}
      declineText={t('log-out')}
    />
  );
}
