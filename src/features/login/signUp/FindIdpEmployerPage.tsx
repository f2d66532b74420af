/*
 * Lets somebody from an identity provider find their employer, then leads on to the terms if
 * `isIntroduced` accepts the provider's data, otherwise to the profile form.
 */
import { Navigate, useNavigate } from 'react-router';
import { LoginRoutes } from '../context/LoginRoutes';
import { useIdentityProviderUserInfo } from '../context/LoginStateContext';
import { FindEnterprisePage } from '../enterprise/FindEnterprisePage';
import { isIntroduced } from '../identityProviders/isIntroduced';
import { useReturnToLogin } from './FindEmployerPage';

/** Google or Apple has introduced somebody new: all that is missing is the employer. */
export function FindIdpEmployerPage() {
  const userInfo = useIdentityProviderUserInfo();
  const navigate = useNavigate();
  const returnToLogin = useReturnToLogin();
  // Stands after the hooks, which React needs in the same order at each render. `replace` keeps
  // Back from landing on this redirect again.
  if (!userInfo) return <Navigate to={LoginRoutes.Login} replace />;
  const nextPage = isIntroduced(userInfo)
    ? LoginRoutes.TosInIdentifyProviderLogin
    : LoginRoutes.CreateProfileWithIdentityProvider;
  return <FindEnterprisePage isAccountCreation onNext={() => navigate(nextPage)} onBack={returnToLogin} />;
}
