/*
 * Shows the answer given so far, the deadline for changing it and a button for the opposite
 * answer. The data and the sending come from `attestation`; the parent decides whether the sheet
 * is open.
 */
import { useTexts } from '../../../i18n/useTexts';
import { LoadingActionButton } from '../../../ui/buttons/LoadingActionButton';
import type { AttestationStatus } from '../api/dayRecords';
import { TimesheetCard } from '../cards/TimesheetCard';
import { BottomSheet } from './BottomSheet';
import type { Attestation } from './useAttestation';

/**
 * A status without an entry here leaves the sheet without a title.
 */
const ANSWERS: Partial<Record<AttestationStatus, string>> = {
  Confirm: 'timesheet:message-attestation-done-Confirm',
  Decline: 'timesheet:message-attestation-done-Decline',
  Skipped: 'timesheet:message-attestation-done-Skipped',
};

interface ChangeAttestationSheetProps {
  attestation: Attestation;
  isOpen: boolean;
  close: () => void;
  reject: () => void;
}

/** Lets the worker take back what they have said of the day's hours. */
export function ChangeAttestationSheet({ attestation, isOpen, close, reject }: ChangeAttestationSheetProps) {
  const { t } = useTexts('timesheet');
  const { status, deadline, legalText, isSending } = attestation;
  const answer = status && ANSWERS[status];
  // Only "Confirm" leads to the offer to reject; after "Decline" or "Skipped" the button attests.
  const isAttested = status === 'Confirm';

  // Closes without waiting for the sending to end; a failure then shows on the card behind. The
  // button for rejecting doesn't call `close`, because the parent's `reject` switches to the note
  // sheet, and closing after it would take that sheet away too.
  function attest() {
    attestation.attest();
    close();
  }

  return (
    <BottomSheet isOpen={isOpen} title={answer && t(answer)} leave={close}>
      {/* With the whole month: a short one may end in a full stop, as the sentence does. */}
      {deadline && t('message-attestation-subtitle', { date: deadline.format('[llx]') })}
      {legalText && <TimesheetCard scrollable>{legalText}</TimesheetCard>}
      <LoadingActionButton
        block
        variant="contained"
        color={isAttested ? 'error' : 'primary'}
        shape="round"
        disabled={isSending}
        onClick={isAttested ? reject : attest}
      >
        {t('button-label-change-to')} {isAttested ? attestation.rejectLabel : attestation.attestLabel}
      </LoadingActionButton>
      <LoadingActionButton block variant="outlined" shape="round" onClick={close}>
        {t('button-label-cancel')}
      </LoadingActionButton>
    </BottomSheet>
  );
}
