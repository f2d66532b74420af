/*
 * Lets somebody whom an identity provider has introduced accept the terms, then creates a profile
 * from the provider's details. InitialTerms loads the terms and calls back: createProfile on
 * agreement, giveUp when the server refuses. Success leads on to email verification or the
 * employee ID page, a refusal back to the login page after a logout.
 */
import { Navigate, useNavigate } from 'react-router';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { mayBeCreated } from '../api/unsettledProfiles';
import { LoginRoutes } from '../context/LoginRoutes';
import { useIdentityProviderUserInfo } from '../context/LoginStateContext';
import { useLogout } from '../session/useLogout';
import { useSetupTavrinProfile } from '../signUp/useSetupTavrinProfile';
import { InitialTerms } from './InitialTerms';

/** The last step of somebody new whom Google or Apple has introduced. */
export function IdpTermsPage() {
  const { t } = useTexts('auth');
  const userInfo = useIdentityProviderUserInfo();
  const setupProfile = useSetupTavrinProfile();
  const showMessage = useSnackbarMessage();
  const logOut = useLogout();
  const navigate = useNavigate();
  if (!userInfo) return <Navigate to={LoginRoutes.Login} replace />;
  // The functions below are hoisted, so TypeScript doesn't carry the check above into them; this
  // constant has the narrowed type.
  const person = userInfo;

  async function createProfile(legalDocId: string) {
    // A failure leaves from here to InitialTerms, so the stored form data stays and nothing
    // navigates.
    const { tavrinProfileApi } = await setupProfile(person, legalDocId);
    // What somebody has typed before they chose Google or Apple is not the address to confirm.
    appKeyValueStore.remove(StorageKey.CreateAccountData);
    if (tavrinProfileApi?.emailVerificationStatus === 'EmailPendingVerification') {
      return navigate(LoginRoutes.VerifyEmail, { replace: true });
    }
    return navigate(LoginRoutes.EnterEmployeeId, { replace: true, state: { canSkip: true } });
  }

  function giveUp() {
    if (mayBeCreated(person.email)) showMessage('info', t('your-profile-may-have-been-created'));
    else showMessage('error', t('failed-to-create-your-tavrin-profile'));
    logOut({ keepCompanyIdentifier: true });
    navigate(LoginRoutes.Login, { replace: true });
  }
  return <InitialTerms createProfile={createProfile} onRefused={giveUp} />;
}
