import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { joinStore } from '../../../core/store/joinStore';

/** One day of one worker. */
export interface Timesheet {
  year: number;
  dayOfTheYear: number;
  status: 'Pending' | 'Approved' | 'Rejected';
  totalHours: number;
  totalMinutes: number;
  /** The hours after midnight of shifts that began on this day. */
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

const timesheetsSlice = createSlice({
  name: 'Timesheets',
  reducerPath: 'timesheets',
  initialState,
  reducers: { SET: (_state, { payload }: PayloadAction<TimesheetsState>) => payload },
});

export const selectTimesheets = joinStore(timesheetsSlice);
export const { SET: setPeriodTimesheets } = timesheetsSlice.actions;
