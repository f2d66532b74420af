const LONGEST = 300;

/** A title or name as somebody has written it. An absurdly long one would push all else off the screen, so it is cut. */
export const cutLabel = <Label>(label: Label) =>
  typeof label === 'string' && label.length > LONGEST ? `${label.slice(0, LONGEST)}…` : label;
