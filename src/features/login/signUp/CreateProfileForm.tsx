/*
 * Frames the profile fields with title, social login and buttons, and connects them to the form
 * logic. The props are split three ways: some are used here, some go to `CreateProfileFields`, and
 * the rest are options for `useCreateProfileForm`. That hook returns the form, which the fields
 * reach through `FormProvider`, the submit handler, and the captcha key, which is handed down as a
 * prop.
 */
import styled from '@emotion/styled';
import { FormProvider } from 'react-hook-form';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { HostTitle } from '../../../ui/layout/HostTitle';
import { useHasWorkerEngagementInfo, useIsRereruzIdaEnrolment } from '../context/useWorkerEngagementInfo';
import { SocialLoginGroup } from '../identityProviders/SocialLoginGroup';
import { AppLogoOnPhone } from '../layout/AppLogoOnPhone';
import { AuthForm } from '../layout/AuthForm';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { SkipForNowLink } from '../layout/SkipForNowLink';
import { CreateProfileFields, type CreateProfileFieldsProps } from './CreateProfileFields';
import { type ProfileFormOptions, useCreateProfileForm } from './useCreateProfileForm';

/**
 * `siteKey` is left out because the hook supplies it; a caller has no say in it.
 */
interface CreateProfileFormProps extends ProfileFormOptions, Omit<CreateProfileFieldsProps, 'siteKey'> {
  onBack?: () => void;
  /** The host's title. */
  pageTitle?: string;
  /** Offers Google and Apple in place of the form. */
  canUseIdentityProvider?: boolean;
}

/** The form of a personal profile: for a new one, with a password, and for one that there is. */
export function CreateProfileForm(props: CreateProfileFormProps) {
  // Social login is offered unless a caller passes false; leaving the prop out counts as yes.
  const { onBack, pageTitle, canUseIdentityProvider = true, ...more } = props;
  // Whatever is not named here goes to the hook. A new option therefore gets there by itself,
  // while a new prop for the fields has to be named here and again where they are rendered.
  const { isAccountCreation, canSkip, noEmailHint, disabledFields, ...options } = more;
  const { t } = useTexts(['onboard', 'auth', 'global']);
  const isInstantPayEnrolment = useIsRereruzIdaEnrolment();
  const hasEngagement = useHasWorkerEngagementInfo();
  const { form, submit, siteKey } = useCreateProfileForm(options);

  // Counts for a new account alone: with `isAccountCreation` an instant pay enrolment reads
  // "upgrade" and others "create", while the form of an existing profile says "continue" either
  // way.
  const creationLabel = isInstantPayEnrolment
    ? t('auth:upgrade-tavrin-profile')
    : t('auth:create-tavrin-profile');
  // `noValidate` keeps the browser's own checks from stopping a submit, so the rules of the form
  // run and show their messages. The social login stands outside the form element, so pressing its
  // buttons doesn't submit the fields. The button shows `loading` for as long as the submit
  // handler's promise is open.
  return (
    <AuthPageLayout onBack={onBack}>
      <AuthPageContent id="create-tavrin-profile-page">
        <HostTitle>{pageTitle ?? t('create-profile')}</HostTitle>
        {!hasEngagement && <AppLogoOnPhone />}
        {canUseIdentityProvider && <SocialLoginGroup />}
        <FormProvider {...form}>
          <AuthForm noValidate onSubmit={submit} data-testid="create-tavrin-profile-page">
            <CreateProfileFields {...{ isAccountCreation, canSkip, noEmailHint, disabledFields, siteKey }} />
            <Actions>
              <ClassicBigButton
                type="submit"
                purple={!isAccountCreation}
                loading={form.formState.isSubmitting}
                id="create-tavrin-profile-continue-button"
                data-testid="continue"
              >
                {isAccountCreation ? creationLabel : t('global:continue')}
              </ClassicBigButton>
              {canSkip && <SkipForNowLink />}
            </Actions>
          </AuthForm>
        </FormProvider>
      </AuthPageContent>
    </AuthPageLayout>
  );
}

/** Always in reach on a phone, however long the form, unless it would cover the field that somebody types in. */
const Actions = styled.div(({ theme }) => ({
  display: 'grid',
  justifyItems: 'center',
  gap: 16,
  position: 'sticky',
  insetBlockEnd: 0,
  zIndex: 1,
  paddingBlock: 12,
  background: '#fff',
  [`@media ${theme.themeDevices.flat}`]: { position: 'static', background: 'none' },
}));
