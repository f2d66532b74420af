import { useCallback } from 'react';
import { useAppContext } from '../../../../core/session/AppContext';
import { CopilotTopic } from '../../../../core/vocabulary/CopilotTopic';
import { buildChatContext } from '../../../assistant/shared/buildChatContext';
import { useCreateCopilotSessionMutation } from '../../../content/api/writingAssistantApi';

/** Opens a session with the writing assistant. The store has its `copilotId` as soon as there is one. */
export function useCreateCopilotSession() {
  const { getAppState } = useAppContext();
  const [create, { isLoading }] = useCreateCopilotSessionMutation();
  const createSession = useCallback(
    (topic = CopilotTopic.Communications) => create(buildChatContext(getAppState(), topic)),
    [create, getAppState],
  );
  return { createSession, isCreateSessionLoading: isLoading };
}
