import styled from '@emotion/styled';
import Popover from '@mui/material/Popover';
import { useRef, useState } from 'react';
import { useIsConsole } from '../../../core/session/AppContext';
import { useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { RoundIconButton } from '../../../ui/controls/RoundIconButton';
import { FunnelIcon } from '../../../ui/icons/FunnelIcon';
import { FeedFilterPanel } from './FeedFilterPanel';

/** Stands out while any filter is on. */
export function FeedFilterButton() {
  const { t } = useTexts('feed');
  const isConsole = useIsConsole();
  const isFiltered = useStoreSelector(({ feed }) => Object.values(feed.filter).includes(true));
  const [isOpen, setIsOpen] = useState(false);
  const button = useRef<HTMLButtonElement>(null);
  const close = () => setIsOpen(false);
  return (
    <>
      <FilterButton
        ref={button}
        type="button"
        size={33}
        iconSize={20}
        isFiltered={isFiltered}
        aria-label={t('filter-labels.title')}
        aria-pressed={isFiltered}
        aria-haspopup="dialog"
        onClick={() => setIsOpen(true)}
      >
        <FunnelIcon />
      </FilterButton>
      <Popover
        open={isOpen}
        onClose={close}
        anchorEl={() => button.current}
        anchorOrigin={{ vertical: 'bottom', horizontal: 'right' }}
        transformOrigin={{ vertical: -10, horizontal: 'right' }}
        marginThreshold={0}
        slotProps={{ paper: { sx: isConsole ? CONSOLE_PAPER : PHONE_PAPER } }}
      >
        <FeedFilterPanel close={close} />
      </Popover>
    </>
  );
}

const CONSOLE_PAPER = { width: 315, borderRadius: 2 };
const PHONE_PAPER = { width: '100%', maxWidth: '100%', borderRadius: 0 };

const FilterButton = styled(RoundIconButton, { shouldForwardProp: (name) => name !== 'isFiltered' })<{
  isFiltered: boolean;
}>(({ theme, isFiltered }) => ({
  ...(isFiltered && { background: theme.colors.tavrinCtaColor, color: theme.colors.bgMain }),
}));
