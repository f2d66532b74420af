import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Moment } from '../../../core/dates/moment';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';

interface CoverageState {
  baseDate: Moment | null;
  /** How many days the view shows before and after its own range. */
  extraDays: { left: number; right: number };
}

const initialState: CoverageState = { baseDate: null, extraDays: { left: 0, right: 0 } };

const set = fieldSetter<CoverageState>();

export const coverageSlice = createSlice({
  name: 'coverage',
  initialState,
  reducers: {
    setBaseDate: set('baseDate'),
    /** A negative number adds days before the range. */
    extendExtraDaysForCoverageView({ extraDays }, { payload: days }: PayloadAction<number>) {
      if (days < 0) extraDays.left -= days;
      else extraDays.right += days;
    },
    resetExtraDays(state) {
      state.extraDays = initialState.extraDays;
    },
  },
});

joinStore(coverageSlice);
