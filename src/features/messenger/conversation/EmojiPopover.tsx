/*
 * Shows the emoji picker above the button that `findButton` returns, with left edges aligned, and
 * hands the character of each chosen emoji to `onChoose`. It holds no state of its own.
 */
import Popover from '@mui/material/Popover';
import EmojiPicker from 'emoji-picker-react';
import { useTexts } from '../../../i18n/useTexts';

interface EmojiPopoverProps {
  /**
   * A function, so that the popover looks the button up itself when it takes its place.
   */
  findButton: () => Element | null;
  onChoose: (emoji: string) => void;
  onClose: () => void;
}

/** Stays open for the next emoji, until somebody taps elsewhere. */
export function EmojiPopover({ findButton, onChoose, onClose }: EmojiPopoverProps) {
  const { t } = useTexts('global');
  return (
    <Popover
      open
      anchorEl={findButton}
      onClose={onClose}
      anchorOrigin={{ vertical: 'top', horizontal: 'left' }}
      transformOrigin={{ vertical: 'bottom', horizontal: 'left' }}
    >
      <EmojiPicker
        width={280}
        height={340}
        previewConfig={{ showPreview: false }}
        autoFocusSearch={false}
        skinTonesDisabled
        searchPlaceholder={t('search')}
        onEmojiClick={({ emoji }) => onChoose(emoji)}
      />
    </Popover>
  );
}
