/*
 * Stores what was loaded for single days, so that a screen can look a day up by its key.
 * `addTimeClockDay` takes the parts one by one and puts them into a payload, from which the
 * reducer builds the entry. Days already loaded stay beside the new one.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { buildDayKey, type DayKey } from '../../timekeeping/shared/buildDayKey';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import type { ClockPair, TimeOffRecord, TimesheetDayMeta } from '../api/dayRecords';
import type { HistoryEvent } from '../api/historyRecords';

declare module '../../../core/store/rootState' {
  interface RootState {
    timeClocks: TimeClocksState;
  }
}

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

export const addTimeClockDay = createAction(
  'TimeClocks/ADD',
  (
    year: number,
    dayOfTheYear: number,
    meta: TimeClockDay['meta'],
    shifts: TimeClockDay['shifts'],
    clockIns: TimeClockDay['clockIns'],
    timeOffs: TimeClockDay['timeOffs'],
    history: TimeClockDay['history'],
  ) => ({ payload: { year, dayOfTheYear, meta, shifts, clockIns, timeOffs, history } }),
);

export const timeClocksReducer = createReducer(initialState, (builder) =>
  builder.addCase(addTimeClockDay, (state, { payload: { year, dayOfTheYear, ...day } }) => {
    // `day` is the payload without `year` and `dayOfTheYear`, which live on only in the key.
    // Loading a day again replaces its entry, lists included, and merges nothing.
    state.entities[buildDayKey(year, dayOfTheYear)] = day;
  }),
);
