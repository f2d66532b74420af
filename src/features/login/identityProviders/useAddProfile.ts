import { useNavigate } from 'react-router';
import { useAppContext } from '../../../core/session/AppContext';
import type { IdentityProviderUserInfo } from '../api/signInCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useJoinSsoProfile } from './useJoinSsoProfile';

/**
 * Adds a personal profile that Google or Apple vouch for to whoever is here through their employer, and says so. They stay
 * signed in as they were, whomever the provider knows.
 */
export function useAddProfile() {
  const { updateProfile } = useAppContext();
  const { state, update } = useLoginStateContext();
  const joinSsoProfile = useJoinSsoProfile();
  const navigate = useNavigate();
  return async (person: IdentityProviderUserInfo, hasAccount: boolean) => {
    const record = await joinSsoProfile(person, hasAccount);
    if (hasAccount) {
      if (record) updateProfile({ ...record, tavrinProfileApi: record });
    } else {
      const { email, firstName, lastName } = person;
      const workerEngagementInfo = { ...state.workerEngagementInfo, email, firstName, lastName };
      update({ workerEngagementInfo: { ...workerEngagementInfo, hasTavrinProfile: true } });
      updateProfile({ email, newEmail: email, tavrinProfileApi: record?.tavrinProfileApi });
    }
    navigate(LoginRoutes.VerifyEmailByCode, { state: { isProfileReady: true } });
  };
}
