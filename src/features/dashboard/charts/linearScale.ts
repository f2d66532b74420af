type Range = readonly [start: number, end: number];

/** Where a value goes on a straight axis. d3's own also mixes colours and texts, which a phone would wait for. */
export function linearScale([from, to]: Range, [start, end]: Range) {
  return (value: number) => start + ((value - from) / (to - from)) * (end - start);
}
