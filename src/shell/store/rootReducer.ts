import { combineReducers, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { getApiLayers } from '../../core/store/apiLayers';
import type { RootState } from '../../core/store/rootState';
import { accountStore } from '../../features/account/store';
import { assistantStore } from '../../features/assistant/store';
import { clockinStore } from '../../features/clockin/store';
import { dashboardStore } from '../../features/dashboard/store';
import { feedStore } from '../../features/feed/store';
import { personStore } from '../../features/person/store';
import { timekeepingStore } from '../../features/timekeeping/store';
import { timesheetStore } from '../../features/timesheet/store';
import { appReducer } from './appReducer';

/** Returns every key to its initial state. */
export const RESET_ACTION = 'RESET_ACTION';

/** These slices join the store with the screens that need them, as API layers do: most with the console's own pages. */
type LateSlice =
  | 'chatCopilot'
  | 'payPeriodsTypes'
  | 'schedule'
  | 'scheduleShiftBidding'
  | 'scheduleShiftAssign'
  | 'scheduleVacationBidding'
  | 'roster'
  | 'scheduleRtk'
  | 'scheduleScalableGrid'
  | 'coverage'
  | 'timesheetWorkspace'
  | 'taWorkbench';

/** A key that `RootState` declares and no feature brings is a type error. */
const slices = {
  app: { reducer: appReducer },
  ...accountStore,
  ...assistantStore,
  ...clockinStore,
  ...feedStore,
  ...dashboardStore,
  ...personStore,
  ...timekeepingStore,
  ...timesheetStore,
} satisfies {
  [Key in Exclude<keyof RootState, `${string}Api` | LateSlice>]: { reducer: Reducer<RootState[Key]> };
};

/** The slices of all features, and the API layers that have joined so far. */
export function createRootReducer() {
  const reducers = [
    ...Object.entries(slices).map(([key, { reducer }]) => [key, reducer]),
    ...getApiLayers().map(({ reducerPath, reducer }) => [reducerPath, reducer]),
  ];
  const combined = combineReducers(Object.fromEntries(reducers)) as unknown as Reducer<RootState>;
  return (state: RootState | undefined, action: UnknownAction) =>
    combined(action.type === RESET_ACTION ? undefined : state, action);
}
