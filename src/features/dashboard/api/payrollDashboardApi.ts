/*
 * Declares the server calls of the payroll dashboard: its stored layout, and three summaries that
 * share one KPI endpoint. For a summary, `buildKpiRequest` turns a period and a view into a
 * request, and `transformResponse` makes an object with named figures of the answer. These
 * transforms are async because the times in them become `Moment` objects through `toDate`, which
 * loads the date library on demand.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import type { Moment } from '../../../core/dates/moment';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';

/**
 * RTK Query builds its cache key from the JSON form of the argument, where a `Moment` becomes its
 * ISO text. Equal periods therefore share one answer, while a period built from the current time
 * on each render would ask anew each time.
 */
interface Period {
  startDate: Moment;
  endDate: Moment;
}

/** A table of figures, and when they were counted. */
interface KpiReport {
  /**
   * Names the columns by position: the index of a header here is the index of its cell in each row
   * of `reportData`.
   */
  headerIds: string[];
  /** One row a location: its name, then numbers. */
  reportData: (string | number)[][];
  lastUpdatedTime: string | number;
}

export interface TimesheetApprovalCounts {
  approved: number;
  unapproved: number;
  lastUpdatedTime: Moment;
}

export interface RetroPaySummary {
  price: number;
  hours: number;
  numberOfTimesheets: number;
  lastUpdatedTime: Moment;
}

export interface IncompleteTimesheetsSummary {
  completeTimesheets: number;
  incompleteTimesheets: number;
  currentPayPeriodRate: number;
  currentPayPeriodStatus: 'up' | 'down';
  lastPayPeriodRate: number;
  lastPayPeriodStatus: 'up' | 'down';
  lastUpdatedTime: Moment;
  timesheetDueDate: Moment;
}

export const payrollDashboardApi = createApi({
  reducerPath: 'payrollDashboardApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    /** Null until a layout has been saved. */
    getDashboardLayout: build.query<unknown, void>({
      query: () => '/widget/dashboard-layout',
      transformResponse: (answer: { record?: unknown }) => answer.record ?? null,
    }),
    saveDashboardLayout: build.mutation<unknown, object>({
      query: (layout) => ({ url: '/widget/dashboard-layout', method: 'POST', body: layout }),
    }),
    getNumberOfApprovedVsUnapprovedTimesheets: build.query<TimesheetApprovalCounts, Period>({
      query: (period) => buildKpiRequest(period, 'Week'),
      transformResponse: async ({ record }: { record: KpiReport }) => {
        const approved = sumColumn(record, 'Approved');
        // The table has no column for this, so it is the difference: two locations with totals of
        // 12 and 8, of which 9 and 5 are approved, give 14 approved and 6 unapproved.
        const unapproved = sumColumn(record, 'Total') - approved;
        return { approved, unapproved, lastUpdatedTime: await toDate(record.lastUpdatedTime) };
      },
    }),
    /** The server doesn't count these figures yet: all but the time are samples. */
    getRetroPayData: build.query<RetroPaySummary, Period>({
      query: (period) => buildKpiRequest(period, 'Month'),
      transformResponse: async ({ record }: { record: KpiReport }) => ({
        price: 60,
        hours: 0.5,
        numberOfTimesheets: 6,
        lastUpdatedTime: await toDate(record.lastUpdatedTime),
      }),
    }),
    /** The server doesn't count these figures yet: all but the times are samples. */
    getNumberOfIncompleteTimesheets: build.query<IncompleteTimesheetsSummary, Period>({
      query: (period) => buildKpiRequest(period, 'Year'),
      transformResponse: async ({ record }: { record: KpiReport }) => ({
        completeTimesheets: 17,
        incompleteTimesheets: 24,
        currentPayPeriodRate: 20,
        currentPayPeriodStatus: 'down' as const,
        lastPayPeriodRate: 50,
        lastPayPeriodStatus: 'up' as const,
        lastUpdatedTime: await toDate(record.lastUpdatedTime),
        timesheetDueDate: (await toDate(Date.now())).add(1, 'week'),
      }),
    }),
  }),
});
joinStore(payrollDashboardApi);

/**
 * `dashboardApi` exports hooks with the same names for loading and saving a layout, but at another
 * address, so check which module an import comes from.
 */
export const {
  useGetDashboardLayoutQuery,
  useSaveDashboardLayoutMutation,
  useGetNumberOfApprovedVsUnapprovedTimesheetsQuery,
  useGetRetroPayDataQuery,
  useGetNumberOfIncompleteTimesheetsQuery,
} = payrollDashboardApi;

/**
 * `year` is taken from the start alone: a period from 29 December 2024 to 4 January 2025 is sent
 * with 2024.
 */
function buildKpiRequest({ startDate, endDate }: Period, view: 'Week' | 'Month' | 'Year') {
  const params = {
    startDay: startDate.toJSON(),
    endDay: endDate.toJSON(),
    year: startDate.year(),
    view,
    type: 'TimesheetApproval',
  };
  return { url: '/kpi/getAnalyticsKpi', params };
}

/**
 * A header that isn't in the table gives index -1, whose cell is undefined, so each row counts as
 * 0 and the sum is 0 instead of NaN. `Number` lets a figure that comes as the text "12" count as
 * 12.
 */
function sumColumn({ headerIds, reportData }: KpiReport, header: string) {
  const column = headerIds.indexOf(header);
  return reportData.reduce((sum, row) => sum + Number(row[column] ?? 0), 0);
}

// Loads the date library only now, so that the store can start without it.
async function toDate(time: string | number) {
  // Only the first call waits for the download; later ones get the module that is already loaded.
  const { moment } = await import('../../../core/dates/moment');
  return moment(time);
}
