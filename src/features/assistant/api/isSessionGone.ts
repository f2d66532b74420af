import { HttpStatusCode } from '../../../core/vocabulary/HttpStatusCode';

/** Whether a call has failed because the server has forgotten the conversation. Another session can take over. */
export const isSessionGone = (error: unknown) =>
  (error as { status?: unknown })?.status === HttpStatusCode.Gone;
