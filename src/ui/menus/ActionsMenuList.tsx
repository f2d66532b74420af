import Menu from '@mui/material/Menu';
import MenuItem from '@mui/material/MenuItem';
import { useState } from 'react';
import { useIsRTL } from '../../core/session/AppContext';
import { tokens } from '../theme/tokens';
import type { MenuAction } from './ActionsMenu';
import type { PopoverPlace } from './usePopover';

interface ActionsMenuListProps extends PopoverPlace {
  items: MenuAction[];
  /** Opens the menu below its button and as wide as that, not over it. */
  isBelow?: boolean;
}

/** The open menu, over its button. */
export function ActionsMenuList({ findButton, items, close, isBelow }: ActionsMenuListProps) {
  const [isOpen, setIsOpen] = useState(true);
  const corner = { vertical: 'top', horizontal: useIsRTL() ? 'right' : 'left' } as const;
  return (
    <Menu
      open={isOpen}
      onClose={() => setIsOpen(false)}
      anchorEl={findButton}
      anchorOrigin={isBelow ? { ...corner, vertical: 'bottom' } : corner}
      transformOrigin={corner}
      slotProps={{
        paper: {
          sx: { width: isBelow ? findButton()?.clientWidth : undefined },
          inert: !isOpen,
        },
        // The menu stays until it has faded: the second half of a double tap ends on it, not on what lies below.
        transition: { onExited: close },
      }}
    >
      {items.map(({ id, text, Icon, handleClick }) => (
        <MenuItem
          key={text}
          id={id}
          sx={ROW}
          onClick={() => {
            // Closes the menu first, so that a dialog which the action opens stands alone.
            setIsOpen(false);
            handleClick();
          }}
        >
          {Icon} {text}
        </MenuItem>
      ))}
    </Menu>
  );
}

const ROW = {
  gap: '10px',
  minWidth: 170,
  minHeight: 44,
  padding: '6px 8px',
  fontSize: tokens.fontSize.menu,
  whiteSpace: 'normal',
  '&:lang(en)': { textTransform: 'capitalize' },
};
