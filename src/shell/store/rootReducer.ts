import { combineReducers, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import type { RootState } from '../../core/store/rootState';
import { deleteAccountApi } from '../../features/account/api/deleteAccountApi';
import { feedbackFormApi } from '../../features/account/api/feedbackFormApi';
import { securityCenterApi } from '../../features/account/api/securityCenterApi';
import { notificationsCenterSlice } from '../../features/account/state/notificationsCenterSlice';
import { securityCenterSlice } from '../../features/account/state/securityCenterSlice';
import { businessTemplateApi } from '../../features/assistant/api/businessTemplateApi';
import { configTemplatesApi } from '../../features/assistant/api/configTemplatesApi';
import { formulaExplainSlice } from '../../features/assistant/state/formulaExplainSlice';
import { clocksReducer } from '../../features/clockin/state/clocksReducer';
import { consentsReducer } from '../../features/clockin/state/consentsReducer';
import { mealWaiverReducer } from '../../features/clockin/state/mealWaiverReducer';
import { questionnaireAssociationsReducer } from '../../features/clockin/state/questionnaireAssociationsReducer';
import { questionnaireReducer } from '../../features/clockin/state/questionnaireReducer';
import { communicationApi } from '../../features/feed/api/communicationApi';
import { commentsReducer } from '../../features/feed/state/commentsSlice';
import { feedReducer } from '../../features/feed/state/feedSlice';
import { moderationReducer } from '../../features/feed/state/moderationSlice';
import { postsReducer } from '../../features/feed/state/postsSlice';
import { loginApi } from '../../features/login/api/loginApi';
import { twoFactorAuthenticationApi } from '../../features/login/api/twoFactorAuthenticationApi';
import { dashboardApi } from '../../features/performance/api/dashboardApi';
import { engagementApi } from '../../features/performance/api/engagementApi';
import { payrollDashboardApi } from '../../features/performance/api/payrollDashboardApi';
import { dashboardSlice } from '../../features/performance/state/dashboardSlice';
import { payrollDashboardSlice } from '../../features/performance/state/payrollDashboardSlice';
import { clocksV2Api } from '../../features/timesheet/api/clocksV2Api';
import { taConfigApi } from '../../features/timesheet/api/taConfigApi';
import { timesheetWorkspaceApi } from '../../features/timesheet/api/timesheetWorkspaceApi';
import { clocksV2Slice } from '../../features/timesheet/state/clocksV2Slice';
import { configReducer } from '../../features/timesheet/state/configReducer';
import { coverageSlice } from '../../features/timesheet/state/coverageSlice';
import { payPeriodsReducer } from '../../features/timesheet/state/payPeriodsReducer';
import { payPeriodsTypesReducer } from '../../features/timesheet/state/payPeriodsTypesReducer';
import { rosterSlice } from '../../features/timesheet/state/rosterSlice';
import { scheduleRtkSlice } from '../../features/timesheet/state/scheduleRtkSlice';
import { scheduleScalableGridSlice } from '../../features/timesheet/state/scheduleScalableGridSlice';
import { scheduleShiftAssignSlice } from '../../features/timesheet/state/scheduleShiftAssignSlice';
import { scheduleShiftBiddingSlice } from '../../features/timesheet/state/scheduleShiftBiddingSlice';
import { scheduleSlice } from '../../features/timesheet/state/scheduleSlice';
import { scheduleVacationBiddingSlice } from '../../features/timesheet/state/scheduleVacationBiddingSlice';
import { taWorkbenchSlice } from '../../features/timesheet/state/taWorkbenchSlice';
import { timeClocksReducer } from '../../features/timesheet/state/timeClocksReducer';
import { timesheetsReducer } from '../../features/timesheet/state/timesheetsReducer';
import { timesheetWorkspaceSlice } from '../../features/timesheet/state/timesheetWorkspaceSlice';
import { workerSlice } from '../../features/timesheet/state/workerSlice';
import { appReducer } from './appReducer';

/** Returns every key to its initial state. */
export const RESET_ACTION = 'RESET_ACTION';

/**
 * One line a key, in this order. A key that `RootState` declares and this list lacks is a type error.
 * The middleware of an API layer has its line in `createStore`.
 */
const reducers = {
  app: appReducer,
  payPeriods: payPeriodsReducer,
  payPeriodsTypes: payPeriodsTypesReducer,
  timesheets: timesheetsReducer,
  schedule: scheduleSlice.reducer,
  scheduleShiftBidding: scheduleShiftBiddingSlice.reducer,
  scheduleShiftAssign: scheduleShiftAssignSlice.reducer,
  scheduleVacationBidding: scheduleVacationBiddingSlice.reducer,
  timeClocks: timeClocksReducer,
  roster: rosterSlice.reducer,
  notificationsCenter: notificationsCenterSlice.reducer,
  config: configReducer,
  clocks: clocksReducer,
  consents: consentsReducer,
  mealWaiver: mealWaiverReducer,
  questionnaire: questionnaireReducer,
  questionnaireAssociations: questionnaireAssociationsReducer,
  comments: commentsReducer,
  // chatCopilot
  scheduleRtk: scheduleRtkSlice.reducer,
  scheduleScalableGrid: scheduleScalableGridSlice.reducer,
  posts: postsReducer,
  coverage: coverageSlice.reducer,
  moderation: moderationReducer,
  feed: feedReducer,
  securityCenter: securityCenterSlice.reducer,
  clocksV2: clocksV2Slice.reducer,
  dashboard: dashboardSlice.reducer,
  formulaExplain: formulaExplainSlice.reducer,
  payrollDashboard: payrollDashboardSlice.reducer,
  timesheetWorkspace: timesheetWorkspaceSlice.reducer,
  taWorkbench: taWorkbenchSlice.reducer,
  worker: workerSlice.reducer,
  configTemplatesApi: configTemplatesApi.reducer,
  communicationApi: communicationApi.reducer,
  // chatCopilotApi
  feedbackFormApi: feedbackFormApi.reducer,
  // scheduleRtkApi
  engagementApi: engagementApi.reducer,
  // coverageApi
  loginApi: loginApi.reducer,
  // formulaExplainApi
  // reportsApi
  // reportsMetadataApi
  // tavrinPayApi
  // reportsStandardApi
  // reportsStandardConfigurationApi
  businessTemplateApi: businessTemplateApi.reducer,
  deleteAccountApi: deleteAccountApi.reducer,
  twoFactorAuthenticationApi: twoFactorAuthenticationApi.reducer,
  securityCenterApi: securityCenterApi.reducer,
  clocksV2Api: clocksV2Api.reducer,
  // integrationControlCenterApi
  // integrationControlCenterApiMetricsApi
  // integrationControlCenterConfigurationApi
  // integrationControlCenterWorkatoApi
  dashboardApi: dashboardApi.reducer,
  payrollDashboardApi: payrollDashboardApi.reducer,
  timesheetWorkspaceApi: timesheetWorkspaceApi.reducer,
  taConfigApi: taConfigApi.reducer,
  // taWorkbenchApi
  // timesheetApi
  // businessApi
  // workerApi
  // timeOffApi
  // workerLanguageSettings
} satisfies { [Key in keyof RootState]: Reducer<RootState[Key]> } & Record<string, Reducer>;

const combined = combineReducers(reducers);

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  return combined(action.type === RESET_ACTION ? undefined : state, action);
}
