/*
 * Lets somebody type an address, have a link sent to it and wait until the link has been followed,
 * then tells the app through the bridge. The state and the calls live in useEmailCapture; the
 * components here only draw its step. While the step is 'entry' or 'sent' the form is on the page,
 * in the latter case behind a dialog, and 'awaiting' swaps it for the waiting text.
 */
import type { ComponentProps } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useTexts } from '../../../i18n/useTexts';
import { LoadingActionButton } from '../../../ui/buttons/LoadingActionButton';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { AuthTextField } from '../../../ui/forms/AuthTextField';
import { AuthText } from '../../person/shared/AuthText';
import { isValidEmailTrimmed } from '../../person/shared/accountFields/accountFieldRules';
import { emailInput } from '../../person/shared/accountFields/emailInput';
import { EmailIcon } from '../../person/shared/pageIcons';
import { AuthForm } from '../layout/AuthForm';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { useEmailCapture } from './useEmailCapture';

/** Instant pay needs a personal address: somebody types theirs, and waits here until they have followed the link. */
export function MobileRereruzIdaEmailCapture() {
  const { t } = useTexts('rereruzIda');
  // Runs once the address is verified and the dialog has been closed: a link followed while the
  // dialog is still open is reported only after that.
  const capture = useEmailCapture(() =>
    dispatchIntegrationEvent(INTEGRATION_EVENTS.rereruzIda.emailVerified),
  );
  const { step, awaitVerification } = capture;
  // The field keeps what was typed, spaces included. Only the address shown in the dialog and in
  // the waiting text is trimmed.
  const address = capture.form.watch('email').trim();
  return (
    <AuthPageLayout>
      <AuthPageContent>
        <AuthText as="h1">
          <b>{t('capture-email-title')}</b>
        </AuthText>
        <EmailIcon />
        {step === 'awaiting' ? <Waiting address={address} {...capture} /> : <Entry {...capture} />}
      </AuthPageContent>
      <ConfirmDialog
        isOpen={step === 'sent'}
        title={t('capture-email-dialog-title')}
        description={
          <>
            {t('capture-email-dialog-subtitle')} <b>{address}</b>
          </>
        }
        approveText={t('capture-email-button-label-ok')}
        onApprove={awaitVerification}
        onClose={awaitVerification}
      />
    </AuthPageLayout>
  );
}

type Capture = ReturnType<typeof useEmailCapture>;

function Entry({ form, running, submit }: Capture) {
  const { t } = useTexts('rereruzIda');
  // Passing formState makes this component follow the errors of the form; without it a new error
  // might not be drawn.
  const { error } = form.getFieldState('email', form.formState);
  return (
    <AuthForm noValidate onSubmit={submit}>
      <AuthText as="p">{t('capture-email-subtitle-primary')}</AuthText>
      <AuthTextField
        {...form.register('email', {
          // The result true lets the address pass, and a text refuses it and becomes the message
          // under the field.
          validate: (email) =>
            isValidEmailTrimmed(email) || t('capture-email-input-email-address-error-message'),
        })}
        placeholder={t('capture-email-input-email-address-placeholder')}
        errorText={error?.message}
        attributes={emailInput}
      />
      <MainButton type="submit" disabled={!form.watch('email')} loading={running === 'send'}>
        {t('capture-email-button-label-validate-email')}
      </MainButton>
    </AuthForm>
  );
}

/**
 * Sending again leaves the step as it is, while cancelling leads back to the form only when the
 * server agrees. Since running names the call under way, just the button that was pressed shows
 * progress.
 */
function Waiting({ address, running, resend, cancel }: Capture & { address: string }) {
  const { t } = useTexts('rereruzIda');
  return (
    <>
      <AuthText as="p" style={{ overflowWrap: 'anywhere' }}>
        <b>{address}</b> {t('capture-email-subtitle-secondary')}
      </AuthText>
      <AuthText as="p">{t('capture-email-subtitle-did-not-receive')}</AuthText>
      <MainButton loading={running === 'send'} onClick={resend}>
        {t('capture-email-button-label-resend-email')}
      </MainButton>
      <LoadingActionButton color="info" loading={running === 'cancel'} onClick={cancel}>
        {t('capture-email-button-label-cancel-verification')}
      </LoadingActionButton>
    </>
  );
}

/**
 * The given props come last, so a caller can override these looks.
 */
const MainButton = (props: ComponentProps<typeof LoadingActionButton>) => (
  <LoadingActionButton block shape="round" variant="contained" color="info" {...props} />
);
