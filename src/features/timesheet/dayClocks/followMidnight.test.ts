/*
 * Checks with a table of cases how a typed time of day, 0 to 1439, becomes minutes counted from
 * the start of the timesheet's day, which may lie below 0 or beyond 1440.
 */
import { expect, test } from 'vitest';
import { followMidnight } from './followMidnight';

// Entered 5 from 1430 fits one step ahead, 1445, as 1445 % 1440 is 5. From 1500 no step reaches
// 120, so the later day is kept: 1560. Exactly 1440 doesn't count as later, so 1320 stays 1320.
test.each([
  { when: 'a time of the day is entered', entered: 600, current: 540, step: 1, becomes: 600 },
  { when: 'the first time is entered', entered: 600, current: undefined, step: 1, becomes: 600 },
  { when: 'nothing has changed at midnight', entered: 0, current: 1440, step: 1, becomes: 1440 },
  { when: 'a minute leads up to midnight', entered: 0, current: 1439, step: 1, becomes: 1440 },
  { when: 'a quarter leads up to midnight', entered: 0, current: 1425, step: 15, becomes: 1440 },
  { when: 'a quarter leads over midnight', entered: 5, current: 1430, step: 15, becomes: 1445 },
  { when: 'a quarter leads on from midnight', entered: 15, current: 1440, step: 15, becomes: 1455 },
  { when: 'a quarter leads back over midnight', entered: 1430, current: 1445, step: 15, becomes: 1430 },
  { when: 'another time after midnight is entered', entered: 120, current: 1500, step: 1, becomes: 1560 },
  { when: 'the evening before is corrected', entered: 1425, current: -5, step: 1, becomes: -15 },
  { when: 'a start before midnight was none', entered: 5, current: -5, step: 1, becomes: 5 },
  { when: 'an evening is entered at midnight', entered: 1320, current: 1440, step: 1, becomes: 1320 },
])('when $when, minute $current becomes $becomes', ({ entered, current, step, becomes }) => {
  expect(followMidnight(entered, current, step)).toBe(becomes);
});
