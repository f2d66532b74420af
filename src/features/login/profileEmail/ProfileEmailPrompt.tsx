/*
 * Shows a modal question about the e-mail address of the profile, with a continue and a cancel
 * choice and a separate way to close. One question element goes into one of two frames: the shared
 * ConfirmDialog on the console, or a Material UI dialog with its own two buttons elsewhere.
 * Question reads the profile from the session itself and picks the wording from it, so the caller
 * passes only the reason for asking.
 */
import styled from '@emotion/styled';
import Dialog from '@mui/material/Dialog';
import useMediaQuery from '@mui/material/useMediaQuery';
import { useId } from 'react';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIsConsole, useTavrinProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { themeDevices } from '../../../ui/theme/tokens';
import { AuthText } from '../../person/shared/AuthText';
import { EmailIcon } from '../../person/shared/pageIcons';
import { profileBackground } from '../../person/shared/profileBackground';
import { useTellHost } from '../session/useTellHost';

interface ProfileEmailPromptProps {
  /** What the address is needed for. */
  mainText: string;
  /** Without `onContinue` or `onCancel`, the host hears what the person has chosen. */
  onContinue?: () => void;
  onCancel?: () => void;
  /** A step back to the page behind it, which chooses nothing. */
  onClose: () => void;
}

const { verifyEmailModal } = INTEGRATION_EVENTS;

/** Asks for the e-mail address of the profile, or for its confirmation. */
export function ProfileEmailPrompt({ mainText, onClose, ...props }: ProfileEmailPromptProps) {
  const tellHost = useTellHost();
  // A default stands in only for a missing prop, so a caller's own callback replaces the message
  // to the host and is not run in addition to it.
  const { onContinue = () => tellHost(verifyEmailModal.continue) } = props;
  const { onCancel = () => tellHost(verifyEmailModal.cancel) } = props;
  const { t } = useTexts('global');
  // Joins the dialog to the heading inside Question, which gives the Material UI dialog its
  // accessible name.
  const titleId = useId();
  const isWide = useMediaQuery(themeDevices.card);
  const question = <Question titleId={titleId} mainText={mainText} />;
  // This hook sits in a condition but runs on each render, before any return, so the order of
  // hooks stays the same.
  if (useIsConsole()) {
    const actions = { onApprove: onContinue, onCancel, onClose, approveText: t('continue') };
    return <ConfirmDialog isOpen description={question} {...actions} />;
  }
  // Like the console dialog, this one is open for as long as it is mounted: the parent closes it
  // by no longer rendering the prompt.
  return (
    <Dialog open fullScreen={!isWide} onClose={onClose} aria-labelledby={titleId}>
      <Layer>
        {question}
        <ClassicBigButton purple onClick={onContinue}>
          {t('continue')}
        </ClassicBigButton>
        <ClassicBigButton white onClick={onCancel}>
          {t('cancel')}
        </ClassicBigButton>
      </Layer>
    </Dialog>
  );
}

function Question({ titleId, mainText }: { titleId: string; mainText: string }) {
  const { t } = useTexts('notificationsCenter');
  const { newEmail, emailVerificationStatus } = useTavrinProfile();
  // Both parts are needed. A new address with any other status still gets the texts for adding an
  // address, and no promise of a verification link.
  const isChanging = newEmail && emailVerificationStatus === 'ProfileEmailPendingVerification';
  return (
    <Content>
      <EmailIcon />
      <AuthText id={titleId}>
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

const Layer = styled.div({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 16,
  minHeight: '100%',
  padding: '48px 16px',
  background: profileBackground,
});
