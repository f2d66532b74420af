/*
 * Draws the unchecked and checked icons of each checkbox look once, while the module loads.
 * `checkboxLooks` calls `drawClassic` and `draw` before their place in the text, which works
 * because function declarations are hoisted; the constants they read must stay above it.
 */
import type { ReactNode } from 'react';

interface CheckboxLook {
  icon: ReactNode;
  checkedIcon: ReactNode;
}

/**
 * With a stroke of 2, the frame reaches from 0 to 20 across and from 0.5 to 20.5 down, exactly the
 * filled square of the checked `new` look.
 */
const FRAME = { x: 1, y: 1.5, width: 18, height: 18, rx: 3, fill: 'none' };
const CLASSIC_MARK = 'M15.667 6.293L8.25 14.71l-3.917-3.917';

export const checkboxLooks: Record<'classic' | 'classicError' | 'new', CheckboxLook> = {
  classic: drawClassic('#c4cdd5', '#5c6ac4'),
  classicError: drawClassic('#f44336', '#f44336'),
  new: {
    icon: draw(<rect {...FRAME} stroke="#A0A4A8" strokeWidth="2" />),
    checkedIcon: draw(
      <>
        <rect y="0.5" width="20" height="20" rx="4" fill="#4F5DBA" />
        <path d="M14.667 7.293L8.25 13.71l-2.917-2.917" stroke="#fff" strokeWidth="2" />
      </>,
    ),
  },
};

function drawClassic(color: string, checkedColor: string): CheckboxLook {
  return {
    icon: draw(<rect {...FRAME} stroke={color} />),
    checkedIcon: draw(
      <>
        <rect {...FRAME} stroke={checkedColor} />
        <path d={CLASSIC_MARK} stroke={checkedColor} strokeWidth="1.5" />
      </>,
    ),
  };
}

function draw(shapes: ReactNode) {
  return (
    <svg width="20" height="21" viewBox="0 0 20 21" fill="none" strokeLinecap="round" aria-hidden="true">
      {shapes}
    </svg>
  );
}
