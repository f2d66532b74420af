import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Moment } from '../../../core/dates/moment';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';
import type { PeriodMode } from '../../../core/vocabulary/PeriodMode';
import type { ScheduleType } from './ScheduleType';

/** Whether the console has a schedule to show. */
export enum HostScheduleState {
  /** Not known yet. */
  Reset = '',
  Ready = 'TRUE',
  None = 'FALSE',
  Loading = 'WIP',
}

interface ScheduleRtkState {
  date?: Moment;
  /** The start of the week around `date`, in milliseconds since 1970. */
  startOfWeek?: number;
  mode?: PeriodMode;
  scheduleType?: ScheduleType;
  parentAppConfig?: unknown;
  hostScheduleState?: HostScheduleState;
}

const initialState: ScheduleRtkState = {};

const set = fieldSetter<ScheduleRtkState>();

export const scheduleRtkSlice = createSlice({
  name: 'scheduleRtk',
  initialState,
  reducers: {
    setMode: set('mode'),
    setScheduleType: set('scheduleType'),
    setParentAppConfig: set('parentAppConfig'),
    setDate(state, { payload: date }: PayloadAction<Moment>) {
      state.date = date;
      state.startOfWeek = date.clone().startOf('week').valueOf();
    },
    /** The value comes from the host: one that is not known changes nothing. */
    setHostScheduleState(state, { payload }: PayloadAction<string>) {
      const known = Object.values(HostScheduleState).find((value) => value === payload);
      state.hostScheduleState = known ?? state.hostScheduleState;
    },
  },
});

joinStore(scheduleRtkSlice);
