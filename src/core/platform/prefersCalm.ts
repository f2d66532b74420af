/** Whether moving pictures make this person dizzy. */
export const prefersCalm = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
