/*
 * Lays out the chat about the current topic: a header, then a body in which the conversation and
 * the footer lie under an opaque cover while they can't be used. The topic's fields in the store
 * and the context's loading flag decide whether the cover shows, and whether it holds a spinner or
 * an error with a reload. A topic that the profile hasn't acknowledged starts with a greeting;
 * once that is dismissed and loading is over, the conversation is resumed. A ref to the footer's
 * input lets the history list write a text into it.
 */
import styled from '@emotion/styled';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useAppState } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { resumeConversation } from '../api/askAssistant';
import { isTopicUnacknowledged } from '../shared/acknowledgedTopics';
import { CopilotGreetingCard } from '../shared/CopilotGreetingCard';
import { CopilotSpinner } from '../shared/copilotParts';
import { COPILOT_ID_PREFIX } from '../shared/copilotVocabulary';
import { setShouldShowChatCopilotContent } from '../state/chatCopilotSlice';
import { ChatFooter } from './ChatFooter';
import { ChatHeader } from './ChatHeader';
import { CopilotHistoryList } from './CopilotHistoryList';
import { useOpening, useTopicField } from './copilotHooks';
import type { MessageInputHandle } from './MessageInput';
import { useCopilotChatContext } from './useCopilotChatContext';
import { useLeaveChat } from './useLeaveChat';

interface CopilotChatWindowProps {
  onClose: () => void;
  /** Moves the panel to the other side of the page. */
  onChangeChatSide?: () => void;
}

/** The chat about one topic. Another topic needs a window of its own. */
export function CopilotChatWindow({ onClose, onChangeChatSide }: CopilotChatWindowProps) {
  const dispatch = useStoreDispatch();
  const { currentTopic: topic } = useOpening();
  const { profile } = useAppState();
  const { isLoading } = useCopilotChatContext();
  const chatId = useTopicField('chatId');
  // Strictly `false`: a field that is `null` or undefined doesn't bring up the error.
  const hasNoSession = useTopicField('shouldShowChatCopilotContent') === false;
  const isFirstMessageReceived = useTopicField('isFirstMessageReceived');
  // Worked out once, on mount. A later change of topic or profile doesn't touch it, so only a new
  // mount can greet again.
  const [isGreeting, setIsGreeting] = useState(() =>
    isTopicUnacknowledged(profile?.acknowledgedTopics, topic),
  );
  const input = useRef<MessageInputHandle>(null);
  // The footer isn't rendered during the greeting, so the ref may be null; the text is then
  // dropped.
  const write = useCallback((text: string) => input.current?.write(text), []);
  const { leave, confirmDialog } = useLeaveChat(onClose);

  const canTalk = !isLoading && !isGreeting;
  useEffect(() => {
    if (canTalk && chatId) dispatch(resumeConversation(topic));
  }, [dispatch, canTalk, chatId, topic]);

  // Without the check of `isGreeting`, the spinner would cover the card whose button has to be
  // pressed before the conversation can begin.
  const isPreparing = topic === CopilotTopic.Schedule && !isFirstMessageReceived && !isGreeting;
  const isCovered = hasNoSession || isLoading || isPreparing;
  // Turns true once and never goes back: the content mounts when nothing covers it for the first
  // time, and stays mounted under any later cover. Setting it during render makes React render
  // again at once, and `!hasOpened` keeps that from looping.
  const [hasOpened, setHasOpened] = useState(false);
  if (!isCovered && !hasOpened) setHasOpened(true);
  return (
    <Frame id={isCovered ? undefined : `${COPILOT_ID_PREFIX}_container`}>
      {/* The header is there while the chat loads, too: on a weak signal, nothing else leads out of it. */}
      <ChatHeader close={leave} changeSide={onChangeChatSide} />
      <Body>
        {/* A form may be half filled in when the session is lost: it stays there, below what covers it. */}
        {hasOpened && (
          <div inert={isCovered} style={{ display: 'contents' }}>
            <CopilotHistoryList onChangeInput={write} onClose={onClose}>
              {isGreeting && (
                <CopilotGreetingCard topic={topic} onContinueClick={() => setIsGreeting(false)} />
              )}
            </CopilotHistoryList>
            {!isGreeting && <ChatFooter input={input} />}
          </div>
        )}
        {isCovered && (
          <Cover>
            {hasNoSession ? (
              <ErrorView reload={() => dispatch(setShouldShowChatCopilotContent(true))} />
            ) : (
              <CopilotSpinner size={40} />
            )}
          </Cover>
        )}
      </Body>
      {confirmDialog}
    </Frame>
  );
}

const Frame = styled.section(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  height: '100%',
  overflow: 'hidden',
  borderRadius: theme.isConsole ? '8px 8px 0 0' : 0,
  background: '#fff',
}));

/**
 * `minHeight: 0` lets the body shrink below the height of its content, so the list scrolls inside
 * it instead of stretching the frame. `position: relative` confines the cover to the body and
 * leaves the header free.
 */
const Body = styled.div({
  position: 'relative',
  flex: 1,
  display: 'flex',
  flexDirection: 'column',
  minHeight: 0,
});

const Cover = styled.div(({ theme }) => ({
  ...theme.flexCenter,
  position: 'absolute',
  inset: 0,
  zIndex: 1,
  overflow: 'auto',
  background: '#fff',
}));
