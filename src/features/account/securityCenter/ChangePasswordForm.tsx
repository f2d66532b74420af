/*
 * Draws the form for a new password in one of two frames, both with the same fields and the same
 * submit. The form object goes down through FormProvider, and PasswordChangeFields takes its
 * errors from there. Whether the form is there at all is a flag in the security centre's slice:
 * closing it clears the flag, and the section that drew it takes it away.
 */
import styled from '@emotion/styled';
import { FormProvider, useFormContext } from 'react-hook-form';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { NewPasswordFields } from '../../person/shared/newPassword/NewPasswordFields';
import { PasswordField } from '../../person/shared/newPassword/PasswordField';
import { LockIcon } from '../../person/shared/pageIcons';
import { CoverPage } from '../layout/CoverPage';
import { SecurityPageLayout } from '../layout/SecurityPageLayout';
import { useSecurityCenterActions } from '../state/securityCenterSlice';
import { type PasswordFields, useChangePassword } from './useChangePassword';

/** Changes the password of somebody who knows the old one: a dialog on the console, a page on the phone. */
export function ChangePasswordForm() {
  const { t } = useTexts(['securityCenter', 'global']);
  const isConsole = useIsConsole();
  const { setShowChangePasswordModal } = useSecurityCenterActions();
  // Shared by the frame's close button, the host's back event and useChangePassword, so each way
  // out clears the same flag.
  const close = () => setShowChangePasswordModal(false);
  // With onChange the fields are checked at each change, so an error can show while somebody types
  // and not just after submitting. The empty strings give each input a value from the first
  // render.
  const form = useUnmountAwareForm<PasswordFields>({
    mode: 'onChange',
    defaultValues: { currentPassword: '', newPassword: '', repeatNewPassword: '' },
  });
  const { submit, isLoading } = useChangePassword(form, close);
  usePageTitle(t('change-password'));
  useIntegrationEvent(INTEGRATION_EVENTS.global.back, close);

  // The dialog's approve button isn't part of the form, so it calls submit itself. The hidden
  // submit button is there for the Enter key: browsers don't submit a form of several text fields
  // without one, and while it is disabled Enter does nothing. On the phone the visible button is
  // the submit button. With noValidate the browser's own checks stay out of the way.
  return (
    <FormProvider {...form}>
      {isConsole ? (
        <ConfirmDialog
          isOpen
          showTimesIcon
          description={
            <form noValidate onSubmit={submit}>
              <PasswordChangeFields />
              <button type="submit" hidden disabled={isLoading} />
            </form>
          }
          approveText={t('global:continue')}
          approveDisabled={isLoading}
          onApprove={submit}
          onClose={close}
        />
      ) : (
        <CoverPage label={t('change-password')} onClose={close}>
          <form noValidate onSubmit={submit}>
            <SecurityPageLayout>
              <PasswordChangeFields />
              <ClassicBigButton type="submit" purple loading={isLoading}>
                {t('global:continue')}
              </ClassicBigButton>
            </SecurityPageLayout>
          </form>
        </CoverPage>
      )}
    </FormProvider>
  );
}

/**
 * Works only below a FormProvider: without one, useFormContext gives null and reading formState
 * throws.
 */
function PasswordChangeFields() {
  const { t } = useTexts(['securityCenter', 'onboard']);
  // Reading errors here is what subscribes this component to them in react-hook-form.
  const { errors } = useFormContext<PasswordFields>().formState;
  return (
    <Column>
      <LockIcon />
      <h1>{t('change-password')}</h1>
      <PasswordField
        name="currentPassword"
        rules={{ required: t('onboard:account-creation.field-required') }}
        placeholder={t('old-password')}
        errorText={errors.currentPassword?.message}
        autoComplete="new-password"
        errorLines={2}
      />
      <NewPasswordFields />
    </Column>
  );
}

const Column = styled.div({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 10,
  width: '100%',
  fontSize: '1rem',
  '& h1': { margin: '6px 0 14px', fontSize: '1.125rem', fontWeight: 500 },
});
