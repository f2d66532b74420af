import { useMemo } from 'react';
import { shallowEqual } from 'react-redux';
import { useStoreSelector } from '../../../core/store/hooks';
import { selectChatCopilot } from '../state/chatCopilotSlice';
import { type CopilotTopicState, createTopicState, isOpen } from '../state/chatCopilotState';

const EMPTY_TOPIC = createTopicState();

/** What the host has opened the chat for. */
export const useOpening = () =>
  useStoreSelector((state) => {
    const { currentTopic, startOfWeek, endOfWeek, shiftId } = selectChatCopilot(state);
    return { currentTopic, startOfWeek, endOfWeek, shiftId };
  }, shallowEqual);

/** One field of the open topic. A component that reads it draws again only when that changes, not with each word. */
export const useTopicField = <Field extends keyof CopilotTopicState>(field: Field) =>
  useStoreSelector((state) => {
    const { topics, currentTopic } = selectChatCopilot(state);
    return (topics[currentTopic] ?? EMPTY_TOPIC)[field];
  });

/** The main conversation, or the one about a form field. */
export function useCopilotHistory(fieldName?: string) {
  const history = useTopicField('chatHistory');
  return useMemo(() => history.filter((item) => item.fieldName === fieldName), [history, fieldName]);
}

/** Whether the main conversation waits for an answer, or for the rest of one. */
export const useIsAnswering = () =>
  useStoreSelector((state) => {
    const { topics, currentTopic } = selectChatCopilot(state);
    const last = topics[currentTopic]?.chatHistory.findLast(({ fieldName }) => !fieldName);
    return last ? isOpen(last) : false;
  });
