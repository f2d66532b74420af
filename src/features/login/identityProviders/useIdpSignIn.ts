import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import type { IdpType } from '../../../core/vocabulary/IdpType';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useSetIsIdpSignInInProgress } from '../context/LoginStateContext';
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
  useIntegrationEvent(INTEGRATION_EVENTS.login.onIdpSignInError, (message) => {
    setIsInProgress(false);
    showMessage('error', message);
  });
  useIntegrationEvent(INTEGRATION_EVENTS.login.onCancelIdpSignIn, () => setIsInProgress(false));
}
