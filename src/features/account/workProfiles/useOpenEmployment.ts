import { useEffect, useRef, useState } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useSeenAgain } from '../../../core/platform/useSeenAgain';
import { useAppContext } from '../../../core/session/AppContext';
import { relogin } from '../../../core/session/relogin';
import type { Employment } from '../../../core/session/sessionRecords';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { isSsoOnlyEmployment } from './isSsoOnlyEmployment';

const { openEmployment, ssoRedirect, ssoLoginSuccess } = INTEGRATION_EVENTS.myWorkProfiles;

/** How long people see where the app is going before it switches. */
const OPEN_DELAY_MS = 1000;

/** Has the host switch to another job. Where the employer has its own sign-in page, the host shows that first. */
export function useOpenEmployment() {
  const { quietApi, isConsole } = useAppContext();
  const showMessage = useSnackbarMessage();
  const [opened, setOpened] = useState<Employment>();
  const [isSigningIn, setIsSigningIn] = useState(false);
  /** The job whose employer's sign-in page the host shows. */
  const ssoEmployment = useRef<Employment>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  // Nobody tells us when a person leaves the employer's sign-in page: the list shows again as soon as they are back.
  useEffect(() => {
    const closeWhenBack = () => {
      if (document.visibilityState === 'visible' && ssoEmployment.current) setOpened(undefined);
    };
    document.addEventListener('visibilitychange', closeWhenBack);
    return () => document.removeEventListener('visibilitychange', closeWhenBack);
  }, []);

  // The host shows this page again: it has come back from that job, or couldn't switch to it.
  useSeenAgain(() => {
    setOpened(undefined);
    setIsSigningIn(false);
  });

  function open(employment: Employment) {
    setOpened(employment);
    clearTimeout(timer.current);
    ssoEmployment.current = isSsoOnlyEmployment(employment) ? employment : undefined;
    if (ssoEmployment.current) {
      const { consoleLoginURL, loginURL } = employment.ssoConfig ?? {};
      dispatchIntegrationEvent(ssoRedirect, (isConsole ? consoleLoginURL : loginURL) ?? '');
    } else {
      timer.current = setTimeout(() => dispatchIntegrationEvent(openEmployment, employment), OPEN_DELAY_MS);
    }
  }

  async function finishSignIn() {
    setIsSigningIn(true);
    try {
      const { userAccountQueryResponse } = await relogin(quietApi);
      const asked = ssoEmployment.current;
      const jobs = userAccountQueryResponse?.employments?.filter(
        ({ enterpriseId }) => enterpriseId && enterpriseId === asked?.enterpriseId,
      );
      // Some people work at two places of one employer.
      const signedIn = jobs?.find(({ businessId }) => businessId === asked?.businessId) ?? jobs?.[0];
      if (!signedIn) throw new Error('The answer has no such job');
      dispatchIntegrationEvent(openEmployment, signedIn);
    } catch {
      showMessage('error');
      setOpened(undefined);
      setIsSigningIn(false);
    }
  }
  useIntegrationEvent(ssoLoginSuccess, finishSignIn);

  return {
    opened,
    isSigningIn,
    open,
    /** Undefined where the host switches by itself: there is no way back. */
    close: opened && isSsoOnlyEmployment(opened) ? () => setOpened(undefined) : undefined,
  };
}
