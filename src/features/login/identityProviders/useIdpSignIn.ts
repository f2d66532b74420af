import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useInterval } from '../../../core/platform/useInterval';
import type { IdpType } from '../../../core/vocabulary/IdpType';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useLoginState, useSetIsIdpSignInInProgress } from '../context/LoginStateContext';
import { describeProviderFailure } from './describeProviderFailure';
import { useLoginWithAuthCode } from './useLoginWithAuthCode';

/**
 * An app that never answers must not keep anybody from trying again. Its own window may still be open by then: whatever it
 * answers later counts all the same.
 */
const PATIENCE_MS = 30_000;

/** Has the host sign somebody in through a provider. `useIdpSignInListener` takes the answer. */
export function useStartIdpSignIn(provider: IdpType) {
  const setIsInProgress = useSetIsIdpSignInInProgress();
  return () => {
    setIsInProgress(true);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.login.idpSignIn, provider);
  };
}

/** Goes on with what the host answers for this provider. */
export function useIdpSignInListener(provider: IdpType) {
  const setIsInProgress = useSetIsIdpSignInInProgress();
  const showMessage = useSnackbarMessage();
  const logIn = useLoginWithAuthCode();
  const { isIdpSignInInProgress } = useLoginState();
  useInterval(() => setIsInProgress(false), isIdpSignInInProgress ? PATIENCE_MS : undefined);
  useIntegrationEvent(INTEGRATION_EVENTS.login.onIdpSignInSuccess, (answer) => {
    setIsInProgress(false);
    if (answer.provider === provider) logIn(answer.code, provider);
  });
  useIntegrationEvent(INTEGRATION_EVENTS.login.onIdpSignInError, (detail) => {
    setIsInProgress(false);
    // Apps name the provider, or say in words of their own what is wrong.
    showMessage('error', describeProviderFailure(detail) ?? detail);
  });
  useIntegrationEvent(INTEGRATION_EVENTS.login.onCancelIdpSignIn, () => setIsInProgress(false));
}
