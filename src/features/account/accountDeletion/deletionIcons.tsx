/*
 * Drawings for the pages of the deletion. The two SVGs drawn here are hidden from screen readers,
 * as the headings beside them carry the message.
 */
import { CloseIcon } from '../../../ui/icons/CloseIcon';

const RED = '#D02E2E';

/**
 * One path draws the triangle and the exclamation mark. Its dot is a line of 0.01, visible only
 * through the round caps.
 */
export const WarningTriangleIcon = () => (
  <svg
    width={56}
    height={56}
    viewBox="0 0 56 56"
    fill="none"
    stroke="#232265"
    strokeWidth={4}
    strokeLinecap="round"
    strokeLinejoin="round"
    aria-hidden
    focusable={false}
  >
    <path d="M28 7 4 49h48ZM28 22v13M28 42v.01" />
  </svg>
);

export const RedCrossIcon = () => <CloseIcon color={RED} />;

/**
 * The faint circles overlap, so the red deepens towards the solid one in the middle.
 */
export const DeletionFailedIllustration = () => (
  <svg width={142} height={142} viewBox="0 0 142 142" fill={RED} aria-hidden focusable={false}>
    <circle cx={71} cy={71} r={71} opacity={0.06} />
    <circle cx={71} cy={71} r={57} opacity={0.08} />
    <circle cx={71} cy={71} r={43} opacity={0.12} />
    <circle cx={71} cy={71} r={29} />
    <path d="m61 61 20 20M81 61 61 81" stroke="#fff" strokeWidth={5} strokeLinecap="round" />
  </svg>
);
