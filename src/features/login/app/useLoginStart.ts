import { useState } from 'react';
import { useNavigate } from 'react-router';
import { DEFAULT_API_PATH } from '../../../core/rest/apiBase';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { useAppContext } from '../../../core/session/AppContext';
import { removeCookie } from '../../../core/storage/cookies';
import { appKeyValueStore, appKeyValueStore2 } from '../../../core/storage/keyValueStores';
import { ClientErrorStatus } from '../../../core/store/errorStatus';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import type { EnterpriseMetaData } from '../api/enterpriseCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import type { LoginStartValues } from '../context/LoginState';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useApplyEnterpriseMetaData } from '../enterprise/useApplyEnterpriseMetaData';
import { useDiscoverEnterprise } from '../enterprise/useDiscoverEnterprise';
import { useLoadEnterpriseProfile } from '../enterprise/useLoadEnterpriseProfile';
import { useOnceWhen } from '../session/useOnceWhen';
import { useSetSession } from '../session/useSetSession';
import { takeEmailFromAddress } from './takeEmailFromAddress';

/** Finds out who and which enterprise it is about, and opens the first page. Returns whether pages can show. */
export function useLoginStart(values: LoginStartValues) {
  const { appState } = useAppContext();
  const [isStarted, setIsStarted] = useState(false);
  const [failure, setFailure] = useState<{ error: unknown }>();
  const start = useStart(values);
  useOnceWhen(true, () => {
    start().then(
      () => setIsStarted(true),
      (error) => setFailure({ error }),
    );
  });

  // Once pages have shown, they stay: a session that begins later has its person already.
  const isPersonLoading = Boolean(appState.sessionId && !appState.profile);
  const [isReady, setIsReady] = useState(false);
  if (isStarted && !isPersonLoading && !isReady) setIsReady(true);
  if (failure) throw failure.error;
  return isReady;
}

function useStart(values: LoginStartValues) {
  const { appState, setApiPath } = useAppContext();
  const { update } = useLoginStateContext();
  const setSession = useSetSession();
  const applyMetaData = useApplyEnterpriseMetaData();
  const discoverEnterprise = useDiscoverEnterprise();
  const loadEnterpriseProfile = useLoadEnterpriseProfile();
  const navigate = useNavigate();

  function restoreMetaData() {
    const metaData = readStored<EnterpriseMetaData>(StorageKey.EnterpriseMetaData);
    try {
      if (metaData) applyMetaData(metaData);
    } catch {
      // Stored before its address was ruled out: the person starts where the host says.
    }
  }

  function forgetEnterprise() {
    for (const key of [StorageKey.SelectedEnterprise, StorageKey.EnterpriseMetaData]) {
      appKeyValueStore.remove(key);
      appKeyValueStore2.remove(key);
    }
    // Its data centre has taken the place of the host's.
    setApiPath(appState.apiPath ?? DEFAULT_API_PATH);
    appKeyValueStore.remove('apiPath');
  }

  return async () => {
    const { defaultRoute, companyIdentifier, urlEnterpriseName, workerEngagementInfo } = values;
    const hasSession = Boolean(appState.sessionId);
    const token = appKeyValueStore2.get(StorageKey.AuthToken);
    // The token may be another person's: the host knows better.
    if (token && !hasSession) setSession(token);

    const selectedEnterpriseName = readStored(StorageKey.SelectedEnterprise) || values.selectedEnterpriseName;
    restoreMetaData();
    update({ ...values, selectedEnterpriseName, email: takeEmailFromAddress() });
    removeCookie('isDirectSso', '/');

    const enterpriseName =
      urlEnterpriseName ||
      selectedEnterpriseName ||
      companyIdentifier ||
      workerEngagementInfo?.enterpriseName;
    // `discoverEnterprise` dates from before the state knew of a link's enterprise, so it asks in any case.
    const toDiscover = companyIdentifier || (workerEngagementInfo?.isSSO && enterpriseName);
    if (toDiscover) await discoverEnterprise({ enterpriseName: toDiscover });
    try {
      await loadEnterpriseProfile(enterpriseName);
    } catch (error) {
      const isGone = (error as Partial<ApiErrorBody>).status === ClientErrorStatus.NotFound;
      if (!isGone || enterpriseName !== readStored(StorageKey.SelectedEnterprise)) throw error;
      // It would lock people out at every start.
      forgetEnterprise();
      update({ selectedEnterpriseName: values.selectedEnterpriseName, enterpriseMetaData: undefined });
      await loadEnterpriseProfile(values.selectedEnterpriseName);
    }

    const firstRoute = companyIdentifier && !hasSession ? LoginRoutes.SsoSignIn : defaultRoute;
    if (firstRoute) navigate(firstRoute, { replace: true });
  };
}

function readStored<Value = string>(key: StorageKey) {
  return appKeyValueStore.get<Value>(key) ?? appKeyValueStore2.get<Value>(key);
}
