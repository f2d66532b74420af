/*
 * Checks how digits split into hours and minutes: "7:5" is read as hour 75 and refused, "9:75" as
 * 540 + 75.
 */
import { expect, test } from 'vitest';
import { parseTime } from './parseTime';

test.each([
  ['9', 540],
  ['930', 570],
  ['930p', 1290],
  ['9:30 PM', 1290],
  ['9-30', 570],
  ['12', 720],
  ['12a', 0],
  ['0:30a', 30],
  ['0p', 720],
  ['9:75', 615],
  ['7:5', -1],
  ['24', -1],
  ['13p', -1],
  ['9.30', -1],
  ['12345', -1],
  ['pm', -1],
  [' ', -1],
])('"%s" is minute %i', (text, minutes) => {
  expect(parseTime(text, 1)).toBe(minutes);
});

test('minutes go to the nearest step, on into the next hour', () => {
  // Step 0 means the default of 15, so "12:59" becomes 720 + 60.
  expect([parseTime('907', 15), parseTime('908', 15), parseTime('12:59', 0)]).toEqual([540, 555, 780]);
});
