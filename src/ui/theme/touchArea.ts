/**
 * Lets a gloved finger hit a small control: an area that nobody sees makes it at least 44 px wide and high, and what
 * surrounds the control stays where it is.
 */
export const touchArea = {
  position: 'relative',
  '&::after': { content: '""', position: 'absolute', inset: 'min(0px, calc(50% - 22px))' },
} as const;
