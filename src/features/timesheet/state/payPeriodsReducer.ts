/*
 * Keeps loaded pay periods in the store, one entry for each day under the key that `buildDayKey`
 * makes of the year and the day. `setPayPeriod` packs its arguments into the payload that the
 * reducer stores. The module declaration only adds the type of `payPeriods` to the root state.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { buildDayKey, type DayKey } from '../../timekeeping/shared/buildDayKey';

declare module '../../../core/store/rootState' {
  interface RootState {
    payPeriods: PayPeriodsState;
  }
}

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

export const setPayPeriod = createAction(
  'PayPeriods/SET',
  (year: number, dayOfTheYear: number, meta: PayPeriod, record: PayPeriod) => ({
    payload: { year, dayOfTheYear, meta, record },
  }),
);

export const payPeriodsReducer = createReducer(initialState, (builder) =>
  builder.addCase(setPayPeriod, (state, { payload: { year, dayOfTheYear, meta, record } }) => {
    // Where both have a field, `record` wins over `meta`.
    state.entities[buildDayKey(year, dayOfTheYear)] = { ...meta, ...record };
  }),
);
