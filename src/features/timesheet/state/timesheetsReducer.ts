import { createAction, createReducer } from '@reduxjs/toolkit';

declare module '../../../core/store/rootState' {
  interface RootState {
    timesheets: TimesheetsState;
  }
}

/** One day of one worker. */
export interface Timesheet {
  year: number;
  dayOfTheYear: number;
  status: 'Pending' | 'Approved' | 'Rejected';
  totalHours: number;
  totalMinutes: number;
  /** What shifts of this day run past midnight. */
  totalHoursNextDay: number;
  totalMinutesNextDay: number;
  /** In major currency units. */
  estimatedPay: number;
  alerts?: unknown[];
}

/** Null: not loaded. The server leaves out what it doesn't know. `estimatedPay` is in major currency units. */
export type TimesheetSummary = Partial<
  Record<
    | 'totalHours'
    | 'totalMinutes'
    | 'estimatedPay'
    | 'clopeningAmount'
    | 'clopeningEstimatedAmount'
    | 'regularHours'
    | 'regularMinutes',
    number | null
  >
>;

export interface TimesheetsMeta {
  page: number | null;
  pageCount: number | null;
  /** 0: an empty pay period. Null: not loaded. */
  total: number | null;
}

/** The pay period on screen. */
interface TimesheetsState {
  meta: TimesheetsMeta;
  summary: TimesheetSummary;
  list: Timesheet[];
}

const initialState: TimesheetsState = {
  meta: { page: null, pageCount: null, total: null },
  summary: {
    totalHours: null,
    totalMinutes: null,
    estimatedPay: null,
    clopeningAmount: null,
    clopeningEstimatedAmount: null,
    regularHours: null,
    regularMinutes: null,
  },
  list: [],
};

export const setPeriodTimesheets = createAction(
  'Timesheets/SET',
  (meta: TimesheetsMeta, summary: TimesheetSummary, list: Timesheet[]) => ({
    payload: { meta, summary, list },
  }),
);

export const timesheetsReducer = createReducer(initialState, (builder) =>
  builder.addCase(setPeriodTimesheets, (_state, { payload }) => payload),
);
