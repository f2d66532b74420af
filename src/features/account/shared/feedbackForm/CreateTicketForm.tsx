/*
 * Draws the support form and sends what it holds. It asks for name, email and company where
 * `useTicketForm` doesn't know them yet, and for the description in each case. On submit, `send`
 * trims the texts and passes `createSupportTicket` through `sendWith`. What follows depends on
 * whether the form is still on the page: it moves on to the confirmation, or shows a message.
 */
import styled from '@emotion/styled';
import { useRef } from 'react';
import { useNavigate } from 'react-router';
import { useAppState, useHasSession } from '../../../../core/session/AppContext';
import { useTexts } from '../../../../i18n/useTexts';
import { ClassicBigButton } from '../../../../ui/buttons/ClassicBigButton';
import { Loader } from '../../../../ui/feedback/Loader';
import { useAttempt } from '../../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { StyledTextField } from '../../../../ui/forms/StyledTextField';
import { trimStringFields } from '../../../../ui/forms/trimStringFields';
import { HostTitle } from '../../../../ui/layout/HostTitle';
import { useEmailFieldRules } from '../../../person/shared/accountFields/accountFieldRules';
import { EnterpriseLogoHeader } from './EnterpriseLogoHeader';
import { FeedbackFormRoutes } from './FeedbackFormRoutes';
import { TicketAttachments } from './TicketAttachments';
import { NotSentAgain, type TicketFields, useCreateSupportTicket } from './useCreateSupportTicket';
import { useFeedbackFormBranding } from './useFeedbackFormBranding';
import { type TicketDraft, useTicketForm } from './useTicketForm';

export function CreateTicketForm({ productArea, draft }: { productArea: string; draft: TicketDraft }) {
  const { t } = useTexts(['feedbackForm', 'global']);
  const enterpriseName = useAppState().enterpriseData?.displayName ?? '';
  const isBranded = useFeedbackFormBranding();
  const { form, known, sendWith } = useTicketForm(draft);
  const hasSession = useHasSession();
  // react-hook-form tracks which parts of `formState` are read during rendering. Reading them here
  // makes the form render again when they change.
  const { isValid, isSubmitting, errors } = form.formState;
  const { createSupportTicket, isAsking } = useCreateSupportTicket(productArea);
  const showMessage = useSnackbarMessage();
  const navigate = useNavigate();
  // React sets this to null when the form leaves the page, which is how `send` notices after its
  // wait that the person has gone elsewhere.
  const element = useRef<HTMLFormElement>(null);
  const emailRules = useEmailFieldRules();

  const send = useAttempt(async (typed: TicketFields) => {
    const fields = trimStringFields(typed);
    try {
      await sendWith(createSupportTicket, fields);
      // Somebody who has gone back meanwhile may be writing the next ticket: a message is enough.
      if (element.current) navigate(FeedbackFormRoutes.TicketCreated, { state: { email: fields.email } });
      else showMessage('success');
    } catch (error) {
      // A `NotSentAgain` error ends the attempt without a message. Other failures get the general
      // error, and there is no navigation, so the person stays at the form.
      if (!(error instanceof NotSentAgain)) showMessage('error');
    }
  });

  // Builds the props that the text fields share. The `ref` from `register` is passed on as
  // `inputRef`, and a name with an entry in `errors` marks its field. `attachments` is excluded
  // because it holds files, not text. Without rules of its own, a field must be filled.
  const field = (name: Exclude<keyof TicketFields, 'attachments'>, rules = IS_FILLED) => {
    const { ref, ...registration } = form.register(name, rules);
    return { ...registration, inputRef: ref, error: Boolean(errors[name]), fullWidth: true };
  };
  return (
    <Form ref={element} noValidate onSubmit={form.handleSubmit(send)}>
      <HostTitle>{t('tavrin-support')}</HostTitle>
      <EnterpriseLogoHeader />
      {!known.name && <StyledTextField {...field('name')} label={t('name')} autoComplete="name" />}
      {!known.email && (
        <StyledTextField
          {...field('email', emailRules)}
          type="email"
          label={t('global:email')}
          helperText={errors.email?.message || t('we-will-contact-you-on-this-email-address')}
          autoComplete="email"
        />
      )}
      {!known.companyName && (
        <StyledTextField {...field('companyName')} label={t('company')} autoComplete="organization" />
      )}
      <StyledTextField
        {...field('description')}
        multiline
        rows={4}
        label={t('description')}
        placeholder={
          isBranded ? t('describe-your-issue-enterprise', { enterpriseName }) : t('describe-your-issue')
        }
      />
      {hasSession && <TicketAttachments form={form} />}
      <ClassicBigButton type="submit" purple disabled={!isValid || isSubmitting}>
        {t('global:send')}
      </ClassicBigButton>
      {isSubmitting && !isAsking && <Loader />}
    </Form>
  );
}

/**
 * Counts a text of spaces as empty: "   " trims to "" and fails, while " Hi " passes. This matches
 * `send`, which trims as well, so a required text can't pass here and then go out blank. It may
 * stand below the component because it is read at rendering, after the module has loaded.
 */
const IS_FILLED: { validate: (text: string) => boolean | string } = {
  validate: (text: string) => Boolean(text.trim()),
};

/**
 * The rule for the button reaches direct children only; a wrapper around the button would lose its
 * centring.
 */
const Form = styled.form({
  display: 'flex',
  flexDirection: 'column',
  gap: 20,
  '& > [type=submit]': { alignSelf: 'center', marginBlockStart: 8 },
});
