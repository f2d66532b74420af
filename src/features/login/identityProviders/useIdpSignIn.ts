import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import type { IdpType } from '../../../core/vocabulary/IdpType';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useSetIsIdpSignInInProgress } from '../context/LoginStateContext';
import { describeProviderFailure } from './describeProviderFailure';
import { useLoginWithAuthCode } from './useLoginWithAuthCode';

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
