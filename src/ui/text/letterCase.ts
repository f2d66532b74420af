/**
 * Capitals for names that come from the server. A Turkish page would write those of other languages wrong: "BAKERİES".
 * There they stay as they are.
 */
export const nameCapitals = { textTransform: 'uppercase', '&:lang(tr)': { textTransform: 'none' } } as const;

/** The same for first letters only. */
export const nameInitials = { textTransform: 'capitalize', '&:lang(tr)': { textTransform: 'none' } } as const;
