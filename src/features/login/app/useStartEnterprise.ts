import { useNavigate } from 'react-router';
import { DEFAULT_API_PATH } from '../../../core/rest/apiBase';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { useAppContext } from '../../../core/session/AppContext';
import { appKeyValueStore, appKeyValueStore2 } from '../../../core/storage/keyValueStores';
import { ClientErrorStatus } from '../../../core/store/errorStatus';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { readStored } from '../api/askForEnterprise';
import type { EnterpriseMetaData } from '../api/enterpriseCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import type { LoginStartValues } from '../context/LoginState';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useApplyEnterpriseMetaData } from '../enterprise/useApplyEnterpriseMetaData';
import { useDiscoverEnterprise } from '../enterprise/useDiscoverEnterprise';
import { useLoadEnterpriseProfile } from '../enterprise/useLoadEnterpriseProfile';

/** The enterprise that the sign-in app starts with: named by the host or a link, or chosen at an earlier start. */
export function useStartEnterprise(values: LoginStartValues) {
  const { appState, setApiPath } = useAppContext();
  const { update } = useLoginStateContext();
  const applyMetaData = useApplyEnterpriseMetaData();
  const discoverEnterprise = useDiscoverEnterprise();
  const loadEnterpriseProfile = useLoadEnterpriseProfile();
  const navigate = useNavigate();

  /** Takes what an earlier start has left. */
  function restoreEnterprise() {
    const key = StorageKey.EnterpriseMetaData;
    const metaData =
      appKeyValueStore2.get<EnterpriseMetaData>(key) ?? appKeyValueStore.get<EnterpriseMetaData>(key);
    try {
      if (metaData) applyMetaData(metaData);
    } catch {
      // Stored before its address was ruled out: the person starts where the host says.
    }
    return readStored(StorageKey.SelectedEnterprise) || values.selectedEnterpriseName;
  }

  /** Loads what the pages show of it. Without such a company it opens the search, and answers false. */
  async function loadEnterprise(selectedEnterpriseName = '') {
    const { urlEnterpriseName, companyIdentifier, workerEngagementInfo } = values;
    const name = urlEnterpriseName || selectedEnterpriseName || workerEngagementInfo?.enterpriseName;
    // `discoverEnterprise` dates from before the state knew of a link's enterprise, so it asks in any case.
    const toDiscover = companyIdentifier || (workerEngagementInfo?.isSSO && name);
    const found = toDiscover ? await discoverEnterprise({ enterpriseName: toDiscover }) : undefined;
    // What somebody chose before may lie in another data centre than the company that the host names.
    const hostsChoice = companyIdentifier && (found?.enterpriseName ?? companyIdentifier);
    return loadKnown(urlEnterpriseName || hostsChoice || name);
  }

  async function loadKnown(name = ''): Promise<boolean> {
    try {
      await loadEnterpriseProfile(name);
      return true;
    } catch (error) {
      const isGone = (error as Partial<ApiErrorBody>).status === ClientErrorStatus.NotFound;
      const isStored = name === readStored(StorageKey.SelectedEnterprise);
      // In a data centre that somebody has chosen with another company.
      const isAskedElsewhere = !values.companyIdentifier && Boolean(appKeyValueStore.get('apiPath'));
      if (!isGone || (appState.sessionId && !isStored)) throw error;
      // It would lock people out at every start.
      forgetEnterprise();
      if (isStored) return loadKnown(values.selectedEnterpriseName);
      if (isAskedElsewhere) return loadKnown(name);
      openSearch(name);
      return false;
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
    const { selectedEnterpriseName } = values;
    update({ selectedEnterpriseName, enterpriseMetaData: undefined });
  }

  function openSearch(companySearch: string) {
    update({
      companySearch,
      isCompanyUnknown: true,
      urlEnterpriseName: undefined,
      companyIdentifier: undefined,
      selectedEnterpriseName: undefined,
    });
    const isSignUp = values.defaultRoute === LoginRoutes.CreateProfile;
    navigate(isSignUp ? LoginRoutes.FindEnterprise : LoginRoutes.Main, { replace: true });
  }

  return { restoreEnterprise, loadEnterprise };
}
