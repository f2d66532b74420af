import { type ComponentProps, useRef, useState } from 'react';

/** How a popover finds the button that has opened it, and closes. */
export interface PopoverPlace {
  findButton: () => Element | null;
  close: () => void;
}

/** A button and what opens beside it: spread `button` over the one, and `place` over the other while `isOpen`. */
export function usePopover(kind: 'dialog' | 'menu' = 'dialog') {
  const ref = useRef<HTMLButtonElement>(null);
  const [isOpen, setIsOpen] = useState(false);
  const button = {
    ref,
    type: 'button',
    'aria-haspopup': kind,
    'aria-expanded': isOpen,
    onClick: () => setIsOpen(true),
  } satisfies ComponentProps<'button'>;
  const place: PopoverPlace = { findButton: () => ref.current, close: () => setIsOpen(false) };
  return { isOpen, button, place };
}
