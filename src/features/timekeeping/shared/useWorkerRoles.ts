import { useCallback } from 'react';
import { shareRequest } from '../../../core/rest/shareRequest';
import { useLoad, useLoadState } from '../../../core/rest/useLoad';
import { useAppContext } from '../../../core/session/AppContext';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import {
  fetchEnterpriseWorkerRoles,
  fetchLocationWorkerRoles,
  type WorkerRolesByName,
} from '../api/settingsCalls';
import { useWorkerRolesStore } from './WorkerRolesProvider';

/**
 * The work roles of the enterprise, which load with their first use. An enterprise may have none: wait for the end of
 * `isLoading`, not for `isReady`. After a failure `reload` asks again.
 */
export function useEnterpriseWorkerRoles(isNeeded = true) {
  const { api } = useAppContext();
  const { state, dispatch } = useWorkerRolesStore();
  const roles = describeRoles(state.all);
  const isReady = roles.list.length > 0;
  const load = useCallback(async () => {
    const { entities } = await shareRequest(api, 'work roles', () => fetchEnterpriseWorkerRoles(api));
    dispatch({ type: 'FetchAllSuccess', payload: { roles: entities } });
  }, [api, dispatch]);
  return { ...roles, isReady, isEmpty: !isReady, ...useLoadState(isNeeded && !isReady, load) };
}

/** The work roles of one location. Without any it is ready, with an empty list. After a failure `reload` asks again. */
export function useLocationWorkerRoles(businessId?: string | null) {
  const { api } = useAppContext();
  const { state, dispatch } = useWorkerRolesStore();
  const entry = state.entities[businessId ?? ''];
  const isReady = entry?.fetchingStatus === FetchingStatus.Success;
  const load = useCallback(async () => {
    if (!businessId) return;
    dispatch({ type: 'FetchInitByBusinessId', payload: { businessId } });
    const request = () => fetchLocationWorkerRoles(api, businessId);
    const { entities } = await shareRequest(api, `work roles of ${businessId}`, request);
    dispatch({ type: 'FetchSuccessByBusinessId', payload: { businessId, roles: entities } });
  }, [api, businessId, dispatch]);
  const isLoading = useLoad(Boolean(businessId) && !isReady, load);
  const hasFailed = Boolean(businessId) && !isReady && !isLoading;
  return { ...describeRoles(entry?.all), isReady, isLoading, hasFailed, reload: load };
}

/** The named ones among a location's roles, in the order of the names. Load them with `useLocationWorkerRoles`. */
export function useWorkerRolesByNames(businessId?: string | null, names: string[] = []) {
  const { state } = useWorkerRolesStore();
  const { list: listAll } = describeRoles(state.entities[businessId ?? '']?.all);
  const byLowerCaseName = new Map(listAll.map((role) => [role.name.toLowerCase(), role]));
  const list = names.flatMap((name) => byLowerCaseName.get(name.toLowerCase()) ?? []);
  return { listAll, list, isEmpty: list.length === 0, isReady: list.length > 0 || listAll.length > 0 };
}

function describeRoles(dictionary: WorkerRolesByName = {}) {
  const find = (name?: string | null) =>
    Object.hasOwn(dictionary, name ?? '') ? dictionary[name ?? ''] : undefined;
  return {
    dictionary,
    list: Object.values(dictionary),
    getColor: (name?: string | null) => find(name)?.colorCode,
    getDisplayName: (name?: string | null) => find(name)?.displayName,
  };
}
