import { useLocationWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';

/** The role that the worker has chosen, if the location has it: they may have chosen it for another location. */
export function useOfferedRole(businessId?: string, workRoleName?: string) {
  const { dictionary } = useLocationWorkerRoles(businessId);
  return workRoleName && Object.hasOwn(dictionary, workRoleName) ? workRoleName : undefined;
}
