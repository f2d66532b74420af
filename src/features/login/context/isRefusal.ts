import type { ApiErrorBody } from '../../../core/rest/apiRecords';

/** Whether the server has said no. After any other failure the same request may succeed a moment later. */
export function isRefusal(error: unknown) {
  const { status = 0 } = error as Partial<ApiErrorBody>;
  return status >= 400 && status < 500;
}
