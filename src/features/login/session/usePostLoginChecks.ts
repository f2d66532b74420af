import { useState } from 'react';
import { useNavigate } from 'react-router';
import { useAppContext } from '../../../core/session/AppContext';
import { getTermsOfUse } from '../../person/api/legalDocumentCalls';
import { useSignInApi } from '../../person/shared/signInApi';
import { LoginRoutes } from '../context/LoginRoutes';
import { isSignInOpen } from './isSignInOpen';
import { useLeaveLoginApp } from './useLeaveLoginApp';
import { useOnceWhen } from './useOnceWhen';

/** Once somebody has signed in, leads them on to what they still have to do, or else back to the host. */
export function usePostLoginChecks() {
  const { appState, getAppState } = useAppContext();
  const api = useSignInApi();
  const navigate = useNavigate();
  const leave = useLeaveLoginApp();
  const [failure, setFailure] = useState<{ error: unknown }>();
  const { sessionId, profile } = appState;

  async function check() {
    if (isSignInOpen(profile)) return navigate(LoginRoutes.VerifyEmail, { replace: true });
    const tosData = await getTermsOfUse(api, {
      initial: !profile?.isTavrinTOSAccepted,
      country: profile?.country,
    });
    if (!getAppState().sessionId) return undefined;
    if (tosData) return navigate(LoginRoutes.UpdatedTermsOfService, { replace: true, state: { tosData } });
    return leave();
  }

  useOnceWhen(Boolean(sessionId && profile), () => {
    // When the session has ended, the page is back at the form already.
    check().catch((error) => getAppState().sessionId && setFailure({ error }));
  });
  // The error page offers to load the page again. The session stays, so that this goes on from here.
  if (failure) throw failure.error;
}
