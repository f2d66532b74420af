import { useAppContext } from '../../../core/session/AppContext';
import { getBasicEnterpriseProfile } from '../api/signInCalls';
import { useLoginContext, useSignInApi } from '../context/LoginContext';

/** Makes an enterprise the one to sign in to. */
export function useLoadEnterpriseProfile() {
  const { setEnterpriseId } = useAppContext();
  const { update } = useLoginContext();
  const api = useSignInApi();
  return async (name: string) => {
    const enterpriseProfile = await getBasicEnterpriseProfile(api, name);
    update({ enterpriseProfile, selectedEnterpriseName: enterpriseProfile.name });
    setEnterpriseId(enterpriseProfile.enterpriseId);
  };
}
