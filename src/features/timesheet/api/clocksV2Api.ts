import { createApi } from '@reduxjs/toolkit/query/react';
import { callPath } from '../../../core/rest/callPath';
import { readRecords } from '../../../core/rest/readRecords';
import type { Business } from '../../../core/session/sessionRecords';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import type { ClockRecord, Shift } from '../../timekeeping/shared/clockRecords';
import { readShifts } from '../../timekeeping/shared/readShifts';
import type { ClockPair } from './dayRecords';

/** One day of a worker. */
export interface TimesheetRecord {
  clockIns: ClockPair[];
  shifts: Shift[];
  workerEngagementApi?: { workerId?: string };
  readOnly?: boolean;
}

/** A punch as the editor sends it. A new one has no `clockInRecordId`; a deleted one tells its reason. */
export interface EditedClock extends ClockRecord {
  deleted?: boolean;
  note?: string;
}

/** A place where the worker may punch. */
export interface ClockLocation {
  businessId: string;
  displayName: string;
  timeZone: string;
  photoUrl?: string[];
}

interface TimesheetDay {
  year: number;
  dayOfTheYear: number;
}

interface LocationSearch {
  workerId: string;
  search: string;
  page?: number;
  size?: number;
}

/** The data of the day-clocks editor. */
export const clocksV2Api = createApi({
  reducerPath: 'clocksV2Api',
  baseQuery: appBaseQuery,
  tagTypes: ['timesheet'],
  endpoints: (build) => ({
    getTimesheetById: build.query<TimesheetRecord, { timesheetId: string }>({
      query: ({ timesheetId }) => callPath`/ta/timesheets/${timesheetId}`,
      transformResponse: ({ record }: { record: TimesheetRecord }) => ({
        ...record,
        clockIns: readRecords(record.clockIns),
        shifts: readShifts(record.shifts),
      }),
      providesTags: ['timesheet'],
    }),
    getBusiness: build.query<Business, string>({
      query: (businessId) => callPath`business/getBusiness/${businessId}`,
    }),
    searchLocations: build.query<ClockLocation[], LocationSearch>({
      query: ({ workerId, search, page, size }) => ({
        url: callPath`ta/timesheets/${workerId}/locations`,
        params: { search, page: page || 0, size: size || 10 },
      }),
      transformResponse: (answer: { records?: ClockLocation[] }) => readRecords(answer.records),
    }),
    /** Stores the new and the changed punches of a day. Its timesheet follows only after `reaggregateTimesheets`. */
    saveClocks: build.mutation<unknown, TimesheetDay & { clocks: EditedClock[] }>({
      query: ({ clocks, year, dayOfTheYear }) => ({
        url: 'v2/clockin/records',
        method: 'POST',
        params: { year, dayOfTheYear },
        body: { records: clocks },
      }),
    }),
    reaggregateTimesheets: build.mutation<unknown, TimesheetDay & { workerId: string }>({
      query: ({ workerId, year, dayOfTheYear }) => ({
        url: 'ta/timesheets/aggregate',
        params: {
          workerIds: workerId,
          startYear: year,
          endYear: year,
          startDayOfTheYear: dayOfTheYear,
          endDayOfTheYear: dayOfTheYear,
          autoApprove: true,
        },
      }),
      // After a failure the timesheet still lacks the new punches: loaded anew, it would take them out of the editor.
      invalidatesTags: (_, error) => (error ? [] : ['timesheet']),
    }),
  }),
});
joinStore(clocksV2Api);

export const {
  useGetTimesheetByIdQuery,
  useSearchLocationsQuery,
  useSaveClocksMutation,
  useReaggregateTimesheetsMutation,
} = clocksV2Api;
