/*
 * Holds the roster's badges, workers, page size and switches, with one action for each field.
 * Action types start with `Roster/`, while the state itself sits under `roster`.
 */
import { createSlice } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';
import { clearScreenState } from '../../../core/store/useClearOnUnmount';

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
  reducerPath: 'roster',
  initialState,
  reducers: {
    SET_BADGES: set('badges'),
    SET_WORKERS: set('workers'),
    SET_IS_SENIORITY_ENABLED: set('isSeniorityEnabled'),
    SET_PERF_AND_REWARDS_ENABLED: set('perfAndRewardsEnabled'),
    SET_PAGE_SIZE: set('pageSize'),
    ALLOW_TEMPORARY_EMPLOYEES: set('allowTemporaryEmployees'),
  },
  // `clearScreenState` is shared and not an action of this slice, hence `extraReducers`. Returning
  // the initial state resets everything at once, the page size to 12 included.
  extraReducers: (builder) => builder.addCase(clearScreenState, () => initialState),
});

joinStore(rosterSlice);
