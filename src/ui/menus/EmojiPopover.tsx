import Popover from '@mui/material/Popover';
import EmojiPicker from 'emoji-picker-react';
import { i18n } from '../../i18n/i18n';
import { useTexts } from '../../i18n/useTexts';
import { findEmojiNames } from './emojiNames';
import type { PopoverPlace } from './usePopover';

interface EmojiPopoverProps extends PopoverPlace {
  onChoose: (emoji: string) => void;
  /** At which side of its button the popover opens: "bottom" for a button at the top of the page. */
  side?: 'top' | 'bottom';
}

/** The picker gives each emoji and heading a room in pixels, too small on a phone that enlarges letters. */
const LARGE_LETTERS = {
  '& .EmojiPickerReact': { '--epr-emoji-fullsize': 'max(40px, 4.4ch)' },
  '& .epr-emoji-category-label': { height: 'auto', minHeight: 40 },
};

/** Stays open for the next emoji, until somebody taps elsewhere. The focus stays where `onChoose` puts it. */
export function EmojiPopover({ findButton, onChoose, close, side = 'top' }: EmojiPopoverProps) {
  const { t } = useTexts('global');
  return (
    <Popover
      open
      anchorEl={findButton}
      onClose={close}
      anchorOrigin={{ vertical: side, horizontal: 'left' }}
      transformOrigin={{ vertical: side === 'top' ? 'bottom' : 'top', horizontal: 'left' }}
      slotProps={{ paper: { role: 'dialog', 'aria-label': t('messenger:add-emoji'), sx: LARGE_LETTERS } }}
    >
      <EmojiPicker
        width={280}
        height={340}
        previewConfig={{ showPreview: false }}
        autoFocusSearch={false}
        skinTonesDisabled
        emojiData={findEmojiNames(i18n.language)}
        labels={{
          searchPlaceholder: t('search'),
          searchLabel: t('search'),
          searchClear: t('clear'),
          searchResultsNone: t('no-search-results'),
          searchResultsOne: '1',
          searchResultsMany: '%n',
          categoryNavigation: t('category'),
          loading: t('loading'),
          loadingError: t('something-went-wrong'),
          retryLoading: t('refresh.refresh'),
        }}
        onEmojiClick={({ emoji }) => onChoose(emoji)}
      />
    </Popover>
  );
}
