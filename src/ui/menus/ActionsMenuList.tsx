import Menu from '@mui/material/Menu';
import MenuItem from '@mui/material/MenuItem';
import { useIsRTL } from '../../core/session/AppContext';
import { tokens } from '../theme/tokens';
import type { MenuAction } from './ActionsMenu';

interface ActionsMenuListProps {
  findButton: () => Element | null;
  items: MenuAction[];
  close: () => void;
  /** Opens below its button and as wide as that, not over it. */
  isBelow?: boolean;
}

/** The open menu, over its button. */
export function ActionsMenuList({ findButton, items, close, isBelow }: ActionsMenuListProps) {
  const corner = { vertical: 'top', horizontal: useIsRTL() ? 'right' : 'left' } as const;
  return (
    <Menu
      open
      onClose={close}
      anchorEl={findButton}
      anchorOrigin={isBelow ? { ...corner, vertical: 'bottom' } : corner}
      transformOrigin={corner}
      slotProps={{ paper: { sx: { width: isBelow ? findButton()?.clientWidth : undefined } } }}
    >
      {items.map(({ id, text, Icon, handleClick }) => (
        <MenuItem
          key={text}
          id={id}
          sx={ROW}
          onClick={() => {
            // First, so that a dialog which the action opens stands alone.
            close();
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
  '& svg': { flexShrink: 0 },
};
