/*
 * Keeps loaded pay periods by day, with the action that fills them and a selector from
 * `joinStore`. The caller dispatches one `LoadedPeriod` object, whose year and day become the key
 * of the entry.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { joinStore } from '../../../core/store/joinStore';
import { buildDayKey, type DayKey } from '../../timekeeping/shared/buildDayKey';

export interface PayPeriod {
  startYear?: number;
  startDayOfTheYear?: number;
  endYear?: number;
  endDayOfTheYear?: number;
  type?: string;
  /** 0: the server knows no pay period for the day. Absent: not loaded. */
  total?: number;
  [field: string]: unknown;
}

interface PayPeriodsState {
  entities: Record<DayKey, PayPeriod>;
}

const initialState: PayPeriodsState = { entities: {} };

interface LoadedPeriod {
  year: number;
  dayOfTheYear: number;
  meta: PayPeriod;
  record: PayPeriod;
}

const payPeriodsSlice = createSlice({
  name: 'PayPeriods',
  reducerPath: 'payPeriods',
  initialState,
  reducers: {
    SET(state, { payload: { year, dayOfTheYear, meta, record } }: PayloadAction<LoadedPeriod>) {
      // The entry is replaced whole, so no field of an earlier load survives; where `meta` and
      // `record` share a field, `record` wins.
      state.entities[buildDayKey(year, dayOfTheYear)] = { ...meta, ...record };
    },
  },
});

export const selectPayPeriods = joinStore(payPeriodsSlice);
export const { SET: setPayPeriod } = payPeriodsSlice.actions;
