import { useAppContext } from '../../../core/session/AppContext';
import { getWorkerDetails } from '../../person/api/profileCalls';

/**
 * Shows the person's profile as the server has it now, and tells whether it does. After a failure, too: the change may have
 * arrived, with its answer lost, and the server would refuse it a second time.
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
