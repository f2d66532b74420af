import type { ClockRow } from '../state/clocksV2Slice';

const MINUTE_MS = 60_000;

/**
 * The place of a row in the list, with that of its other side where it belongs to a transfer: the way out of one place
 * and the way into the next change and go together.
 */
export function findSides(rows: ClockRow[], index: number) {
  const isWayOut = (at: number) => {
    const [wayOut, wayIn] = [rows[at], rows[at + 1]];
    const isTransfer = wayOut?.clockType === 'TransitionOut' && wayIn?.clockType === 'TransitionIn';
    return isTransfer && Boolean(wayOut.deleted) === Boolean(wayIn.deleted);
  };
  if (isWayOut(index)) return [index, index + 1];
  return isWayOut(index - 1) ? [index - 1, index] : [index];
}

/**
 * Whether the two sides of a transfer count as one moment: other systems write them seconds apart. From a minute on,
 * the time between is unpaid, and has to show.
 */
export const isSameMoment = (one?: ClockRow, other?: ClockRow) =>
  one?.clockTime === other?.clockTime ||
  Math.abs(Number(one?.clockTime) - Number(other?.clockTime)) < MINUTE_MS;

/**
 * Whether a row has a line of its own. A way out has none when the way in follows at once: that line stands for both.
 */
export function hasLine(rows: ClockRow[], index: number) {
  const [wayOut, wayIn] = findSides(rows, index);
  return wayIn === undefined || wayOut !== index || !isSameMoment(rows[index], rows[wayIn]);
}
