/*
 * Stores loaded days under a key made of year and day of the year, and hands out the action and
 * the selector for them. The payload is one flat object: the day's own parts with the two numbers
 * of its key beside them.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { joinStore } from '../../../core/store/joinStore';
import { buildDayKey, type DayKey } from '../../timekeeping/shared/buildDayKey';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import type { ClockPair, TimeOffRecord, TimesheetDayMeta } from '../api/dayRecords';
import type { HistoryEvent } from '../api/historyRecords';

/** Everything that the screen of one day shows. */
export interface TimeClockDay {
  /** The server's record of the day without the four lists below. */
  meta: TimesheetDayMeta;
  shifts: Shift[];
  clockIns: ClockPair[];
  timeOffs: TimeOffRecord[];
  history: HistoryEvent[];
}

interface TimeClocksState {
  entities: Record<DayKey, TimeClockDay>;
}

const initialState: TimeClocksState = { entities: {} };

type LoadedDay = TimeClockDay & { year: number; dayOfTheYear: number };

const timeClocksSlice = createSlice({
  name: 'TimeClocks',
  reducerPath: 'timeClocks',
  initialState,
  reducers: {
    // Taking the two key numbers out leaves exactly a `TimeClockDay`. A second load of the same
    // day overwrites the first.
    ADD(state, { payload: { year, dayOfTheYear, ...day } }: PayloadAction<LoadedDay>) {
      state.entities[buildDayKey(year, dayOfTheYear)] = day;
    },
  },
});

export const selectTimeClocks = joinStore(timeClocksSlice);
export const { ADD: addTimeClockDay } = timeClocksSlice.actions;
