/** Whether the person has set their device to move less: what slides or flies makes some people dizzy. */
export const prefersCalm = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
