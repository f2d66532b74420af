import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { chatCopilotApi } from './chatCopilotApi';
import type { CopilotChatContext, CopilotReply, CopilotSendArgs } from './copilotRecords';
import { LONGEST_WAIT_MS } from './openStream';
import { readReply } from './readReply';
import { readStream } from './readStream';

/** The calls of a conversation. `conversation.ts` makes them and keeps their answers. */
export const conversationApi = chatCopilotApi.injectEndpoints({
  endpoints: (build) => ({
    /** Answers the id of the session. */
    chatCreate: build.mutation<string | undefined, { chatContext: CopilotChatContext }>({
      query: ({ chatContext: context }) => ({
        url: '/copilot/createSession',
        method: 'POST',
        headers: { copilotTopic: context.topic },
        body: { context },
      }),
      transformResponse: (answer: { record?: { id?: string } }) => answer.record?.id,
    }),
    chatDelete: build.mutation<unknown, { chatId: string; topic: CopilotTopic }>({
      query: ({ chatId: coPilotSessionId, topic: copilotTopic }) => ({
        url: '/copilot/deleteSession',
        method: 'POST',
        params: { coPilotSessionId },
        headers: { copilotTopic },
      }),
    }),
    /** Gives undefined when the answer holds no record: then nobody knows what came of the message. */
    chatSendMessageText: build.mutation<CopilotReply | undefined, CopilotSendArgs>({
      query: (message) => ({
        url: '/copilot/chat',
        method: 'POST',
        params: { coPilotSessionId: message.chatId, requestId: message.requestId },
        headers: { copilotTopic: message.topic },
        body: describeMessage(message),
        timeout: LONGEST_WAIT_MS,
      }),
      transformResponse: (answer: { record?: CopilotReply }) => readReply(answer.record),
    }),
    /** The same, but the conversation shows the answer while it is being written. */
    chatWithChunkedStream: build.mutation<CopilotReply, CopilotSendArgs>({
      queryFn: (message, store) => readStream(message, describeMessage(message), store),
    }),
  }),
});

function describeMessage({ stepId, content, formContent, attributes, actions }: CopilotSendArgs) {
  return { stepId, content: formContent ?? content, attributes, actions };
}
