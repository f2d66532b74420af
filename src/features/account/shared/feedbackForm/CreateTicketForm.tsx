import styled from '@emotion/styled';
import { type HTMLInputTypeAttribute, useRef } from 'react';
import { useNavigate } from 'react-router';
import { usePageTitle } from '../../../../core/bridge/usePageTitle';
import { useAppState, useHasSession } from '../../../../core/session/AppContext';
import { useTexts } from '../../../../i18n/useTexts';
import { ClassicBigButton } from '../../../../ui/buttons/ClassicBigButton';
import { Loader } from '../../../../ui/feedback/Loader';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { StyledTextField } from '../../../../ui/forms/StyledTextField';
import { trimStringFields } from '../../../../ui/forms/trimStringFields';
import { EnterpriseLogoHeader } from './EnterpriseLogoHeader';
import { FeedbackFormRoutes } from './FeedbackFormRoutes';
import { TicketAttachments } from './TicketAttachments';
import { type TicketFields, useCreateSupportTicket } from './useCreateSupportTicket';
import { useFeedbackFormBranding } from './useFeedbackFormBranding';
import { type TicketDraft, useTicketForm } from './useTicketForm';

export function CreateTicketForm({ productArea, draft }: { productArea: string; draft: TicketDraft }) {
  const { t } = useTexts(['feedbackForm', 'global']);
  const enterpriseName = useAppState().enterpriseData?.displayName ?? '';
  const isBranded = useFeedbackFormBranding();
  const { form, known, sendWith } = useTicketForm(draft);
  const hasSession = useHasSession();
  const { isValid, isSubmitting, errors } = form.formState;
  const createTicket = useCreateSupportTicket(productArea);
  const showMessage = useSnackbarMessage();
  const navigate = useNavigate();
  const element = useRef<HTMLFormElement>(null);
  usePageTitle(t('tavrin-support'));

  async function send(typed: TicketFields) {
    const fields = trimStringFields(typed);
    try {
      await sendWith(createTicket, fields);
      // Whoever has gone back meanwhile may be writing the next ticket.
      if (element.current) navigate(FeedbackFormRoutes.TicketCreated, { state: { email: fields.email } });
      else showMessage('success');
    } catch {
      showMessage('error');
    }
  }

  const field = (name: Exclude<keyof TicketFields, 'attachments'>, type?: HTMLInputTypeAttribute) => {
    const { ref, ...registration } = form.register(name, { validate: (text) => Boolean(text.trim()) });
    return { ...registration, type, inputRef: ref, error: Boolean(errors[name]), fullWidth: true };
  };
  return (
    <Form ref={element} noValidate onSubmit={form.handleSubmit(send)}>
      <EnterpriseLogoHeader />
      {!known.name && <StyledTextField {...field('name')} label={t('name')} autoComplete="name" />}
      {!known.email && (
        <StyledTextField
          {...field('email', 'email')}
          label={t('global:email')}
          helperText={t('we-will-contact-you-on-this-email-address')}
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
      {isSubmitting && <Loader />}
    </Form>
  );
}

const Form = styled.form({
  display: 'flex',
  flexDirection: 'column',
  gap: 20,
  '& > [type=submit]': { alignSelf: 'center', marginBlockStart: 8 },
});
