/*
 * Sends a chat message, gathers the streamed answer and writes the text so far into the
 * conversation at intervals. Parts come from streamReply, a timer dispatches them as a pending
 * update, and completeReply turns the whole into the result. A failure of the stream is returned
 * as an error object, not thrown.
 */
import type { AppCallError } from '../../../core/store/appBaseQuery';
import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { CopilotMessageStatus } from '../../../core/vocabulary/CopilotMessageStatus';
import { findAwaited, updateHistoryItemPending } from '../state/chatCopilotSlice';
import { completeReply } from './completeReply';
import type { CopilotReply, CopilotSendArgs } from './copilotRecords';
import type { EndpointStore } from './openStream';
import { streamReply } from './streamReply';

interface Store extends EndpointStore {
  dispatch: StoreDispatch;
}

/** Words may come faster than a phone can draw them. */
const REDRAW_MS = 50;

/** Sends a message, and lets its conversation show the answer while that is being written. */
export async function readStream(message: CopilotSendArgs, body: unknown, store: Store) {
  const { topic, chatId, requestId, fieldName } = message;
  const { dispatch, getState } = store;
  // A generator runs only when it is read, so the request goes out in the loop below, and a
  // failure to open the stream lands in the catch as well.
  const parts = streamReply(store, {
    path: 'copilot/chat',
    params: { coPilotSessionId: chatId, requestId },
    topic,
    body,
  });
  let response = '';
  let record: CopilotReply | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  function show() {
    clearTimeout(timer);
    // Without this, ??= in the loop would never start another timer.
    timer = undefined;
    const isAwaited = findAwaited(getState() as RootState, message);
    const update = { status: CopilotMessageStatus.Outputing, fieldName, response };
    if (response && isAwaited) dispatch(updateHistoryItemPending(update, topic));
  }
  try {
    for await (const part of parts) {
      response += part.text;
      record = part.record ?? record;
      // Parts that come while a timer runs share its redraw: those at 0, 20 and 40 ms are all
      // drawn at about 50 ms.
      timer ??= setTimeout(show, REDRAW_MS);
    }
    // A timer left running could still dispatch the Outputing status after the answer has been
    // returned.
    clearTimeout(timer);
    if (!response && !record) throw new Error('No answer');
    return { data: completeReply(response, record) };
  } catch (error) {
    // Stops the timer and draws at once, so that words which came just before the failure aren't
    // lost.
    show();
    // Errors without a status, such as 'No answer', count as FETCH_ERROR.
    const { status = 'FETCH_ERROR', refusedSession } = error as Partial<AppCallError>;
    return { error: { status, refusedSession } };
  }
}
