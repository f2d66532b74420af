import { useEffect, useRef } from 'react';
import { dispatchIntegrationEvent, listenToEvents } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';

/** Has the host show its captcha. Resolves with the token, or with nothing when there is none to be had. */
export function useHostCaptcha() {
  const stopListening = useRef(() => {});
  useEffect(() => () => stopListening.current(), []);

  return () =>
    new Promise<string | undefined>((resolve) => {
      const settle = (captchaToken?: string) => {
        stopListening.current();
        resolve(captchaToken);
      };
      stopListening.current = listenToEvents({
        [INTEGRATION_EVENTS.login.captchaPassed]: settle,
        [INTEGRATION_EVENTS.login.captchaFailure]: () => settle(),
      });
      dispatchIntegrationEvent(INTEGRATION_EVENTS.login.showCaptcha);
    });
}
