/*
 * Opens and closes the assistant's chat on the console in answer to bridge events, and picks its
 * frame: docked beside the page for in-situ topics, anchored below an element for the others. An
 * opening event runs `openTopic` and shows the window; when `shouldShowChatCopilotContent` turns
 * false, there is no session, and the chat closes with a message. The component has to stay
 * mounted while the chat is closed, since it holds the listeners.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { listenToEvents } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import type { CopilotOpening } from '../events';
import { inSituCopilotChats } from '../shared/copilotVocabulary';
import { setShouldShowChatCopilotContent } from '../state/chatCopilotSlice';
import { AnchoredChat } from './AnchoredChat';
import { CopilotChatWindow } from './CopilotChatWindow';
import { CopilotDockedPanel } from './CopilotDockedPanel';
import { useOpening, useTopicField } from './copilotHooks';
import { dropInSituConversation, openTopic } from './openTopic';

const { chatCopilot } = INTEGRATION_EVENTS;

/** On the console the chat hangs below its button, or stands beside the page that it is about. */
export function ConsoleLauncher({ anchorEl }: { anchorEl?: Element | null }) {
  const { t } = useTexts('chatCopilot');
  const dispatch = useStoreDispatch();
  const showMessage = useSnackbarMessage();
  const { currentTopic: topic, shiftId } = useOpening();
  // Strictly false: null, which `close` sets, isn't a failure.
  const hasNoSession = useTopicField('shouldShowChatCopilotContent') === false;
  const [isOpen, setIsOpen] = useState(false);
  // Kept here and not in the panel, so the chosen side outlasts a closed chat.
  const [chatSide, setChatSide] = useState<'left' | 'right'>('left');
  const isInSitu = inSituCopilotChats.includes(topic);

  function close() {
    setIsOpen(false);
    dispatch(setShouldShowChatCopilotContent(null));
    dispatch(dropInSituConversation());
  }

  const open = useEffectEvent((opening: CopilotOpening) => {
    // The page stays in reach beside the panel: somebody may go on to another shift, and must not change the first one.
    const isSameShift = (opening.shiftId ?? null) === (shiftId ?? null);
    if (isOpen && opening.topic === topic && isSameShift) return;
    // Clears the earlier conversation before `openTopic` starts another. `isOpen` is set to false
    // here and to true below, and the later call wins.
    if (isOpen && isInSitu) close();
    dispatch(openTopic(opening));
    setIsOpen(true);
  });
  /** The page that the chat is about has gone. */
  const leavePage = useEffectEvent(() => {
    if (isOpen && isInSitu) close();
  });
  // Effect events read the latest state, so the listeners are attached once and needn't follow
  // `isOpen` or `topic`.
  useEffect(() => {
    const stopListening = listenToEvents({
      [chatCopilot.open]: (opening) => open(opening),
      [chatCopilot.close]: () => leavePage(),
    });
    const leave = () => leavePage();
    window.addEventListener('hashchange', leave);
    return () => {
      stopListening();
      window.removeEventListener('hashchange', leave);
    };
  }, []);

  const giveUp = useEffectEvent(() => {
    // Sets the flag back to null, so that the effect below doesn't report the same failure twice.
    close();
    showMessage('customInfo', t('create-session-error-message'));
  });
  useEffect(() => {
    if (isOpen && hasNoSession) giveUp();
  }, [isOpen, hasNoSession]);

  if (!isOpen) return null;
  if (!isInSitu) {
    return (
      <AnchoredChat anchorEl={anchorEl} onClose={close}>
        <CopilotChatWindow key={topic} onClose={close} />
      </AnchoredChat>
    );
  }
  const changeSide = () => setChatSide(chatSide === 'left' ? 'right' : 'left');
  return (
    <CopilotDockedPanel chatSide={chatSide}>
      <CopilotChatWindow key={topic} onClose={close} onChangeChatSide={changeSide} />
    </CopilotDockedPanel>
  );
}
