import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Moment } from '../../../core/dates/moment';
import { fieldSetter } from '../../../core/store/fieldSetter';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';

declare module '../../../core/store/rootState' {
  interface RootState {
    clocksV2: ClocksV2State;
  }
}

/** The editor of a day's clocks. */
interface ClocksV2State {
  /** The clocks that the day's shifts call for. */
  shiftBasedClocks: ClockRecord[];
  timesheetId: string;
  /** Used when there is no timesheet id. */
  workerId: string;
  readOnly: boolean;
  /** The start of the day. The screen makes it: the store starts without the date library. */
  timesheetDate?: Moment;
}

type DayClocksProps = Required<Omit<ClocksV2State, 'shiftBasedClocks'>>;

const initialState: ClocksV2State = { shiftBasedClocks: [], readOnly: false, timesheetId: '', workerId: '' };

const set = fieldSetter<ClocksV2State>();

export const clocksV2Slice = createSlice({
  name: 'clocksV2Slice',
  initialState,
  reducers: {
    setShiftBasedClocks: set('shiftBasedClocks'),
    setReadOnly: set('readOnly'),
    setProps: (state, { payload }: PayloadAction<DayClocksProps>) => ({ ...state, ...payload }),
  },
});

export const { setShiftBasedClocks, setReadOnly, setProps } = clocksV2Slice.actions;
