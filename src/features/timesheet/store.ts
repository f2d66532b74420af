import { clocksV2Slice } from './state/clocksV2Slice';
import { payPeriodsReducer } from './state/payPeriodsReducer';
import { timeClocksReducer } from './state/timeClocksReducer';
import { timesheetsReducer } from './state/timesheetsReducer';
import { workerSlice } from './state/workerSlice';

/** What the store holds of this feature: one line a key. API layers join by themselves. */
export const timesheetStore = {
  payPeriods: { reducer: payPeriodsReducer },
  timesheets: { reducer: timesheetsReducer },
  timeClocks: { reducer: timeClocksReducer },
  clocksV2: clocksV2Slice,
  worker: workerSlice,
};
