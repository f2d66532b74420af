/*
 * Finishes a sign-up with the values that the form has left in the login state. Without a password
 * or an enterprise it redirects to the step that supplies them. Otherwise InitialTerms shows the
 * terms with the captcha below them, and calls createProfile on agreement or returnToForm on a
 * refusal.
 */
import { Navigate, useNavigate } from 'react-router';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { mayBeCreated } from '../api/unsettledProfiles';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useSetupTavrinProfile } from '../signUp/useSetupTavrinProfile';
import { InitialTerms } from './InitialTerms';
import { useFreshCaptcha } from './useFreshCaptcha';

/** The last step of somebody new: agreeing creates the profile. */
export function SignUpTermsPage() {
  const { t } = useTexts('auth');
  const { state, update } = useLoginStateContext();
  const { newAccount, enterpriseProfile } = state;
  const setupProfile = useSetupTavrinProfile();
  const { sendWithCaptcha, captcha } = useFreshCaptcha(newAccount?.captchaToken ?? '');
  const showMessage = useSnackbarMessage();
  const navigate = useNavigate();
  if (!newAccount?.password) return <Navigate to={LoginRoutes.CreateProfile} replace />;
  if (!enterpriseProfile) return <Navigate to={LoginRoutes.FindEnterprise} replace />;
  const account = newAccount;

  async function createProfile(legalDocId: string) {
    // The token is spread in last, so the one that sendWithCaptcha hands over replaces the one
    // stored with the account.
    await sendWithCaptcha((captchaToken) => setupProfile({ ...account, captchaToken }, legalDocId));
    // The navigation goes first: once newAccount is cleared, the password check above would send a
    // page that is still mounted to CreateProfile.
    navigate(LoginRoutes.VerifyEmail, { replace: true });
    update({ newAccount: undefined, email: account.email });
  }

  function returnToForm(error: unknown) {
    const { errorString: reason } = error as Partial<ApiErrorBody>;
    // INVALID_INPUT is read in two ways. If the profile may exist already, the person goes to the
    // login page with an info message; otherwise the address counts as taken and they step back
    // with an error. Other reasons bring the error and the step back alone.
    if (reason === 'INVALID_INPUT' && mayBeCreated(account.email)) {
      update({ email: account.email });
      showMessage('info', t('your-profile-may-have-been-created'));
      return navigate(LoginRoutes.Login);
    }
    // The taken address is most likely the person's own: the login page starts with it.
    if (reason === 'INVALID_INPUT') update({ isEmailTaken: true, email: account.email });
    showMessage('error', t('failed-to-create-tavrin-profile-please-try-again'));
    return navigate(-1);
  }
  return (
    <InitialTerms
      country={account.country}
      createProfile={createProfile}
      onRefused={returnToForm}
      onBack={() => navigate(-1)}
    >
      {captcha}
    </InitialTerms>
  );
}
