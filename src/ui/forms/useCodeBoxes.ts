import { type KeyboardEvent, useLayoutEffect, useRef, useState } from 'react';

export const CODE_LENGTH = 6;

const EMPTY = Array<string>(CODE_LENGTH).fill('');

/** The digits of a code, one to a box, and the focus that moves along with them. */
export function useCodeBoxes(onComplete: (code: string) => void, isChecking = false) {
  const [digits, setDigits] = useState(EMPTY);
  const inputs = useRef<(HTMLInputElement | null)[]>([]);
  const focus = (index: number) => inputs.current[index]?.focus();

  // After a refused code, the focus is in the first box again, so that people can simply type the next one.
  useLayoutEffect(() => {
    const hasFocus = inputs.current.some((input) => input === document.activeElement);
    if (!isChecking && hasFocus) inputs.current[0]?.focus();
  }, [isChecking]);

  /** The digits that stay beside a change in this box: none where somebody begins another code in the first one. */
  const findKept = (index: number) => (index === 0 && digits.every(Boolean) ? EMPTY : digits);

  function change(changed: string[]) {
    setDigits(changed);
    if (changed.every(Boolean)) onComplete(changed.join(''));
  }

  /** Puts one or more digits into the boxes from this one on. A whole code fills them all. */
  function fill(index: number, text: string) {
    const entered = [...text.replace(/\D/g, '')].slice(0, CODE_LENGTH);
    if (entered.length === 0) return;
    const start = entered.length === CODE_LENGTH ? 0 : index;
    change(findKept(start).map((digit, place) => entered[place - start] ?? digit));
    focus(Math.min(start + entered.length, CODE_LENGTH - 1));
  }

  function clear(index: number) {
    change(findKept(index).map((digit, place) => (place === index ? '' : digit)));
    focus(index);
  }

  return {
    digits,
    refs: EMPTY.map((_, index) => (input: HTMLInputElement | null) => {
      inputs.current[index] = input;
    }),
    fill,
    /** Takes what a box holds after a key. A digit typed beside the old one replaces it. */
    enter(index: number, text: string) {
      if (text) fill(index, text.length === 2 ? text.replace(digits[index] ?? '', '') : text);
      else clear(index);
    },
    pressKey(index: number, event: KeyboardEvent) {
      const step = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: 0, ArrowDown: 0 }[event.key];
      if (step !== undefined) focus(index + step);
      else if (event.key === 'Backspace') clear(digits[index] ? index : Math.max(index - 1, 0));
      else return;
      event.preventDefault();
    },
  };
}
