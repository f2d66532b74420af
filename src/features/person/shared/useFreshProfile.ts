import { useKeepFresh } from '../../../core/rest/useKeepFresh';
import { useAppContext } from '../../../core/session/AppContext';
import { relogin } from '../../../core/session/relogin';

/**
 * Looks anew at the profile and the jobs of the person when they see the screen again after a while: they may have confirmed
 * their email on another screen of the app, or an employer has taken them on.
 */
export function useFreshProfile() {
  const { quietApi, getAppState, processLoginResponse } = useAppContext();
  useKeepFresh(async () => {
    const { profile } = getAppState();
    const response = await relogin(quietApi);
    // What they have changed meanwhile may be missing in the answer.
    if (getAppState().profile === profile) processLoginResponse(response);
  });
}
