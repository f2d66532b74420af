/*
 * Lets a person choose between e-mail and SMS, then sends the enrolment code there. The chosen
 * channel, the masked addresses and the sending itself come from useEnrolmentCode; this page adds
 * only the busy state of its button. After a successful send, control goes either to the
 * surrounding screen through props.next or to the route where the code is entered.
 */
import styled from '@emotion/styled';
import { type ReactNode, useState } from 'react';
import { useNavigate } from 'react-router';
import { holdKeyboard } from '../../../core/platform/holdKeyboard';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { TwoFactorChannels } from '../../person/api/twoFactorAuthenticationApi';
import { ShieldCheckIcon } from '../../person/shared/pageIcons';
import { LoginRoutes } from '../context/LoginRoutes';
import { AuthTopicPage } from '../layout/AuthTopicPage';
import payPicture from '../pictures/pay.svg';
import { type EnrolmentPageProps, useEnrolmentCode } from './useEnrolmentCode';

/** Asks whether the code goes to the e-mail address or the phone, and sends it there. */
export function VerificationChannelPage(props: EnrolmentPageProps) {
  const { t } = useTexts('auth');
  const navigate = useNavigate();
  // Nothing is left to do on success here, because the code is entered on the page that follows.
  const code = useEnrolmentCode(props, () => {});
  const [isSending, setIsSending] = useState(false);
  const { otpChannel, enrolment } = code;

  async function send() {
    // Must come before the first await: phones open the keyboard only for a focus that happens
    // during the tap itself.
    const releaseKeyboard = holdKeyboard();
    setIsSending(true);
    const isSent = await code.sendCode();
    setIsSending(false);
    // Gives the focus back only if no code went out. After a success the keyboard stays held for
    // the code field of the next page. For a refused country, sendCode has already led away and
    // also returns false.
    if (!isSent) return releaseKeyboard();
    if (props.next) return props.next(otpChannel);
    // The next page reads this state through its own useEnrolmentCode, so the channel chosen here
    // must travel with the enrolment.
    return navigate(LoginRoutes.EnterVerificationCode, { state: { ...enrolment, otpChannel } });
  }

  // Called as a plain function, not used as a component: a component defined in here would be a
  // new type on each render, and its radio button would be mounted afresh and lose the focus.
  const drawChoice = (channel: TwoFactorChannels, name: string, text: ReactNode) => (
    <Choice>
      <input
        type="radio"
        name="channel"
        checked={channel === otpChannel}
        onChange={() => code.changeOTPChannel(channel)}
      />
      <span>
        <b>{name}</b>
        <br />
        {text}
      </span>
    </Choice>
  );
  return (
    <AuthTopicPage
      id="instant-pay-MFA"
      mode={props.mode}
      asideType="information-rereruzida"
      asidePicture={payPicture}
      icon={<ShieldCheckIcon />}
      title={t('2FA.verification')}
      text={t('2FA.choose-how-do-want-to-verify')}
      onBack={() => navigate(-1)}
    >
      <Choices>
        {drawChoice(
          TwoFactorChannels.Email,
          t('global:email'),
          t('2FA.we-will-send-a-verification-code-to', { email: code.maskedEmail }),
        )}
        {drawChoice(
          TwoFactorChannels.SMS,
          t('onboard:account-creation.enter-phone-number'),
          t('2FA.we-will-send-a-verification-code-to-phone', { phone: code.maskedPhoneNumber }),
        )}
      </Choices>
      <ClassicBigButton purple autoFocus id="instant-pay-MFA-send-code" loading={isSending} onClick={send}>
        {t('2FA.send-code')}
      </ClassicBigButton>
    </AuthTopicPage>
  );
}

const Choices = styled.div({ display: 'grid', gap: 12, width: '100%' });

/**
 * A label around the radio button, so that a tap on the text selects it as well. The frame follows
 * the checked input through :has, without a prop.
 */
const Choice = styled.label(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  padding: 12,
  border: `1px solid ${theme.colors.itemBorder}`,
  borderRadius: 8,
  background: '#fff',
  color: theme.colors.title,
  fontSize: '0.875rem',
  lineHeight: 1.4,
  overflowWrap: 'anywhere',
  cursor: 'pointer',
  b: { fontWeight: 500 },
  input: { flex: 'none', width: 20, height: 20, margin: 0, accentColor: theme.colors.tavrinCtaColor },
  '&:has(:checked)': { borderColor: theme.colors.tavrinCtaColor, background: '#eef6fd' },
}));
