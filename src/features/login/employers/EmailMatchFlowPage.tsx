/*
 * Keeps somebody company between asking an employer for access and its approval. One hook watches
 * for the approval, another sends the activation link again and counts down until it may be sent
 * once more. The two work independently, so resending doesn't interrupt the wait.
 */
import styled from '@emotion/styled';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { HostTitle } from '../../../ui/layout/HostTitle';
import { resendAddEngagementLink } from '../../person/api/engagementCalls';
import { AuthText } from '../../person/shared/AuthText';
import { EmailIcon } from '../../person/shared/pageIcons';
import { ResendCountdownText } from '../../person/shared/resend/ResendCountdownText';
import { useResendCountdown } from '../../person/shared/resend/useResendCountdown';
import type { EnterpriseProfile } from '../api/enterpriseCalls';
import { useLoginState } from '../context/LoginStateContext';
import { useSomethingWentWrongToast } from '../context/useSomethingWentWrongToast';
import { EmployerRow } from './EmployerRow';
import { useAwaitEngagementApproval } from './useAwaitEngagementApproval';

/** Shown until the employer agrees. The person has a link to open, which can be sent again. */
export function EmailMatchFlowPage({ employer }: { employer: EnterpriseProfile }) {
  const { t } = useTexts('onboard');
  const isConsole = useIsConsole();
  // The time of the last click comes from the login state, so a page that was closed and opened
  // again goes on with the running countdown instead of offering the button at once.
  const { lastResendButtonClickTime } = useLoginState();
  const showFailure = useSomethingWentWrongToast();
  const { loading, resendVerification, secondsToResend } = useResendCountdown({
    request: resendAddEngagementLink,
    timerId: 'EnterEmployeeId',
    lastClickTime: lastResendButtonClickTime,
  });
  // Nothing is returned to this page: what follows an approval is up to the hook, and the page
  // only has to stay mounted.
  useAwaitEngagementApproval(employer.enterpriseId);
  // While secondsToResend is above zero the button is disabled and the countdown text shows; at
  // zero both change together. A failed resend ends in a toast, as the page has no field to put it
  // under.
  return (
    <Column id="email-match-flow-page" data-testid="email-match-layout">
      <HostTitle>{t('add-employment-status')}</HostTitle>
      {isConsole && <EmailIcon />}
      <EmployerRow employer={employer} />
      <AuthText as="p">{t('please-click-activation-link')}</AuthText>
      <ClassicBigButton
        purple
        id="email-match-flow-resend-button"
        disabled={secondsToResend > 0}
        loading={loading}
        onClick={() => resendVerification(employer.enterpriseId).catch(showFailure)}
      >
        {t('auth:resend')}
      </ClassicBigButton>
      {secondsToResend > 0 && (
        <AuthText as="p" small>
          <ResendCountdownText secondsToResend={secondsToResend} />
        </AuthText>
      )}
    </Column>
  );
}

const Column = styled.div({ display: 'grid', justifyItems: 'center', gap: 24, width: '100%' });
