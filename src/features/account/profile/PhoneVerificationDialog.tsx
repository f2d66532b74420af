/*
 * Leads from sending a code to the confirmed number within one dialog. useSendPhoneCode holds the
 * countdown and the count of codes, PhoneCodeForm takes the digits, and the phone's status decides
 * which of the two views is drawn. The form reports no success to this component: the view changes
 * when the status becomes "PhoneVerified".
 */
import styled from '@emotion/styled';
import { useEffect, useEffectEvent } from 'react';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { CheckCircleIcon } from '../../../ui/icons/CheckCircleIcon';
import { usePhoneVerificationStatus } from '../../person/shared/usePhoneVerificationStatus';
import { PhoneCodeForm } from './PhoneCodeForm';
import { useSendPhoneCode } from './useSendPhoneCode';

interface PhoneVerificationDialogProps {
  open: boolean;
  onClose: () => void;
  workerData: TavrinProfile;
}

/** Confirms the person's phone number with a code. Keep it mounted while closed: it counts down to the next code. */
export function PhoneVerificationDialog({ open, onClose, workerData }: PhoneVerificationDialogProps) {
  const { t } = useTexts(['profile', 'global']);
  const { phoneVerificationStatus } = usePhoneVerificationStatus();
  const { sendCode, resendCount, secondsToResend, isSending } = useSendPhoneCode(workerData);
  const isVerified = phoneVerificationStatus === 'PhoneVerified';

  // As an effect event it reads the latest status and countdown without making the effect depend
  // on them. If they were dependencies, a countdown that reaches zero in an open dialog would send
  // a code unasked.
  const sendFirstCode = useEffectEvent(() => {
    const isPending = phoneVerificationStatus === 'PhonePendingVerification';
    // With status "None" and 0 seconds left a code goes out; with 20 seconds left, as after
    // closing and opening again, none does. A pending number gets none at either count.
    if (!isPending && !isSending && secondsToResend === 0) sendCode(false);
  });
  useEffect(() => {
    if (open) sendFirstCode();
  }, [open]);

  if (isVerified) {
    return (
      <ConfirmDialog
        isOpen={open}
        description={
          <Column>
            <CheckCircleIcon size={46} />
            {t('mobile-verification.your-number-has-been-verified')}
          </Column>
        }
        approveText={t('global:close')}
        onApprove={onClose}
        onClose={onClose}
      />
    );
  }
  return (
    <ConfirmDialog
      isOpen={open}
      // With each new code the form starts afresh: the digits of the old one are of no use, nor is its error.
      description={<PhoneCodeForm key={resendCount} open={open} secondsToResend={secondsToResend} />}
      cancelText={t('global:back')}
      onCancel={onClose}
      approveText={t('mobile-verification.resend')}
      approveDisabled={secondsToResend > 0 || isSending}
      onApprove={() => sendCode()}
    />
  );
}

const Column = styled.div({ display: 'flex', flexDirection: 'column', alignItems: 'center', gap: 12 });
