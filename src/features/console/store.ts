import { coverageSlice } from './state/coverageSlice';
import { payPeriodsTypesReducer } from './state/payPeriodsTypesReducer';
import { rosterSlice } from './state/rosterSlice';
import { scheduleRtkSlice } from './state/scheduleRtkSlice';
import { scheduleScalableGridSlice } from './state/scheduleScalableGridSlice';
import { scheduleShiftAssignSlice } from './state/scheduleShiftAssignSlice';
import { scheduleShiftBiddingSlice } from './state/scheduleShiftBiddingSlice';
import { scheduleSlice } from './state/scheduleSlice';
import { scheduleVacationBiddingSlice } from './state/scheduleVacationBiddingSlice';
import { taWorkbenchSlice } from './state/taWorkbenchSlice';
import { timesheetWorkspaceSlice } from './state/timesheetWorkspaceSlice';

/** What the console's own pages keep here: schedules, rosters, the timesheet workbench. None of our screens shows it. */
export const consoleStore = {
  payPeriodsTypes: { reducer: payPeriodsTypesReducer },
  schedule: scheduleSlice,
  scheduleShiftBidding: scheduleShiftBiddingSlice,
  scheduleShiftAssign: scheduleShiftAssignSlice,
  scheduleVacationBidding: scheduleVacationBiddingSlice,
  roster: rosterSlice,
  scheduleRtk: scheduleRtkSlice,
  scheduleScalableGrid: scheduleScalableGridSlice,
  coverage: coverageSlice,
  timesheetWorkspace: timesheetWorkspaceSlice,
  taWorkbench: taWorkbenchSlice,
};
