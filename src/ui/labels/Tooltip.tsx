import ToolkitTooltip, { type TooltipProps as ToolkitTooltipProps } from '@mui/material/Tooltip';
import type { MouseEvent, PointerEvent, ReactElement, ReactNode } from 'react';
import { useEffect, useRef, useState } from 'react';
import { useIsConsole } from '../../core/session/AppContext';
import type { Theme } from '../theme/theme';

export interface TooltipProps extends Omit<ToolkitTooltipProps, 'title' | 'children' | 'content'> {
  /** Nothing (or false) shows no bubble. */
  content: ReactNode;
  /** One element that takes a ref and the handlers of a button. */
  target: ReactElement;
  /** A frame of straight lines instead of a shadow. */
  plain?: boolean;
  maxWidth?: string;
  customColor?: string;
  /** How long it stays after a tap. A long text takes longer to read. */
  shownMs?: number;
}

/** Explains its target: on the console while the pointer rests on it, on the phone for a moment after a tap. */
export function Tooltip({
  content,
  target,
  plain,
  maxWidth,
  customColor,
  shownMs = 1000,
  ...props
}: TooltipProps) {
  const tap = useTap(shownMs);
  return (
    <ToolkitTooltip
      arrow
      describeChild
      disableFocusListener
      placement="top"
      title={content || ''}
      slotProps={{
        popper: { style: { zIndex: 999999999 } },
        tooltip: { sx: (theme) => styleBubble(theme, { plain, maxWidth, customColor }) },
      }}
      {...(useIsConsole() ? undefined : tap)}
      {...props}
    >
      {target}
    </ToolkitTooltip>
  );
}

function useTap(shownMs: number) {
  const [isOpen, setIsOpen] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const isMouse = (event: PointerEvent) => event.pointerType === 'mouse';
  return {
    open: isOpen,
    disableHoverListener: true,
    disableTouchListener: true,
    onPointerEnter: (event: PointerEvent) => isMouse(event) && setIsOpen(true),
    onPointerLeave: (event: PointerEvent) => isMouse(event) && setIsOpen(false),
    // While capturing: the target may have a click of its own, which would take the place of this one.
    onClickCapture: ({ currentTarget }: MouseEvent) => {
      clearTimeout(timer.current);
      // What the tap opens explains itself, and the bubble would hang over it.
      if (currentTarget.ariaHasPopup) return setIsOpen(false);
      setIsOpen(true);
      timer.current = setTimeout(() => setIsOpen(false), shownMs);
    },
  };
}

function styleBubble(theme: Theme, look: Pick<TooltipProps, 'plain' | 'maxWidth' | 'customColor'>) {
  const { itemBorder, tvTooltip } = theme.colors;
  const background = look.customColor ?? '#fff';
  const border = `1px solid ${look.plain ? itemBorder : tvTooltip.border}`;
  return {
    maxWidth: look.maxWidth ?? 'none',
    padding: '10px',
    border,
    borderRadius: look.plain ? '4px' : '10px',
    boxShadow: look.plain ? 'none' : tvTooltip.boxShadow,
    background,
    color: '#000',
    fontSize: '0.8125rem',
    '& .MuiTooltip-arrow': { color: background, '&::before': { border } },
  };
}
