/*
 * Shows how far a pending engagement has come and, while its activation link is unanswered, offers
 * to send that link again. The verification status decides whether `ResendLink` is drawn at all.
 * `ResendLink` sends through a countdown hook, which keeps the button off until the person may try
 * again.
 */
import { useId } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { resendAddEngagementLink } from '../../person/api/engagementCalls';
import { EnterpriseLogoBox } from '../../person/shared/EnterpriseLogoBox';
import { ResendCountdownText } from '../../person/shared/resend/ResendCountdownText';
import { useResendCountdown } from '../../person/shared/resend/useResendCountdown';
import type { PendingEngagement } from '../api/workProfileCalls';
import { EmploymentDialogBody, EmploymentDialogName, EmploymentHint, ResendHint } from './employmentDialog';
import { useEngagementStatusText } from './useStatusTexts';
import { WorkProfilesModal } from './WorkProfilesModal';

interface EngagementDialogProps {
  engagement: PendingEngagement;
  onClose: () => void;
}

/** Says what is missing until a new employer lets the person in, and sends the activation link again. */
export function EngagementDialog({ engagement, onClose }: EngagementDialogProps) {
  const { t } = useTexts(['onboard', 'auth', 'global']);
  const describeStatus = useEngagementStatusText();
  // The modal's `titleId` and the name below share this id, so the dialog is announced by the
  // employer's name.
  const id = useId();
  // With any other status there is no link to repeat, and the dialog only explains and closes.
  const isLinkUnanswered = engagement.addEngagementVerificationStatus === 'PendingVerification';
  return (
    <WorkProfilesModal width={300} titleId={id} onClose={onClose}>
      <EmploymentDialogBody style={{ paddingBlockStart: 48 }}>
        <EnterpriseLogoBox logoUrl={engagement.enterpriseLogoUrl} />
        <EmploymentDialogName id={id}>{engagement.enterpriseDisplayName}</EmploymentDialogName>
        <EmploymentHint>{describeStatus(engagement)}</EmploymentHint>
        {isLinkUnanswered && <ResendLink enterpriseId={engagement.enterpriseId} />}
        <ClassicBigButton white onClick={onClose}>
          {t('global:close')}
        </ClassicBigButton>
      </EmploymentDialogBody>
    </WorkProfilesModal>
  );
}

/**
 * A component of its own, so the countdown hook runs only when there is a link to send.
 */
function ResendLink({ enterpriseId }: { enterpriseId: string }) {
  const { t } = useTexts('auth');
  const showMessage = useSnackbarMessage();
  // The timer has a fixed id and isn't cleared on unmount: closing the dialog and opening it again
  // must not cut the wait short.
  const { resendVerification, secondsToResend, loading } = useResendCountdown({
    request: resendAddEngagementLink,
    timerId: 'EngagementVerificationLink',
    clearTimerOnUnmount: false,
  });

  // Both outcomes are told here, success through the host's toaster and failure through the
  // snackbar. The error ends in the `catch`, so `useAttempt` doesn't get to see it.
  const resend = useAttempt(async () => {
    try {
      await resendVerification(enterpriseId);
      dispatchIntegrationEvent(INTEGRATION_EVENTS.global.showSuccessToaster);
    } catch {
      showMessage('error');
    }
  });
  // With 12 seconds left the button is off and the countdown shows; at 0 the button is on again
  // and the text is gone.
  return (
    <>
      <ClassicBigButton purple loading={loading} disabled={secondsToResend > 0} onClick={resend}>
        {t('resend')}
      </ClassicBigButton>
      {secondsToResend > 0 && (
        <ResendHint>
          <ResendCountdownText secondsToResend={secondsToResend} />
        </ResendHint>
      )}
    </>
  );
}
