import { useEffect, useRef } from 'react';
import { dispatchIntegrationEvent, listenToEvents } from '../../../../core/bridge/bridge';
import { HOST_PATIENCE_MS } from '../../../../core/bridge/hostPatience';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useTexts } from '../../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';

/** Has the host show its captcha. Resolves with the token, or with nothing when there is none to be had. */
export function useHostCaptcha() {
  const { t } = useTexts('auth');
  const showMessage = useSnackbarMessage();
  const dropQuestion = useRef(() => {});
  useEffect(() => () => dropQuestion.current(), []);

  return () =>
    new Promise<string | undefined>((resolve) => {
      // Of two presses the later one counts: the host's token serves once.
      dropQuestion.current();
      const settle = (captchaToken?: string) => {
        clearTimeout(timer);
        stopListening();
        resolve(captchaToken);
      };
      const stopListening = listenToEvents({
        [INTEGRATION_EVENTS.login.captchaPassed]: settle,
        [INTEGRATION_EVENTS.login.captchaFailure]: () => settle(),
      });
      const timer = setTimeout(() => {
        // Only where no answer comes: an app that answers without a token has told the person why.
        showMessage('error', t('could-not-verify-captcha'));
        settle();
      }, HOST_PATIENCE_MS);
      dropQuestion.current = settle;
      dispatchIntegrationEvent(INTEGRATION_EVENTS.login.showCaptcha);
    });
}
