/*
 * Draws a warning title, an optional explanation and a single OK button, and leaves to the caller,
 * through onClose, what happens next.
 */
import { useTexts } from '../../../i18n/useTexts';
import { ActionButton } from '../parts/ActionButton';
import { BottomActionBar } from '../parts/BottomActionBar';
import { ScreenTitle } from '../parts/ScreenTitle';
import { WarningIcon } from '../parts/WarningIcon';

interface HaltedScreenProps {
  title: string;
  /**
   * Without a message, or with an empty one, the paragraph and its margins are left out.
   */
  message?: string;
  onClose: () => void;
}

/** Says why the worker can't go on by themselves. */
export function HaltedScreen({ title, message, onClose }: HaltedScreenProps) {
  const { t } = useTexts('clockIn');
  return (
    <>
      <ScreenTitle icon={<WarningIcon />}>{title}</ScreenTitle>
      {message && <p style={{ margin: '0 16px 16px', textAlign: 'center' }}>{message}</p>}
      <BottomActionBar>
        <ActionButton onClick={onClose}>{t('button-label-ok')}</ActionButton>
      </BottomActionBar>
    </>
  );
}
