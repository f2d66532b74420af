/*
 * Shows the input for the one-time code in the instant pay enrolment, with the masked contact it
 * went to and a way to get another. The state of the code lives in useEnrolmentCode, which the
 * input and the countdown share. Once that hook calls back, the channel is passed on and the
 * enrolment is finished.
 */
import { useNavigate } from 'react-router';
import { useTexts } from '../../../i18n/useTexts';
import { SafeHtml } from '../../../ui/html/SafeHtml';
import { TwoFactorChannels } from '../../person/api/twoFactorAuthenticationApi';
import { AuthLinkText } from '../../person/shared/AuthLinkText';
import { AuthText } from '../../person/shared/AuthText';
import { OtpCodeInput } from '../../person/shared/oneTimeCode/OtpCodeInput';
import { ShieldCheckIcon } from '../../person/shared/pageIcons';
import { ResendCountdownText } from '../../person/shared/resend/ResendCountdownText';
import { AuthTopicPage } from '../layout/AuthTopicPage';
import payPicture from '../pictures/pay.svg';
import { useOnceWhen } from '../session/useOnceWhen';
import { type EnrolmentPageProps, useEnrolmentCode } from './useEnrolmentCode';
import { useFinishEnrolment } from './useFinishEnrolment';

/**
 * Takes the code that proves who enrols for instant pay. Without a confirmed phone number, this page also has it sent.
 */
export function EnterVerificationCodePage(props: EnrolmentPageProps) {
  const { t } = useTexts('auth');
  const navigate = useNavigate();
  const finishEnrolment = useFinishEnrolment();
  // The callback reads code, which is assigned by this very statement. That works as long as the
  // hook calls it later and not while rendering.
  const code = useEnrolmentCode(props, () => {
    // The optional next step hears of the channel before the enrolment is finished. The promise is
    // returned so that the hook can wait for it.
    props.next?.(code.otpChannel);
    return finishEnrolment();
  });
  const { otpChannel, canSendCodeAsSms, secondsToResend } = code;
  // Where SMS is possible, the worker has a choice of contact, and this page sends nothing by
  // itself.
  useOnceWhen(!canSendCodeAsSms, code.sendCode);

  // Sends again directly when there is no choice of contact. The link that calls this replaces the
  // countdown at zero seconds; at one second the countdown still shows.
  function resend() {
    if (!canSendCodeAsSms) return code.resendCode();
    // Back to the choice between the two contacts.
    return props.goBack ? props.goBack() : navigate(-1);
  }
  return (
    <AuthTopicPage
      id="instant-pay-MFA"
      mode={props.mode}
      asideType="information-rereruzida"
      asidePicture={payPicture}
      icon={<ShieldCheckIcon />}
      title={t('2FA.enter-verification-code')}
      text={
        <SafeHtml
          as="span"
          html={
            otpChannel === TwoFactorChannels.Email
              ? t('2FA.code-sent-to-your-email', { email: code.maskedEmail })
              : t('2FA.code-sent-to-your-phone', { phone: code.maskedPhoneNumber })
          }
        />
      }
      onBack={() => navigate(-1)}
    >
      <OtpCodeInput code={code} />
      <AuthText as="p" medium>
        {t('2FA.did-not-receive-code')}
        <br />
        {secondsToResend > 0 ? (
          <ResendCountdownText secondsToResend={secondsToResend} />
        ) : (
          <AuthLinkText onClick={resend}>{t('2FA.resend-code')}</AuthLinkText>
        )}
      </AuthText>
    </AuthTopicPage>
  );
}
