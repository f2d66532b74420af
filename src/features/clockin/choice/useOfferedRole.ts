import { useLocationWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';

/** A chosen role, as long as the location has it: it may have been chosen for another one. */
export function useOfferedRole(businessId?: string, workRoleName?: string) {
  const { dictionary } = useLocationWorkerRoles(businessId);
  return workRoleName && Object.hasOwn(dictionary, workRoleName) ? workRoleName : undefined;
}
