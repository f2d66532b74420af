/*
 * Lets a signed-in person correct the profile in a prefilled form. Saving runs in a fixed order:
 * the captcha check yields a session id, the update sends the record with that id, then the host
 * and the app state receive the answer, and only then does the page move on. If one of the two
 * calls throws, none of the later steps happen.
 */
import { Navigate, useNavigate } from 'react-router';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useAppContext } from '../../../core/session/AppContext';
import { updateTavrinProfile } from '../../person/api/profileCalls';
import { validateCaptcha } from '../../person/api/validateCaptcha';
import { useSignInApi } from '../../person/shared/signInApi';
import { LoginRoutes } from '../context/LoginRoutes';
import type { ProfileFormValues } from '../context/ProfileFormValues';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { CreateProfileForm } from '../signUp/CreateProfileForm';

/** Somebody who has signed in puts the personal profile right. */
export function EditProfilePage() {
  const { appState, updateProfile } = useAppContext();
  const api = useSignInApi();
  const navigate = useNavigate();
  const leave = useLeaveLoginApp();
  const profile = appState.profile?.tavrinProfileApi;
  if (!profile) return <Navigate to={LoginRoutes.Login} replace />;

  async function save({ captchaToken, email, firstName, lastName, phoneNumber }: ProfileFormValues) {
    const isEmailChanged = email !== profile?.email;
    const reCaptchaSessionId = await validateCaptcha(api, { captchaToken });
    // Later spreads win over earlier ones, so starting from the latest record carries along what
    // the form lacks, such as the country. A changed address goes into newEmail, while email keeps
    // its old value.
    const answer = await updateTavrinProfile(api, profile ?? {}, (latest) => ({
      ...latest,
      // Only what the form shows. A phone number that is still missing stays null, instead of becoming an empty text.
      ...{ firstName, lastName },
      ...(phoneNumber !== (profile?.phoneNumber ?? '') && { phoneNumber }),
      ...(isEmailChanged && { newEmail: email }),
      reCaptchaSessionId,
    }));
    dispatchIntegrationEvent(INTEGRATION_EVENTS.login.tavrinProfileUpdated, answer);
    updateProfile({ ...answer, tavrinProfileApi: answer });
    // Replacing the history entry means that a step back from the verification does not reopen
    // this form.
    if (isEmailChanged) navigate(LoginRoutes.VerifyEmail, { replace: true });
    else leave();
  }
  return (
    <CreateProfileForm
      canSkip
      noEmailHint
      canUseIdentityProvider={false}
      accountData={profile}
      onBack={() => navigate(-1)}
      onSubmit={save}
    />
  );
}
