import { Navigate, useNavigate } from 'react-router';
import { useAppContext } from '../../../core/session/AppContext';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import type { ProfileFormValues } from '../context/ProfileFormValues';
import { useJoinSsoProfile } from '../identityProviders/useJoinSsoProfile';
import { CreateProfileForm } from '../signUp/CreateProfileForm';

const FIELDS = ['email', 'firstName', 'lastName'] as const;

/** Google or Apple have introduced somebody, but not by the whole name. */
export function CreateProfileWithIdpPage() {
  const { updateProfile } = useAppContext();
  const { state, update } = useLoginStateContext();
  const { user: hasAccount = false, isSSO } = useRouteState<{ user: boolean; isSSO: boolean }>();
  const joinSsoProfile = useJoinSsoProfile();
  const navigate = useNavigate();
  const { identityProviderUserInfo: userInfo, workerEngagementInfo, newAccount } = state;
  if (!userInfo) return <Navigate to={LoginRoutes.Login} replace />;
  const typedFields = userInfo.typedFields ?? FIELDS.filter((name) => !userInfo[name]);
  const givenFields = FIELDS.filter((name) => !typedFields.includes(name));
  const given = Object.fromEntries(givenFields.map((name) => [name, userInfo[name]]));

  async function goOn(newAccount: ProfileFormValues) {
    const { password, confirmPassword, captchaToken, ...values } = newAccount;
    const person = { ...userInfo, ...values, typedFields };
    update({ identityProviderUserInfo: person, newAccount });
    // The terms come first: the profile is created with them.
    if (!isSSO) return navigate(LoginRoutes.TosInIdentifyProviderLogin);
    const record = await joinSsoProfile(person, hasAccount);
    if (hasAccount) {
      if (record) updateProfile({ ...record, tavrinProfileApi: record });
    } else {
      const { email, firstName, lastName } = person;
      update({
        workerEngagementInfo: { ...workerEngagementInfo, email, firstName, lastName, hasTavrinProfile: true },
      });
      updateProfile({ email, newEmail: email, tavrinProfileApi: record?.tavrinProfileApi });
    }
    return navigate(LoginRoutes.VerifyEmailByCode, { state: { isProfileReady: true } });
  }
  return (
    <CreateProfileForm
      noEmailHint
      noCaptcha
      canUseIdentityProvider={false}
      accountData={{ ...newAccount, ...given }}
      disabledFields={givenFields}
      onSubmit={goOn}
      onLeave={(newAccount) => update({ newAccount })}
    />
  );
}
