/*
 * Keeps what is entered in the schedule's grid and which of its rows are hidden. The form can be
 * set as a whole or for one shift at a time.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';

interface ScheduleScalableGridState {
  /** What is entered for each shift, by its id. */
  form?: Record<string, unknown>;
  hiddenRows: unknown[];
}

const initialState: ScheduleScalableGridState = { hiddenRows: [] };

const set = fieldSetter<ScheduleScalableGridState>();

export const scheduleScalableGridSlice = createSlice({
  name: 'scheduleScalableGrid',
  initialState,
  reducers: {
    setScalableGridFormState: set('form'),
    setScalableGridHiddenGroups: set('hiddenRows'),
    setScalableGridFormStateForShift(
      state,
      { payload: { shiftId, data } }: PayloadAction<{ shiftId: string; data: unknown }>,
    ) {
      // Spreading an undefined form gives nothing, so the first entry creates it. Data already
      // there for the shift is replaced, not merged.
      state.form = { ...state.form, [shiftId]: data };
    },
  },
});

joinStore(scheduleScalableGridSlice);
