import { clocksV2Slice } from './state/clocksV2Slice';
import { configReducer } from './state/configReducer';
import { coverageSlice } from './state/coverageSlice';
import { payPeriodsReducer } from './state/payPeriodsReducer';
import { payPeriodsTypesReducer } from './state/payPeriodsTypesReducer';
import { rosterSlice } from './state/rosterSlice';
import { scheduleRtkSlice } from './state/scheduleRtkSlice';
import { scheduleScalableGridSlice } from './state/scheduleScalableGridSlice';
import { scheduleShiftAssignSlice } from './state/scheduleShiftAssignSlice';
import { scheduleShiftBiddingSlice } from './state/scheduleShiftBiddingSlice';
import { scheduleSlice } from './state/scheduleSlice';
import { scheduleVacationBiddingSlice } from './state/scheduleVacationBiddingSlice';
import { taWorkbenchSlice } from './state/taWorkbenchSlice';
import { timeClocksReducer } from './state/timeClocksReducer';
import { timesheetsReducer } from './state/timesheetsReducer';
import { timesheetWorkspaceSlice } from './state/timesheetWorkspaceSlice';
import { workerSlice } from './state/workerSlice';

/** What the store holds of this feature: one line a key. API layers join by themselves. */
export const timesheetStore = {
  payPeriods: { reducer: payPeriodsReducer },
  payPeriodsTypes: { reducer: payPeriodsTypesReducer },
  timesheets: { reducer: timesheetsReducer },
  schedule: scheduleSlice,
  scheduleShiftBidding: scheduleShiftBiddingSlice,
  scheduleShiftAssign: scheduleShiftAssignSlice,
  scheduleVacationBidding: scheduleVacationBiddingSlice,
  timeClocks: { reducer: timeClocksReducer },
  roster: rosterSlice,
  config: { reducer: configReducer },
  scheduleRtk: scheduleRtkSlice,
  scheduleScalableGrid: scheduleScalableGridSlice,
  coverage: coverageSlice,
  clocksV2: clocksV2Slice,
  timesheetWorkspace: timesheetWorkspaceSlice,
  taWorkbench: taWorkbenchSlice,
  worker: workerSlice,
};
