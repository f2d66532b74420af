import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';

/**
 * The assistant's API layer. Every greeting needs the endpoints here; those of a conversation stand beside this file
 * and load with the chat.
 */
export const chatCopilotApi = createApi({
  reducerPath: 'chatCopilotApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    /** The person agrees to the terms of a topic. */
    ackTopic: build.mutation<unknown, CopilotTopic>({
      // This header alone is spelled with a capital P.
      query: (coPilotTopic) => ({ url: 'copilot/register', method: 'POST', headers: { coPilotTopic } }),
    }),
    removeAcknowledgedTopics: build.mutation<unknown, void>({
      query: () => ({ url: 'copilot/register', method: 'DELETE' }),
    }),
  }),
});
joinStore(chatCopilotApi);

export const { useAckTopicMutation, useRemoveAcknowledgedTopicsMutation } = chatCopilotApi;
