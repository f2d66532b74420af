/*
 * Sends a recording and gives back its text, with one repeat in a renewed session if the server
 * has forgotten the old one. The repeat's error isn't looked at, so a second failure just gives
 * its data.
 */
import { generateRequestId } from '../../../core/rest/generateRequestId';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { selectChatCopilot } from '../state/chatCopilotSlice';
import { answersApi } from './answersApi';
import { renewSession, type Step } from './conversation';
import { isSessionGone } from './isSessionGone';

const { chatSendMessageVoice } = answersApi.endpoints;

/** What was said in a recording; undefined when that can't be told. */
export function transcribe(topic: CopilotTopic, recording: Blob): Step<Promise<string | undefined>> {
  return async (dispatch, getState) => {
    const send = () => {
      // Read from the state on each send and not once outside: the repeat has to use the chat id
      // that the store holds after the renewal.
      const chatId = selectChatCopilot(getState()).topics[topic]?.chatId;
      const question = { topic, chatId, requestId: generateRequestId(), recording };
      return dispatch(chatSendMessageVoice.initiate(question, { track: false }));
    };
    const answer = await send();
    if (!isSessionGone(answer.error)) return answer.data;
    await dispatch(renewSession({ topic, chatId: selectChatCopilot(getState()).topics[topic]?.chatId }));
    return (await send()).data;
  };
}
