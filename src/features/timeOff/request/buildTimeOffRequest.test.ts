/*
 * Checks how the form's values and dates become the payload: the moments on the clocks of New
 * York, the fields of a cash-out, and when there is nothing to send. The days on which the clocks
 * change get the most cases, since minutes on the clock and time passed differ there.
 */
import { expect, test } from 'vitest';
import { moment, setBusinessCalendar } from '../../../core/dates/moment';
import { startTexts } from '../../../i18n/startTexts';
import { CashOutSource } from '../api/timeOffRecords';
import { DayType, describeDates, NO_DATES } from '../dates/timeOffDates';
import { buildCashOutRequest, buildTimeOffRequest } from './buildTimeOffRequest';

/**
 * The cash-out is switched on here, so a case without one has to switch it off or pass
 * `canCashOut` as false.
 */
const values = { explanation: '', timeOffReasonId: 'sick', cashOutAmount: '1.25', isCashOutEnabled: true };
const newYear = { ...NO_DATES, startDate: '2026-12-30', endDate: '2027-01-02' };

// Times are minutes on the clock: 540 is 09:00 and 780 is 13:00. Full days run to the end of the
// last one, hence 23:59.
test.each([
  { dates: newYear, start: '2026-12-30 00:00', end: '2027-01-02 23:59' },
  // The night before, the clocks of New York went forward: midnight and nine hours would be ten o'clock.
  { dates: onOneDay('2027-03-14', 540, 780), start: '2027-03-14 09:00', end: '2027-03-14 13:00' },
  { dates: onOneDay('2027-11-07', 540, 780), start: '2027-11-07 09:00', end: '2027-11-07 13:00' },
])('time off lasts from $start to $end on the clocks of the location', ({ dates, start, end }) => {
  // Has to come before the dates are built and formatted, as both read the clocks of the location.
  setBusinessCalendar('America/New_York', 0);
  const request = buildTimeOffRequest(values, dates, false);
  const format = (time?: number | null) => moment(time).format('YYYY-MM-DD HH:mm');
  expect([request?.startDateTime, request?.endDateTime].map(format)).toEqual([start, end]);
});

// From 1 to 5 in March are 3 hours, because the clock goes from 2 straight to 3. From 0 to 3 in
// November are 4, because the hour after 1 comes twice. In March, 2:30 does not exist and has to
// fall on the same moment as 3:00.
test.each([
  { night: 'the clocks skip an hour', date: '2027-03-14', from: 1, to: 5, hours: 3 },
  { night: 'the clocks skip an hour', date: '2027-03-14', from: 2.5, to: 3, hours: 0 },
  { night: 'an hour comes twice', date: '2027-11-07', from: 0, to: 3, hours: 4 },
])('in the night when $night, $from to $to are $hours hours, shown and sent', async (given) => {
  // `describeDates` takes its words from the texts, so they must be loaded before it runs.
  await startTexts();
  setBusinessCalendar('America/New_York', 0);
  const dates = onOneDay(given.date, given.from * 60, given.to * 60);
  // Without a payload, both times are undefined and the difference is NaN, so the check below
  // fails with a clear result.
  const { startDateTime, endDateTime } = buildTimeOffRequest(values, dates, false) ?? {};
  expect((Number(endDateTime) - Number(startDateTime)) / 3_600_000).toBe(given.hours);
  expect(describeDates(dates)).toContain(`${given.hours} hours`);
});

const noCashOut = { cashOutAmount: 0, isCashOutEnabled: false, cashOutSource: null };

// A case names only what differs from a cash-out that is switched on and allowed.
test.each([
  { name: 'is asked for', sent: { ...values, explanation: '', cashOutSource: CashOutSource.TIME_OFF } },
  { name: 'has been switched off', isCashOutEnabled: false, sent: noCashOut },
  { name: 'is hidden by another reason', canCashOut: false, sent: noCashOut },
])('a cash-out that $name', ({ isCashOutEnabled = true, canCashOut = true, sent }) => {
  expect(buildTimeOffRequest({ ...values, isCashOutEnabled }, newYear, canCashOut)).toMatchObject(sent);
});

// Full days without an end have no period, so no payload. An empty amount goes out as the number
// 0, not as an empty text.
test('nothing is sent before the dates are complete, but a cash-out needs none', () => {
  expect(buildTimeOffRequest(values, { ...newYear, endDate: '' }, true)).toBeUndefined();
  expect(buildCashOutRequest({ ...values, cashOutAmount: '' })).toMatchObject({
    startDateTime: null,
    cashOutAmount: 0,
    cashOutSource: CashOutSource.CASH_OUT,
  });
});

/**
 * Leaves `endDate` empty, since hours lie on the start day.
 */
function onOneDay(startDate: string, startTime: number, endTime: number) {
  return { ...NO_DATES, dayType: DayType.PARTIAL_DAY, startDate, startTime, endTime };
}
