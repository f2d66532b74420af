import { createAction } from '@reduxjs/toolkit';

/** Says which session with the writing assistant is open. The store keeps it for the composer. */
export const setCopilotId = createAction<string | null>('feed/setCopilotId');
