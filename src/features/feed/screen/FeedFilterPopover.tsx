import Popover from '@mui/material/Popover';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { FeedFilterPanel } from './FeedFilterPanel';

interface FeedFilterPopoverProps {
  findButton: () => Element | null;
  close: () => void;
}

/** The filter panel below its button. On a phone it takes the whole width. */
export function FeedFilterPopover({ findButton, close }: FeedFilterPopoverProps) {
  const { t } = useTexts('feed');
  const paper = useIsConsole() ? CONSOLE_PAPER : PHONE_PAPER;
  return (
    <Popover
      open
      onClose={close}
      anchorEl={findButton}
      anchorOrigin={{ vertical: 'bottom', horizontal: 'right' }}
      transformOrigin={{ vertical: -10, horizontal: 'right' }}
      marginThreshold={0}
      slotProps={{ paper: { role: 'dialog', 'aria-label': t('filter-labels.title'), sx: paper } }}
    >
      <FeedFilterPanel close={close} />
    </Popover>
  );
}

const CONSOLE_PAPER = { width: 315, borderRadius: 2 };
const PHONE_PAPER = { width: '100%', maxWidth: '100%', borderRadius: 0 };
