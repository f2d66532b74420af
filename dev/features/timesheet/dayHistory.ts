/*
 * Makes up the past of a day from the weekly plan, with no stored events: planning and time off a
 * week before, each punch at its own time, and an approval a week after. Kinds that the day lacks
 * give empty lists and drop out.
 */
import type { HistoryEvent } from '../../../src/features/timesheet/api/historyRecords';
import { findStatus } from './payPeriods';
import { addDays, listPunches, listShifts, listTimeOff } from './workDays';

const dana = { workerId: 'worker-1', firstName: 'Dana', lastName: 'Whitfield' };
const luis = { workerId: 'worker-2', firstName: 'Luis', lastName: 'Ortega' };
const system = { workerId: 'Tavrin', firstName: 'Tavrin' };

/** What has happened to a day by itself: planned, clocked, corrected and approved. */
export function listHistory(date: Date): HistoryEvent[] {
  const before = addDays(date, -7).getTime();
  const schedule = listShifts(date).map(
    (): HistoryEvent => ({
      type: 'SCHEDULE',
      actionDate: before,
      initiatedBy: dana,
      data: { majorVersion: 1 },
    }),
  );
  const timeOff = listTimeOff(date).map(
    ({ type, minutes }): HistoryEvent => ({
      type: 'PTO',
      actionDate: before,
      initiatedBy: dana,
      data: { eventType: 'Create', toType: type, toMinutes: minutes },
    }),
  );
  // The empty object keeps corrections out, so these are the punches as the plan has them, up to
  // the present moment.
  const clocks = listPunches(date, {}).map(
    (punch): HistoryEvent => ({
      type: 'CLOCK',
      actionDate: punch.clockTime,
      initiatedBy: luis,
      data: {
        ...punch,
        createdDate: punch.clockTime,
        originatingSystemType: 'TMMobile',
        ...(punch.clockType === 'ShiftEnd' && {
          changeRequestHistory: [
            {
              changeId: 'forgotten',
              initiatedBy: dana,
              eventType: 'Create',
              note: 'Forgot to clock out',
              createdDate: addDays(date, 1).getTime(),
            },
          ],
        }),
      },
    }),
  );
  const approval: HistoryEvent = {
    type: 'APPROVAL',
    actionDate: addDays(date, 7).getTime(),
    initiatedBy: system,
    data: {},
  };
  // findStatus says Pending for the first seven days, so an approval dated seven days after the
  // day is not in the future. Days without punches, such as a vacation, get none.
  const isApproved = clocks.length > 0 && findStatus(date) === 'Approved';
  return [...schedule, ...timeOff, ...clocks, ...(isApproved ? [approval] : [])];
}
