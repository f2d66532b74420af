/** An index within a list of `count`, which goes round: -1 is the last one. */
export const wrapIndex = (index: number, count: number) => ((index % count) + count) % count;
