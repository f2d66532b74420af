import { useInterval } from '../../../core/platform/useInterval';
import { useAppContext, useHasSession, useTavrinProfile } from '../../../core/session/AppContext';
import { relogin } from '../../../core/session/relogin';
import { useWhileShown } from '../context/useWhileShown';

const POLL_MS = 5000;

/**
 * Asks whether the person has followed the link, on this phone or elsewhere. The screen around an embedded page hears
 * only that it has happened. A poll that fails is made up for by the next one.
 */
export function usePollVerification(isEmbedded = false) {
  const { quietApi, processLoginResponse } = useAppContext();
  const isVerified = useTavrinProfile().emailVerificationStatus === 'EmailVerified';
  const isWaiting = useHasSession() && !isVerified;
  const whileShown = useWhileShown();

  async function poll() {
    // Whoever has signed out meanwhile must not come back with the answer.
    const answer = await whileShown(relogin(quietApi)).catch(() => undefined);
    const status = answer?.user?.tavrinProfileApi?.emailVerificationStatus;
    if (answer?.user && (!isEmbedded || status === 'EmailVerified')) processLoginResponse(answer);
  }
  useInterval(poll, isWaiting ? POLL_MS : undefined);
}
