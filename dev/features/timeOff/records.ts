import type { TimeOffRequest, TimeOffRequestStatus } from '../../../src/features/timeOff/api/timeOffRecords';
import { addDays, findInstant, findToday } from '../timesheet/workDays';
import { reasonTypes } from './balances';

const [vacation, sickLeave, personalDay] = reasonTypes;

/** What the baker Luis has asked for. The days follow the present one. */
export const timeOffRecords = {
  timeOffRequests: [
    request('Pending', vacation, findPeriod(20, 22)),
    request('Approved', personalDay, findPeriod(9, 9)),
    request('Declined', sickLeave, { ...findPeriod(5, 5, 540, 780), startDateAllDay: false }),
    request('Approved', vacation, { cashOutAmount: 90, startDateTime: null }),
    request('Cancelled', vacation, findPeriod(-12, -11)),
  ],
};

function request(
  status: `${TimeOffRequestStatus}`,
  timeOffReasonType: TimeOffRequest['timeOffReasonType'],
  more: Partial<TimeOffRequest>,
): TimeOffRequest {
  return {
    objectId: crypto.randomUUID(),
    status: status as TimeOffRequestStatus,
    timeOffReasonType,
    startDateAllDay: true,
    createdDate: new Date(Date.now() - 13 * 24 * 3_600_000).toISOString(),
    business: { timeZone: 'America/New_York' },
    ...more,
  };
}

/** From minutes of the one day to minutes of the other. Days are counted from today. */
function findPeriod(firstDay: number, lastDay: number, startMin = 0, endMin = 1440) {
  const today = findToday();
  return {
    startDateTime: findInstant(addDays(today, firstDay), startMin),
    // A day ends with its last moment.
    endDateTime: findInstant(addDays(today, lastDay), endMin) - (endMin === 1440 ? 1 : 0),
  };
}
