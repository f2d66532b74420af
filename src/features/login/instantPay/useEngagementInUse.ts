import { useCurrentSessionEmployment } from '../../person/shared/useCurrentSessionEmployment';
import type { WorkerEngagementInfo } from '../context/LoginState';
import { useWorkerEngagementInfo } from '../context/useWorkerEngagementInfo';

/**
 * The job that the worker is paid for: as the host has passed it, or else the screen around the page; but for single
 * sign-on, where the session knows better.
 */
export function useEngagementInUse(embedded?: WorkerEngagementInfo) {
  const passed = useWorkerEngagementInfo() ?? embedded;
  const { enterprise, qellWorkerApi } = useCurrentSessionEmployment() ?? {};
  const known = qellWorkerApi && {
    enterpriseDisplayName: enterprise?.displayName,
    employeeId: qellWorkerApi.employeeId,
  };
  return passed?.isSSO ? { ...passed, ...known } : { ...known, ...passed };
}
