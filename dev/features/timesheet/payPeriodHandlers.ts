/*
 * Answers for pay periods, the worked days in them, and attestation settings and answers. Day
 * numbers from the query become UTC dates, which are run through the plan and the corrected
 * punches to find the minutes that count. Work past midnight on a period's edge is split between
 * the two periods. A confirmed timesheet is noted in the shared answers, which takes it off the
 * pending list.
 */
import { HttpResponse } from 'msw';
import { type HandlerSet, rest } from '../../api/rest';
import { describeWork, estimatePay, findPeriodStart, findStatus, PERIOD_DAYS } from './payPeriods';
import {
  addDays,
  type CorrectedDays,
  countMinutes,
  type Day,
  findToday,
  listPunches,
  nameTimesheet,
  toDate,
  toDay,
} from './workDays';

export const payPeriodHandlers: HandlerSet = ({ attestations, correctedDays }) => [
  rest.get('ta/payPeriods', ({ request }) => {
    const start = findPeriodStart(readDay(request));
    const record = {
      ...nameDay('start', start),
      ...nameDay('end', addDays(start, PERIOD_DAYS - 1)),
      type: 'BiWeekly',
    };
    return HttpResponse.json({ _metadata: { page: 0, pageCount: 1, total: 1 }, records: [record] });
  }),
  ...['ta/timesheets', 'ta/timesheets/me'].map((path) =>
    rest.get(path, ({ request }) => {
      const timesheets = listTimesheets(readDay(request, 'start'), readDay(request, 'end'), correctedDays);
      // Sums counted and not totalMinutes, which holds the whole of today even where the period
      // takes only the minutes after midnight.
      const totalMinutes = timesheets.reduce((sum, { counted }) => sum + counted, 0);
      const record = { ...describeWork(totalMinutes), timesheets };
      const _metadata = { page: 0, pageCount: 1, total: timesheets.length };
      return HttpResponse.json({ _metadata, records: [record] });
    }),
  ),
  rest.get('business/getShiftOfferPreference', () =>
    HttpResponse.json({ shiftOfferPreference: { showEstimatedPay: true } }),
  ),
  rest.get('v2/ta/config/attestation', ({ request }) => {
    const workerId = new URL(request.url).searchParams.get('workerId') ?? '';
    return HttpResponse.json({ record: attestations.configs[workerId] ?? attestations.config });
  }),
  rest.get('ta/timesheets/autoAttestations', () => {
    // Counted from the start of the present period: the Saturday before it, then its first Tuesday
    // and Thursday. All three lie in the past, since the period began last week.
    const pending = [-1, 2, 4]
      .map((days) => addDays(findPeriodStart(findToday()), days))
      .filter((date) => !attestations.answers[nameTimesheet(date)])
      .map((date) => ({
        timesheetId: nameTimesheet(date),
        dayOfTheYear: toDay(date).dayOfTheYear,
        clockInRecordApis: listPunches(date, correctedDays),
      }));
    const record = { pendingAttestationCount: pending.length, timesheetAssessApi: pending };
    return HttpResponse.json({ record });
  }),
  rest.post<{ records: { timesheetId: string }[] }>('ta/timesheets/autoAttest', async ({ request }) => {
    const { records } = await request.json();
    for (const { timesheetId } of records) attestations.answers[timesheetId] = 'Confirm';
    return HttpResponse.json({});
  }),
];

function readDay(request: Request, edge?: 'start' | 'end') {
  const query = new URL(request.url).searchParams;
  const [year, dayOfTheYear] = edge ? [`${edge}Year`, `${edge}DayOfTheYear`] : ['year', 'dayOfTheYear'];
  return toDate({ year: Number(query.get(year)), dayOfTheYear: Number(query.get(dayOfTheYear)) });
}

function nameDay(edge: 'start' | 'end', date: Date) {
  const { year, dayOfTheYear }: Day = toDay(date);
  return { [`${edge}Year`]: year, [`${edge}DayOfTheYear`]: dayOfTheYear };
}

/** The worked days of a period, and the day before it when that ran into it. Of each the minutes that count. */
function listTimesheets(start: Date, end: Date, corrected: CorrectedDays) {
  const dates = [];
  // Starts a day early, because a shift begun the evening before may end inside the period.
  for (let date = addDays(start, -1); date <= end; date = addDays(date, 1)) dates.push(date);
  return dates.flatMap((date) => {
    const { today, nextDay } = countMinutes(date, corrected);
    // An ordinary Saturday has 245 minutes before midnight and 182 after. As the day before the
    // period it counts 182, as its last day 245, and in the middle 427, so no minute falls into
    // two periods. The last day is compared by getTime(), as === on two Dates compares the
    // objects.
    const counted = (date < start ? 0 : today) + (date.getTime() === end.getTime() ? 0 : nextDay);
    // Also leaves out days whose shift has no end yet, since countMinutes gives 0 for them.
    if (!counted) return [];
    const { totalHours: totalHoursNextDay, totalMinutes: totalMinutesNextDay } = describeWork(nextDay);
    const status = findStatus(date);
    return [
      {
        ...toDay(date),
        ...describeWork(today),
        totalHoursNextDay,
        totalMinutesNextDay,
        status,
        counted,
        estimatedPay: estimatePay(counted),
      },
    ];
  });
}
