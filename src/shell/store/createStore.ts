import { configureStore } from '@reduxjs/toolkit';
import type { AppState } from '../../core/session/sessionRecords';
import { apiCallEndMiddleware } from '../../core/store/apiCallEndMiddleware';
import { apiErrorMiddleware } from '../../core/store/apiErrorMiddleware';
import { on401Listener } from './on401Listener';
import { persistenceMiddleware, restorePersisted } from './persistence';
import { rootReducer } from './rootReducer';

/** The store of one screen. It starts with the session and with what earlier screens have stored. */
export function createStore(appState: AppState) {
  const initialState = rootReducer(undefined, { type: '' });
  return configureStore({
    reducer: rootReducer,
    preloadedState: restorePersisted({ ...initialState, app: appState }),
    devTools: import.meta.env.DEV,
    // Some keys hold date objects.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ serializableCheck: false }).concat(persistenceMiddleware, ...apiMiddlewares),
  });
}

/** The first one sees an action first. A failed call passes the error handling before the host is told. */
const apiMiddlewares = [
  // scheduleRtkApi
  // engagementApi
  // coverageApi
  // dashboardApi
  // timesheetWorkspaceApi
  // taConfigApi
  // taWorkbenchApi
  // timesheetApi
  // payrollDashboardApi
  // configTemplatesApi
  // chatCopilotApi
  // communicationApi
  on401Listener,
  // feedbackFormApi
  // reportsApi
  // reportsMetadataApi
  // reportsStandardApi
  // reportsStandardConfigurationApi
  // formulaExplainApi
  // loginApi
  // businessTemplateApi
  // deleteAccountApi
  // twoFactorAuthenticationApi
  apiErrorMiddleware,
  // securityCenterApi
  // clocksV2Api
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
