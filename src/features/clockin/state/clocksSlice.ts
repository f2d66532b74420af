import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { joinStore } from '../../../core/store/joinStore';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import type { ClockInWorker, ClockRecord, Shift } from '../../timekeeping/shared/clockRecords';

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

type LoadedClocks = Pick<ClocksState, 'records' | 'shifts' | 'worker'>;

const clocksSlice = createSlice({
  name: 'Clocks',
  reducerPath: 'clocks',
  initialState,
  reducers: {
    FetchInit(state) {
      state.fetchingStatus = FetchingStatus.Fetching;
    },
    FetchSuccess(state, { payload: { records, shifts, worker } }: PayloadAction<LoadedClocks>) {
      Object.assign(state, { records, shifts, worker, fetchingStatus: FetchingStatus.Success });
    },
    FetchFailure(state) {
      state.fetchingStatus = FetchingStatus.Failure;
    },
    AddRecords(state, { payload }: PayloadAction<{ records: ClockRecord[] }>) {
      state.records.push(...payload.records);
    },
    Clear: () => initialState,
  },
});

export const selectClocks = joinStore(clocksSlice);

export const {
  FetchInit: clocksFetchInit,
  FetchSuccess: clocksFetchSuccess,
  FetchFailure: clocksFetchFailure,
  AddRecords: clocksAddRecords,
  Clear: clocksClear,
} = clocksSlice.actions;
