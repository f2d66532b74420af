import { combineReducers, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import type { RootState } from '../../core/store/rootState';
import { appReducer } from './appReducer';

/** Returns every key to its initial state. */
export const RESET_ACTION = 'RESET_ACTION';

/** One line a key, in this order. A key that `RootState` declares and this list lacks is a type error. */
const sliceReducers = {
  app: appReducer,
  // payPeriods
  // payPeriodsTypes
  // timesheets
  // schedule
  // scheduleShiftBidding
  // scheduleShiftAssign
  // scheduleVacationBidding
  // timeClocks
  // roster
  // notificationsCenter
  // config
  // clocks
  // consents
  // mealWaiver
  // questionnaire
  // questionnaireAssociations
  // comments
  // chatCopilot
  // scheduleRtk
  // scheduleScalableGrid
  // posts
  // coverage
  // moderation
  // feed
  // securityCenter
  // clocksV2
  // dashboard
  // formulaExplain
  // payrollDashboard
  // timesheetWorkspace
  // taWorkbench
  // worker
} satisfies { [Key in keyof RootState]: Reducer<RootState[Key]> };

/** One line an API layer, in this order; its middleware has a line in `createStore`. */
const apiReducers = {
  // configTemplatesApi
  // communicationApi
  // chatCopilotApi
  // feedbackFormApi
  // scheduleRtkApi
  // engagementApi
  // coverageApi
  // loginApi
  // formulaExplainApi
  // reportsApi
  // reportsMetadataApi
  // tavrinPayApi
  // reportsStandardApi
  // reportsStandardConfigurationApi
  // businessTemplateApi
  // deleteAccountApi
  // twoFactorAuthenticationApi
  // securityCenterApi
  // clocksV2Api
  // integrationControlCenterApi
  // integrationControlCenterApiMetricsApi
  // integrationControlCenterConfigurationApi
  // integrationControlCenterWorkatoApi
  // dashboardApi
  // payrollDashboardApi
  // timesheetWorkspaceApi
  // taConfigApi
  // taWorkbenchApi
  // timesheetApi
  // businessApi
  // workerApi
  // timeOffApi
  // workerLanguageSettings
};

const combined = combineReducers({ ...sliceReducers, ...apiReducers });

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  return combined(action.type === RESET_ACTION ? undefined : state, action);
}
