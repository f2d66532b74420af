/*
 * Turns a request for a text into the assistant's chat query and hands back the streamed reply.
 * `sendCopilotMessage` starts the query, and the hook then gives its caller the text so far, the
 * closing record and the two flags for the end. The text may still grow until `isStreamDone` or
 * `hasFailed` is true.
 */
import { useCallback } from 'react';
import { generateRequestId } from '../../../../core/rest/generateRequestId';
import type { CopilotTopic } from '../../../../core/vocabulary/CopilotTopic';
import {
  type CopilotAttribute,
  useLazyChatWithChunkedStreamQuery,
} from '../../../content/api/writingAssistantApi';
import {
  CopilotAttributeName,
  CopilotMessageAction,
  type CopilotMessageLength,
  type CopilotMessageTone,
} from '../../../content/shared/writingHelpVocabulary';

export interface CopilotRequest {
  copilotId: string;
  copilotTopic?: CopilotTopic;
  action: CopilotMessageAction;
  /** What to write about, or the text to improve. */
  copilotMessage: string;
  postCategory: string;
  copilotMessageTone: CopilotMessageTone;
  copilotMessageLength: CopilotMessageLength;
  /** The answer that this request follows up. */
  parentRequestId?: string;
  extraAttributes?: CopilotAttribute[];
}

/** Lets the writing assistant write. The answer to the latest request grows while it comes. */
export function useSendCopilotMessage() {
  // `currentData` belongs to the latest arguments only, so the words of an earlier answer vanish
  // as soon as a new request goes out.
  const [ask, { currentData: reply, isUninitialized }] = useLazyChatWithChunkedStreamQuery();
  const sendCopilotMessage = useCallback((request: CopilotRequest) => ask(describeRequest(request)), [ask]);
  // Before the first request there is no reply, so the text is empty and both flags are false.
  // `isUninitialized` keeps that state from counting as loading.
  const { responseText = '', response, isStreamDone = false, hasFailed = false } = reply ?? {};
  return {
    sendCopilotMessage,
    /** True until the first words are there, or nothing will come. */
    isCopilotMessageLoading: !(isUninitialized || responseText || isStreamDone || hasFailed),
    streamResponseText: responseText,
    copilotResponse: response,
    isStreamDone,
    hasFailed,
  };
}

/**
 * Each call gets a fresh request id, so the same wishes sent twice make two different queries and
 * not one cached answer. Action, category, tone and length travel as attributes, and the caller's
 * extra ones follow them.
 */
function describeRequest({ action, extraAttributes = [], ...request }: CopilotRequest) {
  return {
    copilotId: request.copilotId,
    copilotTopic: request.copilotTopic,
    requestId: generateRequestId(),
    content: request.copilotMessage,
    parentRequestId: request.parentRequestId,
    isTranslate: action === CopilotMessageAction.Translate,
    attributes: [
      { name: CopilotAttributeName.Action, value: action },
      { name: CopilotAttributeName.Event, value: request.postCategory },
      { name: CopilotAttributeName.Tone, value: request.copilotMessageTone },
      { name: CopilotAttributeName.Length, value: request.copilotMessageLength },
      ...extraAttributes,
    ],
  };
}
