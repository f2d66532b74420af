/*
 * Creates a personal profile for somebody whom the enterprise has signed in. The form starts with
 * an earlier draft, or with the enterprise's data if isKnown accepts them, and on leaving hands
 * its values back to the login state as the next draft. On submit the server comes first; after
 * its answer the login state and the app profile are brought up to date, and the person goes on to
 * one of two verification pages.
 */
import { Navigate, useNavigate } from 'react-router';
import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useSignInApi } from '../../person/shared/signInApi';
import { setupTavrinProfileForEmployeeSso } from '../api/profileSetupCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import type { WorkerEngagementInfo } from '../context/LoginState';
import { useLoginStateContext } from '../context/LoginStateContext';
import type { ProfileFormValues } from '../context/ProfileFormValues';
import {
  useIsRereruzIdaEnrolment,
  useNeedsSsoProfileEmailVerification,
} from '../context/useWorkerEngagementInfo';
import { useVisit } from '../context/VisitContext';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { CreateProfileForm } from '../signUp/CreateProfileForm';

/** Somebody whose enterprise signs its people in itself gets a personal profile. */
export function SetupTavrinProfilePage() {
  const { t } = useTexts('onboard');
  const { appState, updateProfile } = useAppContext();
  const { state, update } = useLoginStateContext();
  const api = useSignInApi();
  const navigate = useNavigate();
  const leave = useLeaveLoginApp();
  const { makeFinal } = useVisit();
  const isInstantPayEnrolment = useIsRereruzIdaEnrolment();
  const info = state.workerEngagementInfo ?? {};
  // The redirect comes after the other hooks, so that returning early skips none of them.
  if (useNeedsSsoProfileEmailVerification()) return <Navigate to={LoginRoutes.VerifyEmail} replace />;

  // The repeated password only serves the form and is taken out before the rest is sent. Inside
  // this function, state means the region of the address, such as TX, and hides the login state of
  // the same name.
  async function setUp({ confirmPassword, ...values }: ProfileFormValues) {
    const { email, firstName, lastName, phoneNumber, country, state } = values;
    // If this call throws, nothing below has happened yet, and the person can submit the same form
    // again.
    const { tavrinProfileApi } = await setupTavrinProfileForEmployeeSso(api, {
      ...values,
      enterpriseName: info.enterpriseName ?? '',
      enterpriseId: appState.enterpriseId ?? '',
    });
    makeFinal();
    // An empty field counts as missing here, unlike with ??, so the number known from the
    // enterprise stays in the login state.
    const phone = phoneNumber || info.phone || '';
    const person = { email, firstName, lastName, phone, country, state };
    update({ workerEngagementInfo: { ...info, ...person, hasTavrinProfile: true }, newAccount: undefined });
    updateProfile({ email, newEmail: email, tavrinProfileApi, country, state });
    const isPending = tavrinProfileApi?.emailVerificationStatus === 'ProfileEmailPendingVerification';
    if (isPending) navigate(LoginRoutes.VerifyEmail);
    else navigate(LoginRoutes.VerifyEmailByCode, { state: { isProfileReady: true } });
  }
  // A draft wins over the enterprise's data, so whoever returns finds what they typed. The
  // enterprise's phone is copied to phoneNumber, the name that the form uses.
  return (
    <CreateProfileForm
      isAccountCreation
      accountData={state.newAccount ?? (isKnown(info) ? { ...info, phoneNumber: info.phone } : undefined)}
      pageTitle={
        isInstantPayEnrolment
          ? t('tavrin-profile-advert.upgrade-your-tavrin-profile')
          : t('create-tavrin-profile')
      }
      onBack={() => leave()}
      onSubmit={setUp}
      onLeave={(newAccount) => update({ newAccount, email: newAccount.email })}
    />
  );
}

/** Whether the enterprise vouches for these data: only then does the form start with them. */
const isKnown = (info: WorkerEngagementInfo) =>
  info.isSSO &&
  !info.hasTavrinProfile &&
  !info.hasTavrinPayEnrolled &&
  info.emailVerificationStatus === 'EmailVerified';
