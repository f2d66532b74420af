/*
 * Signs somebody in with the user name and password of an existing personal profile and puts that
 * profile into the app state. The submit handler makes the call, stores the answer, and then
 * either goes on to the instant pay connection or leaves for the notifications center. A failure
 * keeps the person on the form. The user name is shared with the login state, so it survives a
 * detour to the pages for forgotten login data.
 */
import { FormProvider } from 'react-hook-form';
import { useNavigate } from 'react-router';
import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { AuthTextField } from '../../../ui/forms/AuthTextField';
import { exactInput } from '../../../ui/forms/exactInput';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { HostTitle } from '../../../ui/layout/HostTitle';
import { UnderlinedText } from '../../person/shared/AuthLinkText';
import { AuthText } from '../../person/shared/AuthText';
import { PasswordField } from '../../person/shared/newPassword/PasswordField';
import { useSignInApi } from '../../person/shared/signInApi';
import { authWithTavrinProfile } from '../api/signInCalls';
import { ForgotLoginInfoRoutes, LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useIsRereruzIdaEnrolment, useWorkerEngagementInfo } from '../context/useWorkerEngagementInfo';
import { AppLogoIcon } from '../layout/AppLogoIcon';
import { AuthForm } from '../layout/AuthForm';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { NeedHelpLink } from '../layout/NeedHelpLink';
import { describeLoginFailure } from '../password/describeLoginFailure';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';

/** Somebody who is here through the employer's own sign-in page adds the personal profile that they have already. */
export function MergeSsoAndTavrinProfilesPage() {
  const { t } = useTexts(['auth', 'onboard', 'global']);
  const { updateProfile } = useAppContext();
  // The empty object lets the destructuring work for somebody without engagement info; the name
  // then falls back to an empty text.
  const { enterpriseName = '' } = useWorkerEngagementInfo() ?? {};
  const isInstantPayEnrolment = useIsRereruzIdaEnrolment();
  const { state, update } = useLoginStateContext();
  const api = useSignInApi();
  const leave = useLeaveLoginApp();
  const navigate = useNavigate();
  // Only the user name comes from the login state. The password is not kept there by this page, so
  // it has to be typed again after a detour.
  const form = useUnmountAwareForm({ defaultValues: { userName: state.email ?? '', password: '' } });
  const { errors, isSubmitting } = form.formState;

  const submit = form.handleSubmit(async ({ userName, password }) => {
    try {
      // Blanks around the user name are dropped, since they easily come along with pasted text.
      // The password goes out exactly as typed, because a blank may belong to it.
      const profile = await authWithTavrinProfile(api, {
        enterpriseName,
        userName: userName.trim(),
        password,
      });
      // The profile is handed over twice: its fields on the top level, and the whole record under
      // tavrinProfileApi, which is where the edit page looks for it.
      if (profile) updateProfile({ ...profile, tavrinProfileApi: profile });
      // Enrolment has one more page inside the login app, so only the other case may leave it.
      if (isInstantPayEnrolment) navigate(LoginRoutes.RereruzIdaConnect);
      else leave({ toPage: 'notifications-center' });
    } catch (error) {
      // The message appears under the user name, whichever of the two entries caused the failure.
      // Both entries stay in the form for another try.
      form.setError('userName', { message: describeLoginFailure(error) });
    }
  });
  return (
    <AuthPageLayout onBack={() => navigate(LoginRoutes.SetupTavrinProfile)}>
      <AuthPageContent id="merge-sso-and-tavrin-profile-page">
        <HostTitle>{t('sign-in')}</HostTitle>
        <AppLogoIcon />
        <FormProvider {...form}>
          <AuthForm noValidate onSubmit={submit}>
            <AuthTextField
              {...form.register('userName', {
                required: t('onboard:account-creation.field-required'),
                // Clicking the link for forgotten login data takes the focus out of the field
                // first, so the name is stored before that page opens.
                onBlur: (event) => update({ email: event.target.value }),
              })}
              placeholder={t('email-username-or-customer')}
              errorText={errors.userName?.message}
              autoComplete="username"
              attributes={exactInput}
            />
            <PasswordField
              name="password"
              rules={{ required: t('password-is-required') }}
              placeholder={t('global:password')}
              errorText={errors.password?.message}
              autoComplete="current-password"
            />
            <AuthText as="p" medium textAlign="end">
              <UnderlinedText onClick={() => navigate(ForgotLoginInfoRoutes.Main)}>
                {t('forgot-your-login-information')}
              </UnderlinedText>
            </AuthText>
            <ClassicBigButton
              type="submit"
              purple
              loading={isSubmitting}
              id="merge-sso-and-tavrin-profile-page-sign-in"
            >
              {t('sign-in')}
            </ClassicBigButton>
          </AuthForm>
        </FormProvider>
        <NeedHelpLink />
      </AuthPageContent>
    </AuthPageLayout>
  );
}
