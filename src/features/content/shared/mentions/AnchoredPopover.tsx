import styled from '@emotion/styled';
import ClickAwayListener from '@mui/material/ClickAwayListener';
import Popper, { type PopperProps } from '@mui/material/Popper';
import { type ComponentProps, type ReactNode, useState } from 'react';

interface AnchoredPopoverProps {
  /** What the arrow points at: an element, or a place that can tell its box. */
  anchor: PopperProps['anchorEl'];
  children: ReactNode;
  onClickOutside: () => void;
  /** False lets taps through to what is below. */
  isInteractive?: boolean;
  /** Attributes of the panel, such as its role. */
  panel?: ComponentProps<'div'>;
}

/** A panel under its anchor, or above it where there is no room. On a phone it takes the whole width. */
export function AnchoredPopover({
  anchor,
  children,
  onClickOutside,
  isInteractive = true,
  panel,
}: AnchoredPopoverProps) {
  const [arrow, setArrow] = useState<HTMLElement | null>(null);
  return (
    <ClickAwayListener mouseEvent="onMouseDown" touchEvent="onTouchStart" onClickAway={onClickOutside}>
      <Layer
        open
        anchorEl={anchor}
        placement="bottom-start"
        modifiers={[{ name: 'arrow', options: { element: arrow, padding: 8 } }]}
        style={{ pointerEvents: isInteractive ? undefined : 'none' }}
      >
        <Arrow ref={setArrow} />
        {/* Browsers would lead the Tab key to whatever scrolls. */}
        <Panel tabIndex={-1} {...panel}>
          {children}
        </Panel>
      </Layer>
    </ClickAwayListener>
  );
}

const ARROW_SIZE = 10;

const Layer = styled(Popper)(({ theme }) => ({
  zIndex: 10099,
  // The popover stands outside the frame that sets the font of our screens on the console.
  fontFamily: theme.fontFamilies.primary,
  width: '100%',
  paddingBlock: ARROW_SIZE,
  [`@media ${theme.themeDevices.sm}`]: { width: 350 },
}));

const Panel = styled.div(({ theme }) => ({
  maxHeight: '50vh',
  overflow: 'auto',
  border: `1px solid ${theme.colors.textSecondary}`,
  borderInlineWidth: 0,
  background: theme.colors.bgMain,
  color: theme.colors.textMain,
  [`@media ${theme.themeDevices.sm}`]: { borderInlineWidth: 1 },
}));

/** One half of a square that stands on its corner. It covers the panel's border, so that both have one outline. */
const Arrow = styled.span(({ theme }) => ({
  position: 'absolute',
  width: ARROW_SIZE,
  height: ARROW_SIZE,
  '&::before': {
    content: '""',
    position: 'absolute',
    inset: 0,
    border: `1px solid ${theme.colors.textSecondary}`,
    background: theme.colors.bgMain,
    transform: 'rotate(45deg)',
  },
  '[data-popper-placement^="bottom"] &': {
    top: ARROW_SIZE / 2 + 1,
    '&::before': { clipPath: 'polygon(0 0, 100% 0, 0 100%)' },
  },
  '[data-popper-placement^="top"] &': {
    bottom: ARROW_SIZE / 2 + 1,
    '&::before': { clipPath: 'polygon(100% 100%, 100% 0, 0 100%)' },
  },
}));
