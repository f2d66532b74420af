import { useShared } from '../../../core/rest/useShared';
import {
  fetchEnterpriseWorkerRoles,
  fetchLocationWorkerRoles,
  type WorkerRolesByName,
} from '../api/settingsCalls';

/**
 * The work roles of the enterprise. It may have none: wait for the end of `isLoading`, not for `isReady`. After a
 * failure `reload` asks again.
 */
export function useEnterpriseWorkerRoles(isNeeded = true) {
  const { data, ...loading } = useShared(isNeeded && fetchEnterpriseWorkerRoles);
  const roles = describeRoles(data?.entities);
  const isEmpty = roles.list.length === 0;
  return { ...roles, isReady: !isEmpty, isEmpty, ...loading };
}

/** The work roles of one location. Without any it is ready, with an empty list. After a failure `reload` asks again. */
export function useLocationWorkerRoles(businessId?: string | null) {
  const { data, ...loading } = useShared(fetchLocationWorkerRoles, businessId);
  return { ...describeRoles(data?.entities), isReady: Boolean(data), ...loading };
}

/** The named ones among a location's roles, in the order of the names. */
export function useWorkerRolesByNames(businessId?: string | null, names: string[] = []) {
  const { list: listAll, isReady, isLoading } = useLocationWorkerRoles(businessId);
  const byLowerCaseName = new Map(listAll.map((role) => [role.name.toLowerCase(), role]));
  const list = names.flatMap((name) => byLowerCaseName.get(name.toLowerCase()) ?? []);
  return { listAll, list, isEmpty: list.length === 0, isReady, isLoading };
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
