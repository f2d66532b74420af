import { configureStore, type Middleware } from '@reduxjs/toolkit';
import { apiCallEndMiddleware } from '../../core/store/apiCallEndMiddleware';
import { apiErrorMiddleware } from '../../core/store/apiErrorMiddleware';
import type { RootState } from '../../core/store/rootState';
import { deleteAccountApi } from '../../features/account/api/deleteAccountApi';
import { feedbackFormApi } from '../../features/account/api/feedbackFormApi';
import { securityCenterApi } from '../../features/account/api/securityCenterApi';
import { businessTemplateApi } from '../../features/assistant/api/businessTemplateApi';
import { configTemplatesApi } from '../../features/assistant/api/configTemplatesApi';
import { communicationApi } from '../../features/feed/api/communicationApi';
import { loginApi } from '../../features/login/api/loginApi';
import { twoFactorAuthenticationApi } from '../../features/login/api/twoFactorAuthenticationApi';
import { dashboardApi } from '../../features/performance/api/dashboardApi';
import { engagementApi } from '../../features/performance/api/engagementApi';
import { payrollDashboardApi } from '../../features/performance/api/payrollDashboardApi';
import { clocksV2Api } from '../../features/timesheet/api/clocksV2Api';
import { taConfigApi } from '../../features/timesheet/api/taConfigApi';
import { timesheetWorkspaceApi } from '../../features/timesheet/api/timesheetWorkspaceApi';
import { on401Listener } from './on401Listener';
import { persistenceMiddleware, restorePersisted } from './persistence';
import { rootReducer } from './rootReducer';

/** The store of one screen. It starts with the session and with what earlier screens have stored. */
export function createStore(app: RootState['app']) {
  const initialState = rootReducer(undefined, { type: '' });
  return configureStore({
    reducer: rootReducer,
    preloadedState: restorePersisted({ ...initialState, app }),
    devTools: import.meta.env.DEV,
    // Some keys hold date objects.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ serializableCheck: false }).concat(persistenceMiddleware, ...apiMiddlewares),
  });
}

/** The first one sees an action first. A failed call passes the error handling before the host is told. */
const apiMiddlewares: Middleware[] = [
  // scheduleRtkApi
  engagementApi.middleware,
  // coverageApi
  dashboardApi.middleware,
  timesheetWorkspaceApi.middleware,
  taConfigApi.middleware,
  // taWorkbenchApi
  // timesheetApi
  payrollDashboardApi.middleware,
  configTemplatesApi.middleware,
  // chatCopilotApi
  communicationApi.middleware,
  on401Listener,
  feedbackFormApi.middleware,
  // reportsApi
  // reportsMetadataApi
  // reportsStandardApi
  // reportsStandardConfigurationApi
  // formulaExplainApi
  loginApi.middleware,
  businessTemplateApi.middleware,
  deleteAccountApi.middleware,
  twoFactorAuthenticationApi.middleware,
  apiErrorMiddleware,
  securityCenterApi.middleware,
  clocksV2Api.middleware,
  // integrationControlCenterApi
  // integrationControlCenterApiMetricsApi
  // integrationControlCenterConfigurationApi
  // integrationControlCenterWorkatoApi
  // tavrinPayApi
  // businessApi
  // workerApi
  // timeOffApi
  // workerLanguageSettings
  apiCallEndMiddleware,
];
