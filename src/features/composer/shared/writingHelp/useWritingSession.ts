import { useEffect } from 'react';
import { useAppState } from '../../../../core/session/AppContext';
import { useStoreSelector } from '../../../../core/store/hooks';
import type { CopilotTopic } from '../../../../core/vocabulary/CopilotTopic';
import { useDeleteCopilotSessionMutation } from '../../../feed/api/writingAssistantApi';
import { useCreateCopilotSession } from '../../../feed/shared/useCreateCopilotSession';

/** The id of a session with the writing assistant, as long as the composer is open. None when it can't be had. */
export function useWritingSession(topic: CopilotTopic, isOn: boolean) {
  const { createSession } = useCreateCopilotSession();
  const [endSession] = useDeleteCopilotSessionMutation();
  const { profile, business } = useAppState();
  // The assistant is told who writes, and where.
  const isReady = isOn && Boolean(profile && business);

  useEffect(() => {
    if (!isReady) return undefined;
    const creation = createSession(topic);
    return () => void creation.then(({ data }) => (data?.chatId ? endSession(data.chatId) : undefined));
  }, [isReady, topic, createSession, endSession]);

  const copilotId = useStoreSelector(({ feed }) => feed.copilotId);
  return isReady ? copilotId : null;
}
