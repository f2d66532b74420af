/*
 * Shows the account form to somebody without a session who has found an employer, and redirects
 * everybody else. Submitting puts the whole account into the login state and leads to the terms;
 * leaving keeps it there, too. The form starts from that state or, when it holds no account, from
 * the stored copy.
 */
import { Navigate, useNavigate } from 'react-router';
import { useHasSession } from '../../../core/session/AppContext';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import type { ProfileFormValues } from '../context/ProfileFormValues';
import { CreateProfileForm } from './CreateProfileForm';

/** Somebody new says who they are. What they have typed is still there when they come back, however they left. */
export function CreateAccountPage() {
  const { state, update } = useLoginStateContext();
  const { enterpriseProfile, newAccount, isEmailTaken } = state;
  const hasSession = useHasSession();
  const navigate = useNavigate();
  if (hasSession) return <Navigate to={LoginRoutes.Login} replace />;
  if (!enterpriseProfile) return <Navigate to={LoginRoutes.FindEnterprise} replace />;

  function readTerms(newAccount: ProfileFormValues) {
    // The passwords and the captcha token are taken out before storing, so a form filled from the
    // stored copy lacks them.
    const { password, confirmPassword, captchaToken, ...accountData } = newAccount;
    appKeyValueStore.set(StorageKey.CreateAccountData, accountData);
    // Drops an earlier refusal, which would otherwise still mark the corrected address.
    update({ newAccount, isEmailTaken: false });
    navigate(LoginRoutes.TermsOfService);
  }
  return (
    <CreateProfileForm
      isAccountCreation
      accountData={newAccount ?? appKeyValueStore.get(StorageKey.CreateAccountData)}
      hasEmailDuplicationError={isEmailTaken}
      onBack={() => navigate(-1)}
      onSubmit={readTerms}
      onLeave={(newAccount) => update({ newAccount, isEmailTaken: false })}
    />
  );
}
