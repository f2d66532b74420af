/*
 * Keeps a worker's clock records and shifts, the state of their loading, and the moment for which
 * they hold. A successful load replaces the lists, while added punches are merged into them by id.
 * Both take their time in `prepare` and pass it to the reducer as `meta`.
 */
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
  /** The moment for which the screens show all this, in milliseconds: that of the last answer or punch. */
  knownAt: number;
}

const initialState: ClocksState = {
  newRecords: null,
  records: [],
  shifts: [],
  worker: {},
  fetchingStatus: FetchingStatus.Initial,
  knownAt: 0,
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
    FetchSuccess: {
      // Reducers must be pure, so the clock is read here: the same action then gives the same
      // `knownAt` however often it is reduced.
      prepare: (payload: LoadedClocks) => ({ payload, meta: Date.now() }),
      reducer(state, { payload, meta: knownAt }: PayloadAction<LoadedClocks, string, number>) {
        const { records, shifts, worker } = payload;
        // Naming the three fields keeps anything else in the payload out of the state.
        Object.assign(state, { records, shifts, worker, knownAt, fetchingStatus: FetchingStatus.Success });
      },
    },
    FetchFailure(state) {
      state.fetchingStatus = FetchingStatus.Failure;
    },
    AddRecords: {
      prepare: (payload: { records: ClockRecord[] }) => ({ payload, meta: Date.now() }),
      reducer(state, { payload, meta }: PayloadAction<{ records: ClockRecord[] }, string, number>) {
        // A refresh may have brought them already.
        const ids = state.records.map(({ clockInRecordId }) => clockInRecordId);
        // A record without an id cannot be compared and is added in any case. With `a` and `b`
        // held, adding `b` and `c` appends only `c`.
        const isNew = ({ clockInRecordId: id }: ClockRecord) => !id || !ids.includes(id);
        state.records.push(...payload.records.filter(isNew));
        // Moves on even when the filter has left nothing to add.
        state.knownAt = meta;
      },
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
