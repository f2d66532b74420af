import { useCurrentSessionEmployment } from '../../person/shared/useCurrentSessionEmployment';
import type { WorkerEngagementInfo } from '../context/LoginState';
import { useWorkerEngagementInfo } from '../context/useWorkerEngagementInfo';

/**
 * The job that the worker is paid for, as the host or the screen around the page has passed it. For workers with single
 * sign-on, the session's record wins.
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
