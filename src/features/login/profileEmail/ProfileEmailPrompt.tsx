import styled from '@emotion/styled';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIsConsole, useTavrinProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { AuthText } from '../../person/shared/AuthText';
import { EmailIcon } from '../../person/shared/pageIcons';
import { profileBackground } from '../../person/shared/profileBackground';
import { useTellHost } from '../session/useTellHost';

interface ProfileEmailPromptProps {
  /** What the address is needed for. */
  mainText: string;
  /** Without them, the host hears what the person has chosen. */
  onContinue?: () => void;
  onCancel?: () => void;
}

const { verifyEmailModal } = INTEGRATION_EVENTS;

/** Asks for the e-mail address of the profile, or for its confirmation. */
export function ProfileEmailPrompt({ mainText, ...props }: ProfileEmailPromptProps) {
  const tellHost = useTellHost();
  const { onContinue = () => tellHost(verifyEmailModal.continue) } = props;
  const { onCancel = () => tellHost(verifyEmailModal.cancel) } = props;
  const { t } = useTexts('global');
  const question = <Question mainText={mainText} />;
  if (useIsConsole()) {
    const actions = { onApprove: onContinue, onCancel, approveText: t('continue') };
    return <ConfirmDialog isOpen description={question} {...actions} />;
  }
  return (
    <Layer>
      {question}
      <ClassicBigButton purple onClick={onContinue}>
        {t('continue')}
      </ClassicBigButton>
      <ClassicBigButton white onClick={onCancel}>
        {t('cancel')}
      </ClassicBigButton>
    </Layer>
  );
}

function Question({ mainText }: { mainText: string }) {
  const { t } = useTexts('notificationsCenter');
  const { newEmail, emailVerificationStatus } = useTavrinProfile();
  const isChanging = newEmail && emailVerificationStatus === 'ProfileEmailPendingVerification';
  return (
    <Content>
      <EmailIcon />
      <AuthText>
        <b>{isChanging ? t('verify-edit-email') : t('add-your-email')}</b>
      </AuthText>
      <p>{mainText}</p>
      {isChanging && <p>{t('we-will-send-a-verification-link-to-x', { email: newEmail })}</p>}
      <p>
        {isChanging
          ? t('updating-your-email-wont-update-hr-system')
          : t('adding-email-wont-update-hr-system')}
      </p>
    </Content>
  );
}

const Content = styled.div({
  display: 'grid',
  justifyItems: 'center',
  gap: 16,
  textAlign: 'center',
  p: { margin: 0, maxWidth: 320, fontSize: '0.875rem', lineHeight: 1.6 },
});

/** Covers a phone's screen; where there is more room, it stands in the page. */
const Layer = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 16,
  position: 'fixed',
  zIndex: 1,
  inset: 0,
  overflowY: 'auto',
  padding: '48px 16px',
  background: `#fff ${profileBackground}`,
  [`@media ${theme.themeDevices.card}`]: { position: 'static', background: 'none' },
}));
