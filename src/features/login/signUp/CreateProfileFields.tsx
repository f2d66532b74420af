/*
 * Lays out the inputs of a profile and ties them to the form context, which a parent has to
 * provide. Flags add the passwords and the captcha, or take away the country and state. Rules come
 * from shared hooks and messages from the form's errors; submitting is left to the form around.
 * With `noEmailHint` the note about whose data these are stands at the end, while a taken address
 * still gets its hint under the e-mail field.
 */
import styled from '@emotion/styled';
import { useFormContext } from 'react-hook-form';
import { useTexts } from '../../../i18n/useTexts';
import { AuthTextField } from '../../../ui/forms/AuthTextField';
import { LabelledField } from '../../../ui/forms/LabelledField';
import { PhoneNumberField } from '../../../ui/phone/PhoneNumberField';
import { AuthText } from '../../person/shared/AuthText';
import { useEmailFieldRules, useNameFieldRules } from '../../person/shared/accountFields/accountFieldRules';
import { emailInput } from '../../person/shared/accountFields/emailInput';
import { NameField } from '../../person/shared/accountFields/NameField';
import { phoneFieldLook } from '../../person/shared/accountFields/phoneFieldLook';
import { ConsoleCaptcha } from '../../person/shared/captcha/ConsoleCaptcha';
import { NewPasswordFields } from '../../person/shared/newPassword/NewPasswordFields';
import type { ProfileFormValues } from '../context/ProfileFormValues';
import { CountryAndStateFields } from './CountryAndStateFields';
import { EmailHint } from './EmailHint';

/**
 * `CreateProfileForm` passes these on from its own props, except `siteKey`, which it gets from its
 * form hook.
 */
export interface CreateProfileFieldsProps {
  /** Asks for a password, too. */
  isAccountCreation?: boolean;
  /** Leaves out the country, and offers to go on without the form. */
  canSkip?: boolean;
  /** Says whose data these are, instead of what the e-mail address is for. */
  noEmailHint?: boolean;
  /** Fields that an identity provider has filled in: nobody can change them here. */
  disabledFields?: ('email' | 'firstName' | 'lastName')[];
  /** The key of the captcha that the page has to show. */
  siteKey?: string;
}

/** The fields of a personal profile, in the form around them. */
export function CreateProfileFields(props: CreateProfileFieldsProps) {
  // The empty list lets the fields below call `includes` when no provider has filled in anything.
  const { isAccountCreation, canSkip, noEmailHint, disabledFields = [], siteKey } = props;
  const { t } = useTexts(['onboard', 'global']);
  // The captcha token has no input of its own, so `setValue` writes it. A new token is validated
  // at once, which lets an earlier message go; an empty one is stored without a check, so losing a
  // token raises no error by itself.
  const { register, setValue, formState } = useFormContext<ProfileFormValues>();
  // react-hook-form tracks what is read from `formState`: reading `errors` during render is what
  // makes this component render again when they change.
  const { errors } = formState;
  // The e-mail field overrides the `required` of these rules by naming its own after the spread,
  // so that an empty address gets the message for an incorrect one.
  const emailRules = useEmailFieldRules();
  const nameRules = useNameFieldRules();
  // Fields in `disabledFields` are read-only rather than disabled, which leaves them focusable and
  // part of what is submitted. The error type `taken` on the e-mail field switches its hint to the
  // ways into an existing profile; other error types leave the hint as it was.
  return (
    <div data-testid="create-tavrin-profile-fields-container">
      <LabelledField name="email" label={t('global:email')}>
        <AuthTextField
          {...register('email', { ...emailRules, required: t('account-creation.incorrect-email') })}
          required
          placeholder={t('global:email')}
          errorText={errors.email?.message}
          autoComplete="new-password"
          readOnly={disabledFields.includes('email')}
          attributes={{ 'data-testid': 'email', ...emailInput }}
        />
      </LabelledField>
      <EmailHint isHidden={noEmailHint} isTaken={errors.email?.type === 'taken'} />
      {isAccountCreation && (
        <NewPasswordFields
          first={{
            name: 'password',
            placeholder: t('global:password'),
            required: true,
            attributes: { 'data-testid': 'password' },
          }}
          second={{
            name: 'confirmPassword',
            placeholder: t('account-creation.confirm-password'),
            required: true,
            attributes: { 'data-testid': 'confirm-password' },
          }}
        />
      )}
      <NameField
        {...register('firstName', nameRules)}
        errorText={errors.firstName?.message}
        readOnly={disabledFields.includes('firstName')}
      />
      <NameField
        {...register('lastName', nameRules)}
        errorText={errors.lastName?.message}
        readOnly={disabledFields.includes('lastName')}
      />
      {!canSkip && <CountryAndStateFields />}
      <LabelledField name="phoneNumber" label={t('account-creation.enter-phone-number')}>
        <PhoneNumberField
          fullWidth
          sx={phoneFieldLook}
          placeholder={t('account-creation.enter-phone-number')}
          error={Boolean(errors.phoneNumber)}
        />
      </LabelledField>
      {siteKey && (
        <Captcha>
          <ConsoleCaptcha
            siteKey={siteKey}
            onChange={(token) => setValue('captchaToken', token, { shouldValidate: Boolean(token) })}
          />
          <AuthText as="p" small error role="alert">
            {errors.captchaToken?.message}
          </AuthText>
        </Captcha>
      )}
      {noEmailHint && (
        <AuthText as="p" small data-testid="edit-profile-sso-hint" style={{ marginBlockStart: 16 }}>
          {t('this-is-you-personal-tavrin-profile-data')}
        </AuthText>
      )}
    </div>
  );
}

/**
 * Rendered together with the captcha, so its margins leave no gap when there is no `siteKey`.
 */
const Captcha = styled.div({ marginBlock: 16 });
