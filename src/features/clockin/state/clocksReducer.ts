/*
 * Keeps a worker's clock records and shifts together with the state of their loading. A load
 * begins with `clocksFetchInit` and ends in success, which replaces records, shifts and worker in
 * one step, or in failure, which keeps what was there before. Between loads `clocksAddRecords`
 * appends punches.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import type { ClockInWorker, ClockRecord, Shift } from '../../timekeeping/shared/clockRecords';

declare module '../../../core/store/rootState' {
  interface RootState {
    clocks: ClocksState;
  }
}

interface ClocksState {
  /** Oldest first. */
  records: ClockRecord[];
  shifts: Shift[];
  worker: Partial<ClockInWorker>;
  fetchingStatus: FetchingStatus;
  newRecords: null;
}

const initialState: ClocksState = {
  newRecords: null,
  records: [],
  shifts: [],
  worker: {},
  fetchingStatus: FetchingStatus.Initial,
};

export const clocksFetchInit = createAction('Clocks/FetchInit');
/**
 * The payload keys have to be named like the state fields, because the reducer spreads the payload
 * over the state.
 */
export const clocksFetchSuccess = createAction(
  'Clocks/FetchSuccess',
  (records: ClockRecord[], shifts: Shift[], worker: ClockInWorker) => ({
    payload: { records, shifts, worker },
  }),
);
export const clocksFetchFailure = createAction('Clocks/FetchFailure');
export const clocksAddRecords = createAction('Clocks/AddRecords', (records: ClockRecord[]) => ({
  payload: { records },
}));
export const clocksClear = createAction('Clocks/Clear');

export const clocksReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(clocksFetchInit, (state) => ({ ...state, fetchingStatus: FetchingStatus.Fetching }))
    .addCase(clocksFetchSuccess, (state, { payload }) => ({
      ...state,
      ...payload,
      fetchingStatus: FetchingStatus.Success,
    }))
    .addCase(clocksFetchFailure, (state) => ({ ...state, fetchingStatus: FetchingStatus.Failure }))
    .addCase(clocksAddRecords, (state, { payload }) => {
      // Immer turns this push into a new array. Appending keeps the oldest-first order only while
      // the added records are later than those held.
      state.records.push(...payload.records);
    })
    .addCase(clocksClear, () => initialState),
);
