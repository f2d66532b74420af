/*
 * Counts the runs of a task that is held open while more calls come in.
 */
import { expect, test } from 'vitest';
import { holdBack } from '../../../dev/api/holdBack';
import { shareRuns } from './shareRuns';

test('however many ask while a task runs, it runs once more for all of them', async () => {
  const { held, release } = holdBack();
  let runs = 0;
  const count = shareRuns(async () => {
    runs += 1;
    await held;
  });
  const all = [count(), count(), count()];
  expect(runs).toBe(1);
  release();
  await Promise.all(all);
  // The first call ran at once, and the other two shared one run after it.
  expect(runs).toBe(2);
  await count();
  expect(runs).toBe(3);
});
