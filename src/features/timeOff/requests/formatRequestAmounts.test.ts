/*
 * Checks the wording of amounts from request to finished text. The first table builds requests
 * with numbers, the second sends text through readRequest first, so it covers the conversion as
 * well.
 */
import { beforeAll, expect, test } from 'vitest';
import { startTexts } from '../../../i18n/startTexts';
import { readRequest } from '../api/readRequests';
import { CashOutSource, type TimeOffRequest, TimeOffUnit } from '../api/timeOffRecords';
import { formatRequestAmounts } from './formatRequestAmounts';

// The formatter takes its words from i18n, so the texts have to be there before the first case.
beforeAll(() => startTexts());

const { HOURS, DAYS } = TimeOffUnit;

// With 8 hours to a day, 9:00 to 13:00 is 4 / 8 = 0.5 days. Three days up to 23:59 are 2.9993,
// rounded to 3.
test.each([
  { from: '03-03T00:00', to: '03-05T23:59', isAllDay: true, timeOff: '3 days' },
  { from: '03-03T00:00', to: '03-05T23:59', timeOff: '3 days', note: 'nothing says that they are whole' },
  { from: '03-14T00:00', to: '03-14T23:59', isAllDay: true, timeOff: '1 day', note: 'the clocks go forward' },
  { from: '03-03T09:00', to: '03-03T13:00', timeOff: 'Wed, 9:00 AM - 1:00 PM' },
  { from: '03-03T09:00', to: '03-03T13:00', cashOutAmount: 90, timeOff: '4 hours', cashOut: '1.5 hours' },
  { from: '03-03T09:00', to: '03-03T13:00', unit: DAYS, timeOff: '0.5 days' },
  { from: '03-03T09:00', to: '03-03T17:00', timeOff: '1 day' },
  { cashOutSource: CashOutSource.CASH_OUT, cashOutAmount: 60, cashOut: '1 hour' },
])('from $from to $to, in $unit: $timeOff, and $cashOut', ({ from, to, isAllDay, unit = HOURS, ...more }) => {
  const request: TimeOffRequest = {
    startDateTime: readTime(from),
    endDateTime: readTime(to),
    startDateAllDay: isAllDay,
    cashOutSource: more.cashOutSource ?? null,
    cashOutAmount: more.cashOutAmount,
    timeOffReasonType: { objectId: 'type', unit, defaultAllDayTimeOffHours: 8 },
    business: { timeZone: 'America/New_York' },
  };
  expect(formatRequestAmounts(request)).toEqual({ timeOff: more.timeOff, cashOut: more.cashOut });
});

test.each([
  { sent: '0', cashOut: undefined },
  { sent: '90', cashOut: '1.5 hours' },
  { sent: 'some', cashOut: '-- hours' },
])('a cash-out of "$sent" minutes reads $cashOut, beside three days that came as text, too', (given) => {
  // There is no business time zone here; the all-day flag spares the formatter from looking for
  // midnight.
  const request = readRequest({
    startDateTime: String(readTime('03-03T00:00')),
    endDateTime: String(readTime('03-05T23:59')),
    startDateAllDay: true,
    cashOutAmount: given.sent,
  } as unknown as TimeOffRequest);
  expect(formatRequestAmounts(request)).toEqual({ timeOff: '3 days', cashOut: given.cashOut });
});

/** On the clocks of New York. */
function readTime(text?: string) {
  if (!text) return null;
  // Comparing text works because all parts have a fixed width. March 14 starts at -05:00 and ends
  // at -04:00.
  const isSummer = text > '03-14T02:00';
  return Date.parse(`2027-${text}${isSummer ? '-04:00' : '-05:00'}`);
}
