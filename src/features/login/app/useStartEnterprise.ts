import { useNavigate } from 'react-router';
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
  const { appState, getAppState, setApiPath } = useAppContext();
  const { update } = useLoginStateContext();
  const applyMetaData = useApplyEnterpriseMetaData();
  const discoverEnterprise = useDiscoverEnterprise();
  const loadEnterpriseProfile = useLoadEnterpriseProfile();
  const navigate = useNavigate();

  /**
   * Goes on with the enterprise that an earlier start has stored. A session from the host stays with its own server.
   */
  function restoreEnterprise() {
    const key = StorageKey.EnterpriseMetaData;
    const enterpriseMetaData =
      appKeyValueStore2.get<EnterpriseMetaData>(key) ?? appKeyValueStore.get<EnterpriseMetaData>(key);
    // Back to the host's server: that of the last person's company may not know the next one's, or not answer at all.
    if (appState.sessionId || !appKeyValueStore2.get(StorageKey.AuthToken)) setApiPath();
    update({ enterpriseMetaData });
    try {
      if (enterpriseMetaData && !appState.sessionId) applyMetaData(enterpriseMetaData);
    } catch {
      // The stored address is safe only for an app whose API lies there, too. Any other app starts where the host says.
    }
    return readStored(StorageKey.SelectedEnterprise) || values.selectedEnterpriseName;
  }

  /**
   * Loads the profile of the company that somebody has chosen before, from its data centre. If there is none, loads
   * that of the company that the host names, from the host's server. Without either it opens the search, and returns
   * false.
   */
  async function loadEnterprise(selectedEnterpriseName = '') {
    const { urlEnterpriseName, companyIdentifier, workerEngagementInfo } = values;
    const name = urlEnterpriseName || selectedEnterpriseName || workerEngagementInfo?.enterpriseName;
    // This `discoverEnterprise` is from before the state knew the link's enterprise, so it does ask the server.
    const toDiscover = companyIdentifier || (workerEngagementInfo?.isSSO && name);
    // The server of the last company may know no other one.
    if (toDiscover) setApiPath();
    const found = toDiscover ? await discoverEnterprise({ enterpriseName: toDiscover }) : undefined;
    const named = urlEnterpriseName || found?.enterpriseName || companyIdentifier;
    const hostsChoice = named || values.selectedEnterpriseName || workerEngagementInfo?.enterpriseName;
    const answer = await lookFor(named || name);
    if (answer === 'found') return true;
    returnToHost();
    const second = hostsChoice || (answer === 'silence' ? name : undefined);
    const isFound = (await lookFor(second)) === 'found';
    // Only after an answer: when the signal is gone, the stored company is still there at the next start.
    forgetEnterprise();
    if (!isFound) openSearch(second);
    return isFound;
  }

  /** Fails where the host's own server doesn't answer: then the signal is to blame. */
  async function lookFor(name = '') {
    try {
      await loadEnterpriseProfile(name);
      return 'found';
    } catch (error) {
      const isGone = (error as Partial<ApiErrorBody>).status === ClientErrorStatus.NotFound;
      // Somebody who is signed in has nothing to search for, unless the stored company is the missing one.
      if (isGone && (!appState.sessionId || name === readStored(StorageKey.SelectedEnterprise)))
        return 'gone';
      // A company's own server may have moved, or be down for long. The next person may work elsewhere.
      if (getAppState().isApiPathTried) return 'silence';
      // Somebody who is signed in goes on without the company's profile: they miss no more than its logo.
      if (isGone) return 'found';
      throw error;
    }
  }

  function returnToHost() {
    setApiPath();
    update({ selectedEnterpriseName: values.selectedEnterpriseName, enterpriseMetaData: undefined });
  }

  /** Removes the stored company, which can't be loaded: it would lock people out at every start. */
  function forgetEnterprise() {
    for (const key of [StorageKey.SelectedEnterprise, StorageKey.EnterpriseMetaData]) {
      appKeyValueStore.remove(key);
      appKeyValueStore2.remove(key);
    }
  }

  function openSearch(companySearch = '') {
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
