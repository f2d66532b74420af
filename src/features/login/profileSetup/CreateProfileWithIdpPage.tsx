import { useState } from 'react';
import { Navigate, useNavigate } from 'react-router';
import { useHasSession } from '../../../core/session/AppContext';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import type { ProfileFormValues } from '../context/ProfileFormValues';
import { useAddProfile } from '../identityProviders/useAddProfile';
import { CreateProfileForm } from '../signUp/CreateProfileForm';

const FIELDS = ['email', 'firstName', 'lastName'] as const;

/** Asks for what Google or Apple have not told of somebody, such as the last name. */
export function CreateProfileWithIdpPage() {
  const { state, update } = useLoginStateContext();
  const { user: hasAccount = false, isSSO } = useRouteState<{ user: boolean; isSSO: boolean }>();
  const hasSession = useHasSession();
  const [hadSession] = useState(hasSession);
  const addProfile = useAddProfile();
  const navigate = useNavigate();
  const { identityProviderUserInfo: userInfo, newAccount } = state;
  // After the end of their session, a worker would create another account instead of adding a profile to theirs.
  const hasSessionEnded = hadSession && !hasSession;
  if (!userInfo || hasSessionEnded) return <Navigate to={LoginRoutes.Login} replace />;
  const typedFields = userInfo.typedFields ?? FIELDS.filter((name) => !userInfo[name]);
  const givenFields = FIELDS.filter((name) => !typedFields.includes(name));
  const given = Object.fromEntries(givenFields.map((name) => [name, userInfo[name]]));

  async function goOn(newAccount: ProfileFormValues) {
    const { password, confirmPassword, captchaToken, ...values } = newAccount;
    const person = { ...userInfo, ...values, typedFields };
    update({ identityProviderUserInfo: person, newAccount });
    if (isSSO || hasSession) return addProfile(person, hasAccount);
    // The terms come first: the profile is created with them.
    return navigate(LoginRoutes.TosInIdentifyProviderLogin);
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
