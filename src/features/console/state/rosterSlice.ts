import { createSlice } from '@reduxjs/toolkit';
import { joinStore } from '../../../core/store/apiLayers';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { clearScreenState } from '../../../core/store/useClearOnUnmount';

declare module '../../../core/store/rootState' {
  interface RootState {
    roster: RosterState;
  }
}

interface RosterState {
  badges: unknown[];
  workers: unknown[];
  isSeniorityEnabled: boolean;
  perfAndRewardsEnabled: boolean;
  pageSize: number;
  allowTemporaryEmployees: boolean;
}

const initialState: RosterState = {
  badges: [],
  workers: [],
  isSeniorityEnabled: false,
  perfAndRewardsEnabled: false,
  pageSize: 12,
  allowTemporaryEmployees: false,
};

const set = fieldSetter<RosterState>();

export const rosterSlice = createSlice({
  name: 'Roster',
  initialState,
  reducers: {
    SET_BADGES: set('badges'),
    SET_WORKERS: set('workers'),
    SET_IS_SENIORITY_ENABLED: set('isSeniorityEnabled'),
    SET_PERF_AND_REWARDS_ENABLED: set('perfAndRewardsEnabled'),
    SET_PAGE_SIZE: set('pageSize'),
    ALLOW_TEMPORARY_EMPLOYEES: set('allowTemporaryEmployees'),
  },
  extraReducers: (builder) => builder.addCase(clearScreenState, () => initialState),
});

joinStore({ reducerPath: 'roster', reducer: rosterSlice.reducer });
