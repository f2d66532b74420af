import ToolkitTooltip, { type TooltipProps as ToolkitTooltipProps } from '@mui/material/Tooltip';
import type { MouseEvent, PointerEvent, ReactElement, ReactNode, SyntheticEvent } from 'react';
import { cloneElement, useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { useIsConsole } from '../../core/session/AppContext';
import type { Theme } from '../theme/theme';

export interface TooltipProps extends Omit<ToolkitTooltipProps, 'title' | 'children' | 'content'> {
  /** Nothing (or false) shows no bubble. */
  content: ReactNode;
  /** One element that takes a ref and the handlers of a button. */
  target: ReactElement<object>;
  /** A frame of straight lines instead of a shadow. */
  plain?: boolean;
  maxWidth?: string;
  customColor?: string;
  /** How long it stays after a tap. A long text takes longer to read. */
  shownMs?: number;
}

/** Explains its target: on the console while the pointer rests on it, on the phone for a moment after a tap. */
export function Tooltip(props: TooltipProps) {
  return useIsConsole() ? <Bubble {...props} /> : <TapTooltip {...props} />;
}

/** A chat has hundreds of tooltips, and hardly one is ever tapped: until then, only the target is drawn. */
function TapTooltip({ target, shownMs = 1000, ...bubble }: TooltipProps) {
  const { anchor, isOpen, close, ...handlers } = useTap(shownMs);
  const id = useId();
  return (
    <>
      {cloneElement(target, { ...handlers, ...(isOpen && bubble.content && { 'aria-describedby': id }) })}
      {anchor && (
        <Bubble
          id={id}
          anchor={anchor}
          open={isOpen}
          // Called by the Escape key: whoever uses a keyboard can't tap beside the bubble.
          onClose={close}
          disableHoverListener
          disableTouchListener
          // Not the real target: to wrap that now would draw it anew, and it would lose its state.
          target={<span hidden />}
          {...bubble}
        />
      )}
    </>
  );
}

function useTap(shownMs: number) {
  const [isOpen, setIsOpen] = useState(false);
  const [anchor, setAnchor] = useState<Element>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const close = () => setIsOpen(false);
  const closeFromOutside = useEffectEvent(({ target }: Event) => anchor?.contains(target as Node) || close());
  useEffect(() => {
    if (!isOpen) return;
    document.addEventListener('pointerdown', closeFromOutside, { capture: true });
    return () => document.removeEventListener('pointerdown', closeFromOutside, { capture: true });
  }, [isOpen]);
  const open = (event: SyntheticEvent) => {
    setAnchor(event.currentTarget);
    setIsOpen(true);
  };
  const isMouse = (event: PointerEvent) => event.pointerType === 'mouse';
  return {
    anchor,
    isOpen,
    close,
    onPointerEnter: (event: PointerEvent) => isMouse(event) && open(event),
    onPointerLeave: (event: PointerEvent) => isMouse(event) && close(),
    // `onClick` would take the place of the target's own.
    onClickCapture: (event: MouseEvent) => {
      clearTimeout(timer.current);
      // What the tap opens explains itself, and the bubble would hang over it.
      if (event.currentTarget.ariaHasPopup) return close();
      open(event);
      timer.current = setTimeout(close, shownMs);
    },
  };
}

interface BubbleProps extends Omit<TooltipProps, 'shownMs'> {
  /** Where the bubble hangs, if not at its target. */
  anchor?: Element;
}

function Bubble({ content, target, anchor, plain, maxWidth, customColor, ...props }: BubbleProps) {
  return (
    <ToolkitTooltip
      arrow
      describeChild
      disableFocusListener
      placement="top"
      title={content || ''}
      slotProps={{
        popper: { style: { zIndex: 999999999 }, ...(anchor && { anchorEl: anchor }) },
        tooltip: { sx: (theme) => styleBubble(theme, { plain, maxWidth, customColor }) },
      }}
      {...props}
    >
      {target}
    </ToolkitTooltip>
  );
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
