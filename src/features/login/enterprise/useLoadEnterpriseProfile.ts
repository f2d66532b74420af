import { useAppContext } from '../../../core/session/AppContext';
import { useSignInApi } from '../../person/shared/signInApi';
import { getBasicEnterpriseProfile } from '../api/enterpriseCalls';
import { useLoginStateContext } from '../context/LoginStateContext';

/** Makes an enterprise the one to sign in to. Without a name it leaves everything as it is. */
export function useLoadEnterpriseProfile() {
  const { setEnterpriseId } = useAppContext();
  const { update } = useLoginStateContext();
  const api = useSignInApi();
  return async (name = '') => {
    if (!name) return undefined;
    const enterpriseProfile = await getBasicEnterpriseProfile(api, name);
    update({ enterpriseProfile, selectedEnterpriseName: enterpriseProfile.name });
    setEnterpriseId(enterpriseProfile.enterpriseId);
    return enterpriseProfile;
  };
}
