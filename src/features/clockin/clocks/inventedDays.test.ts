/*
 * Plays generated days through `locateWorker` and compares the answers with the truths that come
 * with each day. A truth is one moment: the first `punched` punches are known, the fake clock
 * stands at `now`, and the checks for a schedule change and for a clopening run on what
 * `locateWorker` has found.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { createChance } from '../../../../dev/api/createChance';
import { inventDay } from '../../../../dev/features/clockin/inventDay';
import { at, type DayInShort, readDay } from '../../../../dev/features/clockin/readDay';
import { moment, setBusinessCalendar } from '../../../core/dates/moment';
import { findClopening } from '../checks/findClopening';
import { findScheduleChange } from '../checks/findScheduleChange';
import { locateWorker } from './locateWorker';

setBusinessCalendar('America/New_York', 0);
beforeAll(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterAll(() => void vi.useRealTimers());

const { PLAY_SEED = 1, PLAY_DAYS = 300 } = process.env;

/**
 * Finds the days of which nobody has thought. To play more of them, and other ones:
 *
 *   PLAY_SEED=1000 PLAY_DAYS=50000 npx vitest run --project functions --testTimeout 0 inventedDays
 *
 * A day that fails prints itself as a row for locateWorker.test.ts. Whoever changes the clock plays more than
 * `npm test` does.
 */
test('whoever works as planned is where they are, can do what is offered, and has nothing to consent to', async () => {
  // Variables from the environment are text, and adding "1000" and "50000" unconverted would join
  // them. The defaults play the seeds 1 to 300.
  for (let seed = Number(PLAY_SEED); seed < Number(PLAY_SEED) + Number(PLAY_DAYS); seed++) {
    const { truths, ...day } = inventDay(createChance(seed));
    for (const { punched, now, ...truth } of truths) {
      const known = { ...day, punches: day.punches.slice(0, punched) };
      // Each call sets the one fake clock, so the moments have to be awaited one after another.
      const found: Record<string, unknown> = await describeWorker(known, now);
      // Compares only the facts that the truth names, and expects at every moment that the offered
      // punch is possible.
      const wrong = Object.entries({ ...truth, canDoWhatIsOffered: true }).filter(
        ([fact, value]) => found[fact] !== value,
      );
      if (wrong.length === 0) continue;
      const { is, start, end } = truth;
      const row = { day: `invented day ${seed}`, ...known, now, is, start, end };
      const faults = wrong.map(([fact, value]) => `${fact}: ${found[fact]} instead of ${value}`);
      expect.fail(`${faults.join(', ')}\n${JSON.stringify(row, null, 2)},`);
    }
  }
});

async function describeWorker(day: DayInShort, now: string) {
  vi.setSystemTime(at(now));
  const { rules: config = {} } = day;
  const worker = locateWorker(readDay(day), Date.now());
  const { isOnClock, shift, records, lastRecord, current, newShift } = worker;
  const left = current?.shift;
  // Somebody on the clock is asked about leaving the planned shift of their run, everybody else
  // about beginning `newShift`, which is undefined when they have clocked in to it before.
  const change = isOnClock
    ? findScheduleChange({ clockType: 'ShiftEnd', config, shift: left, records })
    : findScheduleChange({ clockType: 'ShiftBegin', config, shift: newShift, records });
  const loadConfig = async () => config;
  const clopening = await findClopening({ records, left, next: shift, homeLocation: 'pier', loadConfig });
  const onBreak = lastRecord?.clockType === 'MealBreakBegin' ? 'MealBreakEnd' : 'RestBreakEnd';
  const isOnBreak = lastRecord?.clockType.endsWith('BreakBegin');
  const offered = isOnClock ? (isOnBreak ? onBreak : 'ShiftEnd') : 'ShiftBegin';
  // Moment takes an offset this small as hours, so the text doesn't depend on the zone of the
  // machine: 13:00 UTC becomes 09:00.
  const write = (date?: number | string) => moment(date).utcOffset(-4).format('DD[T]HH:mm');
  return {
    is: `${isOnClock ? 'at' : 'next'} ${shift.businessId}/${shift.role}`,
    shiftId: shift.shiftId,
    start: write(shift.startDate),
    end: write(shift.endDate),
    consent: change?.type ?? null,
    isClopening: Boolean(clopening),
    workedMinutes: worker.workedMinutes,
    canDoWhatIsOffered: worker.canPunch(offered),
  };
}
