import { useEffect } from 'react';
import { useAppState } from '../../../../core/session/AppContext';
import { useStoreSelector } from '../../../../core/store/hooks';
import { useSwitches } from '../../../../core/switches/useSwitches';
import type { CopilotTopic } from '../../../../core/vocabulary/CopilotTopic';
import { useDeleteCopilotSessionMutation } from '../../../content/api/writingAssistantApi';
import { selectWritingSession } from '../../../content/state/writingSessionSlice';
import { useCreateCopilotSession } from './useCreateCopilotSession';

/**
 * Opens a session with the writing assistant for as long as the composer is open, and gives its id: null without one.
 * Call this above the form: the empty form that follows a sent text goes on with the same session.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: another session follows one that the server has forgotten.
  useEffect(() => {
    if (!isReady) return undefined;
    const creation = createSession(topic);
    return () => {
      // In the store, a session that came late would take the place of the next composer's.
      creation.abort();
      creation.then(({ data }) => (data?.chatId ? endSession(data.chatId) : undefined));
    };
  }, [isReady, topic, createSession, endSession, forgottenCount]);

  return isReady ? copilotId : null;
}
