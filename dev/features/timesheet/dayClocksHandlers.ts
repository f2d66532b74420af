/*
 * Answers the calls for correcting a day's clocks from the weekly plan and the shared
 * correctedDays. A GET turns the timesheet id back into a date and pairs that day's punches; a
 * POST merges the edited records into them and stores the whole list under the same id, so the
 * next GET shows the edit. The fixed path aggregate stands before :id, which would otherwise take
 * it.
 */
import { HttpResponse } from 'msw';
import type { ClockRecord } from '../../../src/features/timekeeping/shared/clockRecords';
import type { EditedClock } from '../../../src/features/timesheet/api/clocksV2Api';
import type { TAConfig } from '../../../src/features/timesheet/api/taConfigApi';
import { answerPage, type HandlerSet, refuse, rest } from '../../api/rest';
import { listPunches, listShifts, nameTimesheet, toDate } from './workDays';

/** Corrects the days of the baker Luis. */
export const dayClocksHandlers: HandlerSet = ({ correctedDays, locations, workRoles }) => [
  rest.get('ta/timesheets/aggregate', () => HttpResponse.json({})),
  rest.get('ta/timesheets/:id', ({ params }) => {
    // A date without a time is read as UTC midnight, which is how workDays counts days:
    // timesheet-2026-03-02 gives 2 March, 00:00 UTC.
    const date = new Date(String(params.id).replace('timesheet-', ''));
    if (Number.isNaN(date.getTime())) return refuse('TimesheetNotFound', 404);
    const record = {
      clockIns: pair(listPunches(date, correctedDays)),
      shifts: listShifts(date),
      workerEngagementApi: { workerId: 'worker-2' },
      readOnly: false,
    };
    return HttpResponse.json({ record });
  }),
  rest.get('ta/timesheets/:workerId/locations', ({ request }) => {
    const text = new URL(request.url).searchParams.get('search')?.toLowerCase() ?? '';
    const found = locations.filter(({ displayName }) => displayName.toLowerCase().includes(text));
    return answerPage(found, request, (location) => location);
  }),
  rest.post<{ records: EditedClock[] }>('v2/clockin/records', async ({ request }) => {
    const { records } = await request.json();
    const query = new URL(request.url).searchParams;
    const date = toDate({ year: Number(query.get('year')), dayOfTheYear: Number(query.get('dayOfTheYear')) });
    const ids = records.map(({ clockInRecordId }) => clockInRecordId);
    // Punches that the request does not name stay; those it names are replaced or dropped below.
    const kept = listPunches(date, correctedDays).filter(
      ({ clockInRecordId }) => !ids.includes(clockInRecordId),
    );
    // The new id comes first in the object, so a record that brings its own id keeps it.
    const stored = records
      .filter(({ deleted }) => !deleted)
      .map((record) => ({ clockInRecordId: crypto.randomUUID(), ...record }));
    // Order matters, since pair() matches punches by position. Once stored, this list replaces the
    // plan for the day, even when it is empty.
    correctedDays[nameTimesheet(date)] = [...kept, ...stored].sort(
      (a, b) => Number(a.clockTime) - Number(b.clockTime),
    );
    return HttpResponse.json({ records: stored });
  }),
  rest.get('ta/config/', () => HttpResponse.json({ record: CONFIG })),
  rest.get('schedule/queryScheduleRoleConfig', () =>
    HttpResponse.json({
      scheduleRoleConfig: workRoles.map(({ workerRoleInstanceId, name, displayName, colorCode }) => ({
        workerRoleInstanceId,
        workerRole: name,
        displayWorkerRoleName: displayName,
        roleColor: colorCode,
      })),
    }),
  ),

  rest.get('ta/payPeriods/uniqueTypes', () => HttpResponse.json({ records: ['Weekly'] })),
  rest.get('ta/payPeriods/:type', () => HttpResponse.json({ records: PAY_PERIODS })),
];

const CONFIG: TAConfig = {
  enableRestBreaks: true,
  changeReasonTemplatesList: [{ reason: 'Forgot to clock out' }, { reason: 'Wrong location' }],
};

/**
 * Two weeks side by side: days 114 to 120 and 121 to 127, which begin on 24 April and 1 May.
 */
const PAY_PERIODS = [114, 121].map((day) => ({
  startYear: 2026,
  startDayOfTheYear: day,
  endYear: 2026,
  endDayOfTheYear: day + 6,
}));

/** As the server gives punches: by twos, whatever they are. */
function pair(punches: ClockRecord[]) {
  // Five punches give three pairs, the last with an empty out.
  return punches.flatMap((punch, index) =>
    index % 2 === 0 ? [{ in: punch, out: punches[index + 1] ?? {} }] : [],
  );
}
