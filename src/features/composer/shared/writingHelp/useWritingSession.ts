import { useEffect } from 'react';
import { useAppState } from '../../../../core/session/AppContext';
import { useStoreSelector } from '../../../../core/store/hooks';
import { useSwitches } from '../../../../core/switches/useSwitches';
import type { CopilotTopic } from '../../../../core/vocabulary/CopilotTopic';
import { useDeleteCopilotSessionMutation } from '../../../content/api/writingAssistantApi';
import { selectWritingSession } from '../../../content/state/writingSessionSlice';
import { useCreateCopilotSession } from './useCreateCopilotSession';

/**
 * The id of a session with the writing assistant, as long as the composer is open. None when it can't be had. Call it above
 * the form: an empty one that follows what has been sent goes on with the same session.
 */
export function useWritingSession(topic: CopilotTopic, isOffered = false) {
  const { isSettled, isEnabled } = useSwitches();
  const isKilled = isEnabled('KillCopilot') || isEnabled('KillCopilotCommunicationAssistant');
  const { createSession } = useCreateCopilotSession();
  const [endSession] = useDeleteCopilotSessionMutation();
  const { profile, business } = useAppState();
  // The assistant is told who writes, and where.
  const isReady = isOffered && isSettled && !isKilled && Boolean(profile && business);

  const { copilotId, forgottenCount } = useStoreSelector(selectWritingSession);
  // biome-ignore lint/correctness/useExhaustiveDependencies: in place of a session that the server has forgotten comes another.
  useEffect(() => {
    if (!isReady) return undefined;
    const creation = createSession(topic);
    return () => {
      // One that came late would take the place of the next composer's.
      creation.abort();
      creation.then(({ data }) => (data?.chatId ? endSession(data.chatId) : undefined));
    };
  }, [isReady, topic, createSession, endSession, forgottenCount]);

  return isReady ? copilotId : null;
}
