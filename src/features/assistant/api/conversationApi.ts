import type { AppCallError } from '../../../core/store/appBaseQuery';
import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { CopilotMessageStatus } from '../../../core/vocabulary/CopilotMessageStatus';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { updateHistoryItemPending } from '../state/chatCopilotSlice';
import { findAwaited } from '../state/chatCopilotState';
import { chatCopilotApi } from './chatCopilotApi';
import { completeReply } from './completeReply';
import type { CopilotChatContext, CopilotReply, CopilotSendArgs } from './copilotRecords';
import { streamReply } from './streamReply';

/** Words may come faster than a phone can draw them. */
const REDRAW_MS = 50;

interface Answer {
  record?: CopilotReply;
}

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
    chatSendMessageText: build.mutation<CopilotReply, CopilotSendArgs>({
      query: (message) => ({
        url: '/copilot/chat',
        method: 'POST',
        params: { coPilotSessionId: message.chatId, requestId: message.requestId },
        headers: { copilotTopic: message.topic },
        body: describeMessage(message),
      }),
      transformResponse: (answer: Answer) => completeReply('', answer.record),
    }),
    /** The same, but the conversation shows the answer while it is being written. */
    chatWithChunkedStream: build.mutation<CopilotReply, CopilotSendArgs>({
      queryFn: (message, { dispatch, getState, signal }) =>
        readStream(message, dispatch, getState as () => RootState, signal),
    }),
  }),
});

function describeMessage({ stepId, content, formContent, attributes, actions }: CopilotSendArgs) {
  return { stepId, content: formContent ?? content, attributes, actions };
}

async function readStream(
  message: CopilotSendArgs,
  dispatch: StoreDispatch,
  getState: () => RootState,
  signal: AbortSignal,
) {
  const { topic, chatId, requestId, fieldName } = message;
  const { app } = getState();
  const status = CopilotMessageStatus.Outputing;
  let response = '';
  let record: CopilotReply | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  function show() {
    clearTimeout(timer);
    timer = undefined;
    if (response && findAwaited(getState(), message))
      dispatch(updateHistoryItemPending({ status, fieldName, response }, topic));
  }
  try {
    const parts = streamReply(app, {
      path: 'copilot/chat',
      params: { coPilotSessionId: chatId, requestId },
      topic,
      body: describeMessage(message),
      signal,
    });
    for await (const part of parts) {
      response += part.text;
      record = part.record ?? record;
      timer ??= setTimeout(show, REDRAW_MS);
    }
    clearTimeout(timer);
    return { data: completeReply(response, record) };
  } catch (error) {
    show();
    const { status: refusal = 'FETCH_ERROR' } = error as Partial<AppCallError>;
    return { error: { status: refusal, refusedSession: refusal === 401 ? app.sessionId : undefined } };
  }
}
