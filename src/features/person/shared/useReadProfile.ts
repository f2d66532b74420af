import { useAppContext } from '../../../core/session/AppContext';
import { getWorkerDetails } from '../api/profileCalls';

/**
 * Reads the person's profile from the server and shows it. Resolves to false when it could not. Worth a call after a
 * failed change, too: that may have arrived with its answer lost, and the server would refuse it a second time.
 */
export function useReadProfile() {
  const { quietApi, getAppState, updateProfile } = useAppContext();
  const getKnown = () => getAppState().profile?.tavrinProfileApi;
  return async () => {
    const known = getKnown();
    const details = await getWorkerDetails(quietApi).catch(() => undefined);
    const tavrinProfileApi = details?.tavrinProfileApi;
    // What has been changed meanwhile may be missing in the answer.
    if (!tavrinProfileApi || getKnown() !== known) return false;
    updateProfile({ tavrinProfileApi });
    return true;
  };
}
