import { createApi } from '@reduxjs/toolkit/query/react';
import { callPath } from '../../../core/rest/callPath';
import { readNumbers, readRecords } from '../../../core/rest/readRecords';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import { readWorkerRoles, type WorkerRole } from '../../timekeeping/api/settingsCalls';
import { ENTERPRISE_WORKER_ROLES } from '../../timekeeping/api/settingsPaths';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import { readShifts } from '../../timekeeping/shared/readShifts';

/** A part of a worker's week. */
export interface WeekTimesheet {
  shifts: Shift[];
  hoursScheduled?: number;
  /** In major currency units. */
  estimatedPay?: number;
}

interface WorkerWeek {
  workerId: string;
  /** Of the session. It isn't sent here, but keeps the answers for different locations apart in the store. */
  locationId?: string;
  year: number;
  weekStartDayOfTheYear: number;
}

export const timesheetApi = createApi({
  reducerPath: 'timesheetApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    getExtraPayTypes: build.query<unknown[], void>({
      query: () => '/ta/timesheets/getExtraPayTypes',
      transformResponse: (answer: { records?: unknown[] }) => answer.records ?? [],
    }),
    getTimesheets: build.query<WeekTimesheet[], WorkerWeek>({
      query: ({ workerId, locationId, ...week }) => ({
        url: callPath`ta/timesheets/week/${workerId}`,
        params: week,
      }),
      transformResponse: ({ record }: { record?: { timesheets?: WeekTimesheet[] } }) => {
        // An empty list would say that the week is without work.
        if (!record?.timesheets) throw new Error('The answer holds no week');
        return readRecords(record.timesheets).map((timesheet) => ({
          ...readNumbers(timesheet, 'hoursScheduled', 'estimatedPay'),
          shifts: readShifts(timesheet.shifts),
        }));
      },
    }),
    /** The work roles of the enterprise. */
    getWorkerRoles: build.query<WorkerRole[], void>({
      query: () => ENTERPRISE_WORKER_ROLES,
      transformResponse: readWorkerRoles,
    }),
  }),
});
joinStore(timesheetApi);

export const { useGetExtraPayTypesQuery, useGetTimesheetsQuery, useGetWorkerRolesQuery } = timesheetApi;
