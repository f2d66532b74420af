import { isRefusal } from '../../../core/rest/createApiClient';
import type { AppCallError } from '../../../core/store/appBaseQuery';
import { ClientErrorStatus } from '../../../core/store/errorStatus';

/** Whether something may be gone although its deletion has failed: only the answer got lost, or somebody else was faster. */
export const mayBeDeleted = (error: AppCallError) =>
  !isRefusal(error) || error.status === ClientErrorStatus.NotFound;
