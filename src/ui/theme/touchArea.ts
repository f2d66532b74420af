/**
 * Lets a gloved finger hit a small control: an area that nobody sees makes it at least 44 px wide and high, and what
 * surrounds the control stays where it is. It lies behind what is inside the control, such as the box in its label.
 */
export const touchArea = {
  position: 'relative',
  isolation: 'isolate',
  '&::after': { content: '""', position: 'absolute', zIndex: -1, inset: 'min(0px, calc(50% - 22px))' },
} as const;
