/*
 * Keeps the state and the validation rules of a form that asks for a last name and an e-mail
 * address or phone number. Earlier entries in the login state fill the form first. On submit, the
 * entries go back into that state and then to `useRestoreAccountAccess`, whose failure fields are
 * passed on to the page as they are.
 */
import { useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { isValidEmail, isValidEmailTrimmed } from '../../person/shared/accountFields/accountFieldRules';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useRestoreAccountAccess } from './useRestoreAccountAccess';

/** Who has forgotten what. Help reaches people by e-mail or by phone: one of the two is enough, and rules out the other. */
export function useForgotLoginInfo() {
  const { t } = useTexts('onboard');
  const { state, update } = useLoginStateContext();
  const { email: likelyEmail = '' } = state;
  // Takes the mode out of the stored record, so that `entered` holds nothing but form fields. The
  // e-mail from the login state counts only while no `forgottenLogin` is stored.
  const { isForgetPassword: wasPassword, ...entered } = state.forgottenLogin ?? {
    isForgetPassword: true,
    lastName: '',
    // The login page takes user names, too.
    email: isValidEmail(likelyEmail) ? likelyEmail : '',
    phone: '',
  };
  const [isForgetPassword, setIsForgetPassword] = useState(wasPassword);
  const { captcha, restoreAccountAccess, ...failure } = useRestoreAccountAccess({
    isForgetPassword,
    searchForSocialLoginAccount: true,
  });
  const form = useUnmountAwareForm({ defaultValues: { ...entered, captchaToken: '' } });
  // No input is bound to this field, so it is registered by hand: otherwise `handleSubmit` would
  // not run the captcha's check.
  form.register('captchaToken', { validate: captcha.validate });
  const [email, phone] = form.watch(['email', 'phone']);
  const contactMissing = t('phone-or-email-is-required');

  const submit = form.handleSubmit(async ({ captchaToken, ...person }) => {
    // Saved before the request, because success navigates away. The token has been split off and
    // is not stored.
    update({ forgottenLogin: { ...person, isForgetPassword } });
    await restoreAccountAccess({ ...person, captchaToken });
    form.setValue('captchaToken', '');
  });

  return {
    form,
    submit,
    ...failure,
    isForgetPassword,
    switchMode: () => setIsForgetPassword(!isForgetPassword),
    siteKey: captcha.siteKey,
    hasEmail: Boolean(email),
    hasPhone: Boolean(phone),
    rules: {
      lastName: { required: t('account-creation.field-required') },
      email: {
        // Empty text with a phone number gives true; empty text without one gives the message.
        validate(text: string) {
          if (!text) return Boolean(form.getValues('phone')) || contactMissing;
          return isValidEmailTrimmed(text) || t('account-creation.incorrect-email');
        },
      },
      phone: {
        validate: (number: string) => Boolean(number || form.getValues('email')) || contactMissing,
      },
    },
  };
}
