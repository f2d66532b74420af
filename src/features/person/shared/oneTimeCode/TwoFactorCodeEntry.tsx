/*
 * Lays out the step where a person types a one-time code, while `useOtpCode` holds the state and
 * makes the calls. The current channel picks the sentence, the masked contact and the wording of
 * the switch link. The seconds left decide whether another code can be asked for.
 */
import styled from '@emotion/styled';
import { usePageTitle } from '../../../../core/bridge/usePageTitle';
import { useTexts } from '../../../../i18n/useTexts';
import { TwoFactorChannels } from '../../api/twoFactorAuthenticationApi';
import { UnderlinedText } from '../AuthLinkText';
import { AuthText } from '../AuthText';
import { ShieldCheckIcon } from '../pageIcons';
import { ResendCountdownText } from '../resend/ResendCountdownText';
import { OtpCodeInput } from './OtpCodeInput';
import { type OtpCodeOptions, useOtpCode } from './useOtpCode';

/**
 * `workerSubscriptionApi` is left out, so a caller of this screen can't pass it on to
 * `useOtpCode`.
 */
interface TwoFactorCodeEntryProps extends Omit<OtpCodeOptions, 'workerSubscriptionApi'> {
  /** Stands above the masked address. */
  codeSentToEmailText: string;
  /** The same above the masked phone number. */
  codeSentToSmsText: string;
}

/** Asks for the code that the server has just sent, and offers another one: again, or to the person's other contact. */
export function TwoFactorCodeEntry({
  codeSentToEmailText,
  codeSentToSmsText,
  ...options
}: TwoFactorCodeEntryProps) {
  const { t } = useTexts('auth');
  const code = useOtpCode(options);
  // The channel changes before the server answers, so the sentence and the contact change with the
  // tap, and change back if sending fails.
  const isEmail = code.otpChannel === TwoFactorChannels.Email;
  // One delay covers both links, since either of them sends a new code: the switch is disabled,
  // and the countdown takes the place of the other.
  const isWaiting = code.secondsToResend > 0;
  usePageTitle(t('2FA.two-factor-authentication'));
  return (
    <Column>
      <ShieldCheckIcon />
      <AuthText as="h1">
        <b>{t('2FA.two-factor-authentication')}</b>
      </AuthText>
      <AuthText as="p" medium>
        {isEmail ? codeSentToEmailText : codeSentToSmsText}
        <br />
        <Contact>{isEmail ? code.maskedEmail : code.maskedPhoneNumber}</Contact>
      </AuthText>
      <OtpCodeInput code={code} />
      {code.canSendCodeAsSms && (
        <Link disabled={isWaiting} onClick={code.toggleOtpChannel}>
          {isEmail ? t('2FA.send-a-code-as-sms') : t('2FA.send-a-code-as-email')}
        </Link>
      )}
      {isWaiting ? (
        <AuthText as="p" medium>
          <ResendCountdownText secondsToResend={code.secondsToResend} />
        </AuthText>
      ) : (
        <Link onClick={code.resendCode}>{t('2FA.resend')}</Link>
      )}
    </Column>
  );
}

const Column = styled.div({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 24,
  width: '100%',
});

/**
 * `bdi` keeps the address or number in its own direction within right-to-left text, and a long
 * address may break anywhere instead of overflowing.
 */
const Contact = styled.bdi({ fontWeight: 500, overflowWrap: 'anywhere' });

const Link = styled(UnderlinedText)({
  fontSize: '0.875rem',
  lineHeight: 1.4,
  '&:disabled': { opacity: 0.7, cursor: 'wait' },
});
