/*
 * Connects the chat on a phone to the host app through integration events. It announces that it is
 * listening, opens the topic the host names, and reports a missing session or a closed chat. What
 * is rendered depends on the store alone, which opening and closing both change.
 */
import { useCallback, useEffect } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useStoreDispatch } from '../../../core/store/hooks';
import type { CopilotOpening } from '../events';
import { setShouldShowChatCopilotContent } from '../state/chatCopilotSlice';
import { CopilotChatWindow } from './CopilotChatWindow';
import { useOpening, useTopicField } from './copilotHooks';
import { openTopic } from './openTopic';

const { chatCopilot } = INTEGRATION_EVENTS;

/** The chat fills the phone once the host has named a topic and a week. */
export function PhoneLauncher() {
  const dispatch = useStoreDispatch();
  const { currentTopic, startOfWeek, endOfWeek } = useOpening();
  const isShown = useTopicField('shouldShowChatCopilotContent');

  const open = useCallback((opening: CopilotOpening) => dispatch(openTopic(opening)), [dispatch]);
  useIntegrationEvent(chatCopilot.open, open);
  // Below the listener for `open`: the host may answer at once.
  useEffect(() => dispatchIntegrationEvent(chatCopilot.onOpen), []);

  const hasNoSession = isShown === false;
  // Depends on the flag alone, so the host hears of it once each time the session is lost, not on
  // every render. The window stays up meanwhile and shows its own error.
  useEffect(() => {
    if (hasNoSession) dispatchIntegrationEvent(chatCopilot.createSessionError);
  }, [hasNoSession]);

  const close = useCallback(() => {
    dispatch(setShouldShowChatCopilotContent(null));
    dispatchIntegrationEvent(chatCopilot.close);
  }, [dispatch]);

  // Only `null` means closed here, since `false` has an error to show.
  if (isShown === null || !currentTopic || !startOfWeek || !endOfWeek) return null;
  return <CopilotChatWindow key={currentTopic} onClose={close} />;
}
