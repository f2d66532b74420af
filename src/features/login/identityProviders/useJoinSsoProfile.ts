import { useSignInApi } from '../../person/shared/signInApi';
import { setupTavrinProfileForEmployeeSso } from '../api/profileSetupCalls';
import { authWithTavrinProfile, type IdentityProviderUserInfo } from '../api/signInCalls';
import { useEnterpriseProfile } from '../context/LoginStateContext';
import { useWorkerEngagementInfo } from '../context/useWorkerEngagementInfo';
import { useVisit } from '../context/VisitContext';

/**
 * Gives somebody whose enterprise signs its people in itself a personal profile, or joins the one that there is. In
 * place of a password the server expects the provider's name: it is no secret, and opens nothing.
 */
export function useJoinSsoProfile() {
  const api = useSignInApi();
  const { makeFinal } = useVisit();
  const engagement = useWorkerEngagementInfo();
  const { name = '', enterpriseId = '' } = useEnterpriseProfile() ?? {};
  const enterpriseName = engagement?.enterpriseName || name;
  return async (userInfo: IdentityProviderUserInfo, hasAccount: boolean) => {
    const { email = '', firstName, lastName, phoneNumber, country, state, UUId, idpType } = userInfo;
    const password = idpType ?? '';
    if (hasAccount) return authWithTavrinProfile(api, { enterpriseName, userName: email, password, idpType });
    const person = { email, firstName, lastName, phoneNumber, country, state, subscriberId: UUId };
    const account = { ...person, enterpriseName, enterpriseId, password, idpType };
    const record = await setupTavrinProfileForEmployeeSso(api, account);
    makeFinal();
    return record;
  };
}
