import { useEffect, useRef } from 'react';
import { dispatchIntegrationEvent, listenToEvents } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';

/** Has the host show its captcha. Resolves with the token, or with nothing when there is none to be had. */
export function useHostCaptcha() {
  const dropQuestion = useRef(() => {});
  useEffect(() => () => dropQuestion.current(), []);

  return () =>
    new Promise<string | undefined>((resolve) => {
      // Of two presses the later one counts: the answer serves once.
      dropQuestion.current();
      const settle = (captchaToken?: string) => {
        stopListening();
        resolve(captchaToken);
      };
      const stopListening = listenToEvents({
        [INTEGRATION_EVENTS.login.captchaPassed]: settle,
        [INTEGRATION_EVENTS.login.captchaFailure]: () => settle(),
      });
      dropQuestion.current = settle;
      dispatchIntegrationEvent(INTEGRATION_EVENTS.login.showCaptcha);
    });
}
