/*
 * Draws one form for two needs, a forgotten password or a forgotten user name, and lets a person
 * switch between them. `useForgotLoginInfo` owns the form, its rules and the sending; the page
 * binds the fields and hands what is left of the hook's answer to `RecoveryFailure`. Email and
 * phone shut each other out: `hasEmail` disables the phone field and `hasPhone` the email field,
 * until a clear link empties the one in use. On the way in, the page also writes its place in the
 * history to the shared login state.
 */
import styled from '@emotion/styled';
import { Controller } from 'react-hook-form';
import { useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useHasSession } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { AuthTextField } from '../../../ui/forms/AuthTextField';
import { useHistoryIndex } from '../../../ui/navigation/useHistoryIndex';
import { PhoneInput } from '../../../ui/phone/PhoneInput';
import { UnderlinedText } from '../../person/shared/AuthLinkText';
import { phoneFieldLook } from '../../person/shared/accountFields/phoneFieldLook';
import { ConsoleCaptcha } from '../../person/shared/captcha/ConsoleCaptcha';
import { LoginRoutes } from '../context/LoginRoutes';
import { useEnterpriseProfile, useLoginStateContext } from '../context/LoginStateContext';
import { useSignInPage } from '../context/useSignInPage';
import { AuthDivider } from '../layout/AuthDivider';
import { AuthForm } from '../layout/AuthForm';
import { AuthTopicPage } from '../layout/AuthTopicPage';
import { useOnceWhen } from '../session/useOnceWhen';
import { RecoveryFailure } from './RecoveryFailure';
import { useForgotLoginInfo } from './useForgotLoginInfo';

/** For people who have forgotten their password or their user name. */
export function ForgotLoginInfoPage() {
  const { t } = useTexts('auth');
  const navigate = useNavigate();
  const signInPage = useSignInPage();
  // `page` gathers what isn't named here, among it `isForgetPassword` and `switchMode`. It is
  // spread whole into `RecoveryFailure`, which picks the text key and its data from it, so those
  // names have to match on both sides.
  const { form, submit, rules, hasEmail, hasPhone, siteKey, ...page } = useForgotLoginInfo();
  const { register, setValue, control, formState } = form;
  const { errors, isSubmitting } = formState;
  const title = page.isForgetPassword ? t('forgot-password') : t('forgot-username');
  const hasSession = useHasSession();
  const enterprise = useEnterpriseProfile();
  // Where the link in a failure text leads. A session or a known enterprise is enough to go
  // straight to the advert; without either, the enterprise has to be found first.
  const createProfileRoute =
    hasSession || enterprise ? LoginRoutes.TavrinProfileAdvert : LoginRoutes.FindEnterprise;
  usePageTitle(title);
  useNoteStart();

  // Emptying one field is what makes the other usable again. The value is set through the form and
  // not on the input, so the form's state and the field can't drift apart.
  const clear = (name: 'email' | 'phone') => (
    <UnderlinedText
      style={{ marginInlineStart: 12 }}
      onClick={() => setValue(name, '', { shouldDirty: true })}
    >
      {t('clear-input-label')}
    </UnderlinedText>
  );
  // A disabled field shows a hint in place of its error, since nobody can mend what they can't
  // type in. `PhoneInput` takes the form's ref as `inputRef`, with `ref` blanked after the spread,
  // so that the form can focus the input itself. An emptied captcha token is stored without asking
  // for validation: its error would otherwise appear as soon as a token lapses, before anyone has
  // pressed the button.
  return (
    <AuthTopicPage id="forgot-login-info-page" title={title} onBack={() => navigate(signInPage)}>
      <AuthForm noValidate onSubmit={submit}>
        <AuthTextField
          {...register('lastName', rules.lastName)}
          placeholder={t('last-name2')}
          errorText={errors.lastName?.message}
          autoComplete="family-name"
        />
        <ModeSwitcher className="forgot-login-info-mode-switcher" onClick={page.switchMode}>
          {page.isForgetPassword ? t('forgot-your-username') : t('forgot-your-password')}
        </ModeSwitcher>
        <AuthTextField
          {...register('email', rules.email)}
          type="email"
          disabled={hasPhone}
          placeholder={t('global:email')}
          errorText={hasPhone ? undefined : errors.email?.message}
          hint={hasPhone ? t('forgot-password-enter-email') : undefined}
          endAdornment={hasEmail && clear('email')}
          autoComplete="email"
        />
        <AuthDivider>{t('divider-between-email-phonenumber')}</AuthDivider>
        <Controller
          name="phone"
          control={control}
          rules={rules.phone}
          render={({ field, fieldState }) => (
            <PhoneInput
              {...field}
              ref={undefined}
              inputRef={field.ref}
              disabled={hasEmail}
              fullWidth
              sx={phoneFieldLook}
              placeholder={t('onboard:account-creation.enter-phone-number')}
              error={Boolean(fieldState.error) && !hasEmail}
              helperText={
                hasEmail ? t('forgot-password-enter-phonenumber') : (fieldState.error?.message ?? ' ')
              }
              endAdornment={hasPhone && clear('phone')}
            />
          )}
        />
        {siteKey && (
          <ConsoleCaptcha
            siteKey={siteKey}
            onChange={(token) => setValue('captchaToken', token, { shouldValidate: Boolean(token) })}
          />
        )}
        <RecoveryFailure
          {...page}
          captchaError={errors.captchaToken?.message}
          followLink={() => navigate(createProfileRoute)}
        />
        <ClassicBigButton type="submit" purple loading={isSubmitting} id="forgot-login-info-continue-button">
          {t('global:continue')}
        </ClassicBigButton>
      </AuthForm>
    </AuthTopicPage>
  );
}

/** Notes where the help begins: `useReturnToSignIn` leads back there. */
function useNoteStart() {
  const { update } = useLoginStateContext();
  const getIndex = useHistoryIndex();
  // The constant `true` leaves nothing to wait for. The index is read inside the callback, not
  // while rendering.
  useOnceWhen(true, () => update({ helpIndex: getIndex() }));
}

const ModeSwitcher = styled(UnderlinedText)({ justifySelf: 'end', fontSize: '0.875rem' });
