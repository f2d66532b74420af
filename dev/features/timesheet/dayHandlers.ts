/*
 * Answers the calls for one day's timesheet and for a week of planned shifts, and takes in
 * attestations and comments. A day is put together on each request from the weekly plan, the
 * corrected punches and the pay period; what people add is kept in answers and history, both by
 * timesheet id. The two POST handlers write there, and the next request for the day reads it back.
 */
import { HttpResponse } from 'msw';
import type { Shift } from '../../../src/features/timekeeping/shared/clockRecords';
import type { Assessment } from '../../../src/features/timesheet/api/dayCalls';
import type { TimesheetDayRecord } from '../../../src/features/timesheet/api/dayRecords';
import type { HistoryEvent } from '../../../src/features/timesheet/api/historyRecords';
import type { WeekTimesheet } from '../../../src/features/timesheet/api/timesheetApi';
import { findCaller, type HandlerSet, rest } from '../../api/rest';
import { listHistory } from './dayHistory';
import { estimatePay, findPeriodStart, findStatus, PERIOD_DAYS } from './payPeriods';
import {
  addDays,
  type CorrectedDays,
  countMinutes,
  listPunches,
  listShifts,
  listTimeOff,
  nameTimesheet,
  toDate,
} from './workDays';

export const dayHandlers: HandlerSet = (records) => {
  const { answers, history } = records.attestations;

  // Adds an event at the end of a timesheet's list, starting one if there is none. The caller
  // found from the request is cut down to four fields, so nothing else of that record goes out
  // with the history.
  function addToHistory(request: Request, timesheetId: string, event: Pick<HistoryEvent, 'type' | 'data'>) {
    const { workerId, firstName, lastName, pictureUrl } = findCaller(records, request);
    const initiatedBy = { workerId, firstName, lastName, pictureUrl };
    history[timesheetId] = [
      ...(history[timesheetId] ?? []),
      { ...event, initiatedBy, actionDate: Date.now() },
    ];
  }

  return [
    rest.get('ta/timesheets/timeClock/:workerId', ({ request }) => {
      const query = new URL(request.url).searchParams;
      const date = readDate(query.get('year'), query.get('dayOfTheYear'));
      const timesheetId = nameTimesheet(date);
      const record: TimesheetDayRecord = {
        ...describeDay(date, records.correctedDays),
        timesheetIds: [timesheetId],
        attestationStatus: answers[timesheetId] ?? 'Pending',
        timesheetHistory: [...listHistory(date), ...(history[timesheetId] ?? [])],
      };
      return HttpResponse.json({ record });
    }),
    rest.post<{ record: Assessment }>('ta/timesheets/assessChange', async ({ request }) => {
      const { timesheetId = '', action } = (await request.json()).record;
      // A later answer takes the place of an earlier one, while the history keeps both.
      answers[timesheetId] = action;
      addToHistory(request, timesheetId, { type: 'CONSENT', data: { type: 'ClockChange', action } });
      return HttpResponse.json({ record: { attestationStatus: action } });
    }),
    rest.post<{ record: string }>('ta/timesheets/:id/comment', async ({ request, params }) => {
      const { record: note } = await request.json();
      addToHistory(request, String(params.id), { type: 'NOTE', data: { action: 'Comment', note } });
      return HttpResponse.json({});
    }),
    rest.get('ta/timesheets/week/:workerId', ({ request }) => {
      const query = new URL(request.url).searchParams;
      const start = readDate(query.get('year'), query.get('weekStartDayOfTheYear'));
      // The list has seven entries whatever the plan holds; a day without a shift gives no shifts,
      // 0 hours and 0 pay.
      const timesheets = Array.from({ length: 7 }, (_, days): WeekTimesheet => {
        const shifts = listShifts(addDays(start, days));
        const minutes = countScheduled(shifts);
        return { shifts, hoursScheduled: minutes / 60, estimatedPay: estimatePay(minutes) };
      });
      return HttpResponse.json({ record: { timesheets } });
    }),
  ];
};

const readDate = (year: string | null, dayOfTheYear: string | null) =>
  toDate({ year: Number(year), dayOfTheYear: Number(dayOfTheYear) });

/**
 * Breaks are not taken off: 360 to 840 gives 480 minutes, or 8 hours. A shift past midnight needs
 * no special case, as its end runs on beyond 1440: 1200 to 1620 gives 420.
 */
const countScheduled = (shifts: Shift[]) =>
  shifts.reduce((sum, { startMin = 0, endMin = 0 }) => sum + endMin - startMin, 0);

function describeDay(date: Date, corrected: CorrectedDays): TimesheetDayRecord {
  const shifts = listShifts(date);
  const punches = listPunches(date, corrected);
  const { today, nextDay } = countMinutes(date, corrected);
  const minsScheduled = countScheduled(shifts);
  // The period's start is its first day, so the last one lies 13 days on, not 14.
  const lastDay = addDays(findPeriodStart(date), PERIOD_DAYS - 1);
  // A Saturday worked from 1195 to 1622 gives 245 minutes today and 182 on the next day, so 427
  // worked, unless the clocks change that night. An odd last punch has an undefined out, which
  // JSON leaves out.
  return {
    status: findStatus(date),
    minsScheduled,
    hoursScheduled: minsScheduled / 60,
    minsWorked: today + nextDay,
    hoursWorked: (today + nextDay) / 60,
    estimatedPay: estimatePay(today + nextDay),
    payPeriodBreakDown: {
      isLastDayOfPayPeriod: date.getTime() === lastDay.getTime(),
      totalMinutes: today,
      totalHours: today / 60,
      totalMinutesNextDay: nextDay,
      totalHoursNextDay: nextDay / 60,
    },
    workerEngagementApi: { mealWaived: date.getUTCDay() === 4, nickName: 'LO' },
    shifts,
    clockIns: punches.flatMap((punch, index) =>
      index % 2 === 0 ? [{ in: punch, out: punches[index + 1] }] : [],
    ),
    timeOffs: listTimeOff(date),
  };
}
