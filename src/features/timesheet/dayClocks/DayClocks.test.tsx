/*
 * Opens a day with one clock, adds another to the test's records and checks that it appears after
 * an absence.
 */
import { expect, test } from 'vitest';
import { comeBackAfter } from '../../../../dev/api/comeBackAfter';
import { renderInApp } from '../../../../dev/api/renderInApp';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import { DayClocks } from './DayClocks';

// Day 61 of 2026 is 2 March: 31 + 28 + 2.
test('a manager who comes back to a day finds the clock-out that has been made since', async () => {
  // The time doubles as the record's id, so two punches need different times.
  const punch = (clockType: ClockRecord['clockType'], time: string) =>
    ({ clockInRecordId: time, clockType, clockTime: Date.parse(`2026-03-02T${time}-05:00`) }) as ClockRecord;
  const clocks = [punch('ShiftBegin', '06:00')];
  const { screen } = await renderInApp(
    <DayClocks timesheetId="timesheet-2026-03-02" year={2026} dayOfYear={61} />,
    'dana',
    {},
    ({ records }) => {
      // The records hold this very array, so the later `push` changes what they contain.
      records.correctedDays['timesheet-2026-03-02'] = clocks;
    },
  );
  // Each editable clock has one text box for its time.
  const countClocks = () => screen.getByRole('textbox', { name: 'Time' }).elements().length;
  await expect.poll(countClocks).toBe(1);
  clocks.push(punch('ShiftEnd', '14:04'));
  comeBackAfter(3_600_000);
  await expect.poll(countClocks).toBe(2);
});
