import { useEffect, useState } from 'react';
import { formatIsoDate } from '../../../core/dates/formatDates';
import { useAppState } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import { isDeepEqual } from '../../../ui/forms/isDeepEqual';
import { dropForeignConversation, ensureSession } from '../api/ensureSession';
import { buildChatContext } from '../shared/buildChatContext';
import { useOpening, useTopicField } from './copilotHooks';

/**
 * Sees to it that the open topic has a session that began today, for this person, week and shift. Until then
 * `isLoading` is on. The conversation of an earlier sign-in goes.
 */
export function useCopilotChatContext() {
  const dispatch = useStoreDispatch();
  const { sessionId, business } = useAppState();
  const chatId = useTopicField('chatId');
  const isShown = useTopicField('shouldShowChatCopilotContent');
  const context = useCurrentContext();
  const [lastCheck, setLastCheck] = useState<{ context: typeof context }>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another session may be somebody else's.
  useEffect(() => {
    dispatch(dropForeignConversation());
  }, [dispatch, sessionId]);

  const isReady = Boolean(chatId) && lastCheck?.context === context;
  const businessId = business?.businessId;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a topic that was opened anew needs another check.
  useEffect(() => {
    if (!isShown || isReady) return undefined;
    let isCurrent = true;
    const check = async () => {
      if (isCurrent) await dispatch(ensureSession(context, businessId));
      if (isCurrent) setLastCheck({ context });
    };
    // React's strict mode takes the first effect back at once and starts anew: one session is enough.
    queueMicrotask(check);
    return () => {
      isCurrent = false;
    };
  }, [dispatch, isShown, isReady, lastCheck, context, businessId]);

  return { isLoading: !isReady };
}

function useCurrentContext() {
  const appState = useAppState();
  const { currentTopic, startOfWeek, endOfWeek, shiftId } = useOpening();
  // The day on which the chat was opened: with another one, it would begin anew at midnight.
  const [date] = useState(() => formatIsoDate(new Date()));
  const { displayName } = appState.business ?? {};
  const built = {
    ...buildChatContext(appState, currentTopic),
    preferredLocations: displayName ? [displayName] : [],
    date,
    weekStart: formatIsoDate(startOfWeek ?? undefined),
    weekEnd: formatIsoDate(endOfWeek ?? undefined),
    shiftId: shiftId ?? null,
  };
  // The same object for as long as it says the same.
  const [context, setContext] = useState(built);
  if (!isDeepEqual(context, built)) setContext(built);
  return context;
}
