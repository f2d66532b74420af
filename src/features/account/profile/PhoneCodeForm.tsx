/*
 * Draws the content of the phone dialog: the number, the boxes for the code, an error and the
 * countdown. A complete code goes straight from the input to useVerifyPhoneNumber, whose loading
 * and error flow back into the input and the error line. Sending codes and closing are left to the
 * dialog around it.
 */
import styled from '@emotion/styled';
import { isNoConnection, isRefusal } from '../../../core/rest/createApiClient';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { VerificationCodeInput } from '../../../ui/forms/VerificationCodeInput';
import { formatPhoneNumber } from '../../../ui/phone/phoneNumbers';
import { ResendCountdownText } from '../../person/shared/resend/ResendCountdownText';
import { usePhoneVerificationStatus } from '../../person/shared/usePhoneVerificationStatus';
import { PhoneIllustration } from '../layout/PhoneIllustration';
import { useVerifyPhoneNumber } from './useVerifyPhoneNumber';

interface PhoneCodeFormProps {
  open: boolean;
  /**
   * At zero the countdown disappears.
   */
  secondsToResend: number;
}

/** Takes the code that has been sent to the person's phone. */
export function PhoneCodeForm({ open, secondsToResend }: PhoneCodeFormProps) {
  const { t } = useTexts(['profile', 'global']);
  const isConsole = useIsConsole();
  const { phoneNumber } = usePhoneVerificationStatus();
  const { verifyPhoneNumber, loading, error } = useVerifyPhoneNumber(open);

  // The order matters, because only a refusal carries a verdict on the code. A lost connection and
  // a failed server are told apart first, so nobody is told that a good code is wrong.
  function describeError() {
    if (!error) return undefined;
    if (isNoConnection(error)) return t('global:please-check-your-internet-connection-and-try-again');
    // The server failed before it could look at the code.
    if (!isRefusal(error)) return t('global:something-went-wrong');
    // A refusal may come without a record. Its status is then undefined and it reads as an invalid
    // code, as does any status but "Expired".
    const { status } = (error.record ?? {}) as { status?: string };
    return status === 'Expired'
      ? t('mobile-verification.code-is-expired')
      : t('mobile-verification.invalid-verification-code');
  }
  return (
    <Column>
      {isConsole && <PhoneIllustration />}
      <b>{t('mobile-verification.verification-code')}</b>
      <span>
        {t('mobile-verification.we-have-sent-verification-code-to')}{' '}
        <Phone dir="ltr">{formatPhoneNumber(phoneNumber)}</Phone>
      </span>
      <VerificationCodeInput loading={loading} onComplete={verifyPhoneNumber} />
      <ErrorLine role="alert">{describeError()}</ErrorLine>
      <span>{t('mobile-verification.to-update-number-click-back')}</span>
      {secondsToResend > 0 && <ResendCountdownText secondsToResend={secondsToResend} />}
    </Column>
  );
}

const Column = styled.div({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 8,
  lineHeight: 1.4,
  textAlign: 'center',
});

/**
 * Keeps the number on one line, as a break at one of its spaces would make it hard to compare.
 */
const Phone = styled.b({ whiteSpace: 'nowrap' });

/** Keeps its height without an error, so that nothing below the boxes moves. */
const ErrorLine = styled.span(({ theme }) => ({ minHeight: 22, color: theme.colors.tvInput.error }));
