import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Moment } from '../../../core/dates/moment';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';
import type { EditedClock } from '../api/clocksV2Api';

/** One clock of the day as the editor holds it. */
export interface ClockRow extends Partial<Omit<EditedClock, 'clockTime'>> {
  clockInRecordId: string;
  /** In milliseconds since 1970. Absent while somebody still has to enter it. */
  clockTime?: number;
}

/** The editor of a day's clocks. */
interface ClocksV2State {
  /** The clocks that the day's shifts call for. */
  shiftBasedClocks: ClockRow[];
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
  reducerPath: 'clocksV2',
  initialState,
  reducers: {
    setShiftBasedClocks: set('shiftBasedClocks'),
    setReadOnly: set('readOnly'),
    setProps: (state, { payload }: PayloadAction<DayClocksProps>) => ({ ...state, ...payload }),
  },
});

export const selectClocksV2 = joinStore(clocksV2Slice);

export const { setShiftBasedClocks, setReadOnly, setProps } = clocksV2Slice.actions;
