/*
 * Lays out the terms with a notice, the scrollable text, optional extra content and the two
 * buttons, and leaves the consequences to its callers. Agree needs two things: LegalText has
 * reported the end of the text, and no submission is running. While onAgree runs both buttons are
 * disabled; a failure shows a message and enables them again, whereas a success leaves them
 * disabled.
 */
import styled from '@emotion/styled';
import { type ReactNode, useState } from 'react';
import { useSeenAgain } from '../../../core/platform/useSeenAgain';
import { Trans } from '../../../i18n/Trans';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicButton } from '../../../ui/buttons/ClassicButton';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { HostTitle } from '../../../ui/layout/HostTitle';
import type { LegalDocument } from '../../person/api/legalDocumentCalls';
import { isCaptchaRefused } from '../../person/api/validateCaptcha';
import { describeFailure } from '../context/describeFailure';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { AcceptanceLine } from './AcceptanceLine';
import { LegalText } from './LegalText';

interface TermsOfServiceViewProps {
  tosData: LegalDocument;
  /** The page stays busy when it succeeds, until another one takes its place. */
  onAgree: (legalDocId: string) => Promise<void>;
  onDecline: () => void;
  /** The text of the button: "Decline", unless it is given. */
  declineText?: string;
  onBack?: () => void;
  /** What else there is to do before somebody agrees. */
  children?: ReactNode;
}

/** Shows terms that somebody has to read to their end before they can agree. */
export function TermsOfServiceView({
  tosData,
  onAgree,
  onDecline,
  declineText,
  onBack,
  children,
}: TermsOfServiceViewProps) {
  const { t } = useTexts(['onboard', 'global']);
  const showMessage = useSnackbarMessage();
  // Empty content counts as read from the start, as with the { objectId: '', content: '' } that
  // InitialTerms passes when there are no terms. This is only the initial value: different terms
  // in a mounted view don't reset it, so a caller that swaps them needs a new key.
  const [hasRead, setHasRead] = useState(!tosData.content);
  const [isSubmitting, setIsSubmitting] = useState(false);
  // A success doesn't clear the flag, so a page that is seen again without having been replaced
  // would otherwise keep its buttons disabled.
  useSeenAgain(() => setIsSubmitting(false));
  const title = t('tavrin-terms-of-service');

  const agree = useAttempt(async () => {
    setIsSubmitting(true);
    try {
      // What rejects here can be tried again on this page. InitialTerms, for example, handles a
      // refusal by the server itself and resolves, so the buttons stay disabled while its caller
      // navigates away.
      await onAgree(tosData.objectId);
    } catch (error) {
      // A refused captcha gets its own text, because the person has to solve it before agreeing
      // again can work.
      const isProofMissing = isCaptchaRefused(error);
      showMessage('error', isProofMissing ? t('captcha-is-required') : describeFailure(error));
      setIsSubmitting(false);
    }
  });

  return (
    <AuthPageLayout asideType="mobile-promotion" onBack={onBack}>
      <Page id="terms-of-service-page" data-testid="terms-of-service">
        <HostTitle>{title}</HostTitle>
        <Notice>
          <Trans
            t={t}
            i18nKey="please-read-tos-and-scroll-to-bottom"
            components={[<b key={0} />, <br key={1} />]}
          />
        </Notice>
        <LegalText title={title} html={tosData.content} onRead={() => setHasRead(true)} />
        {children}
        <Choice>
          <ClassicButton
            id="terms-of-service-decline-button"
            label={declineText ?? t('global:decline')}
            disabled={isSubmitting}
            onClick={onDecline}
          />
          <AcceptanceLine />
          <ClassicButton
            id="terms-of-service-accept-button"
            data-testid="accept-btn"
            confirm
            label={t('global:agree')}
            disabled={isSubmitting || !hasRead}
            onClick={agree}
          />
        </Choice>
      </Page>
    </AuthPageLayout>
  );
}

/**
 * The column takes the remaining height so that the text box, the part that grows, can fill what
 * the notice and buttons leave and scroll inside it.
 */
const Page = styled.div(({ theme }) => ({
  display: 'flex',
  flex: 1,
  flexDirection: 'column',
  gap: 16,
  padding: 16,
  [`@media ${theme.themeDevices.card}`]: { padding: 24 },
}));

const Notice = styled.p(({ theme }) => ({
  margin: 0,
  padding: '10px 16px',
  borderRadius: 4,
  background: '#fff8dc',
  color: theme.colors.title,
  fontSize: '0.875rem',
  lineHeight: 1.4,
}));

/** On a phone the buttons share a row for as long as their texts fit, and the line between them goes below. */
const Choice = styled.div(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 8,
  button: { flex: '1 0 40%', minWidth: 'fit-content', minHeight: 44, margin: 0 },
  p: { flexBasis: '100%', order: 1 },
  [`@media ${theme.themeDevices.card}`]: {
    flexWrap: 'nowrap',
    button: { flex: 'none', minHeight: 36 },
    p: { flex: 1, order: 'initial' },
  },
}));
