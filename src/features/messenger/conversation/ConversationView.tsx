/*
 * Puts an open conversation together: header, messages and the input below them. "useConversation"
 * supplies channel, messages and loading state, and "useMessageActions" what can be done with a
 * message; both are passed down from here. An effect keeps the shared outbox informed of whether
 * this conversation is entered or gone.
 */
import styled from '@emotion/styled';
import { useEffect } from 'react';
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { useLock } from '../../../core/messaging/useLock';
import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { EmptyStateNotice } from '../../../ui/feedback/EmptyStateNotice';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { useChat } from '../chat/ChatProvider';
import { useLoadMembers } from '../recipients/useLoadMembers';
import { DetailsPane } from '../shared/DetailsPane';
import { LockableScroll } from '../shared/LockableScroll';
import { ChatMessageInput } from './ChatMessageInput';
import { ConversationHeader } from './ConversationHeader';
import { MessageList } from './MessageList';
import { useConversation } from './useConversation';
import { useMessageActions } from './useMessageActions';

interface ConversationViewProps {
  url: string;
  userId: string;
}

/** An open conversation. Give it the address as its key, too: each has its own place in the list. */
export function ConversationView({ url, userId }: ConversationViewProps) {
  const { t } = useTexts('global');
  const { hasPermission } = useAppContext();
  const { isLocked } = useLock(CommunicationModule.Chat);
  // The second argument turns false while the chat is locked, so the hook learns of the lock and
  // of its end.
  const { channel, messages, status, hasMore, loadMore, retry } = useConversation(url, !isLocked);
  const actions = useMessageActions(url);
  useLoadMembers(channel);

  // A missing channel means "gone" once loading is over. Before that, or after a failure, it is
  // missing as well but says nothing.
  const isGone = status === 'ready' && !channel;
  const { outbox } = useChat();
  // Runs again when the outbox changes or when the conversation turns out to be gone. While the
  // channel is still loading, the conversation counts as entered.
  useEffect(() => {
    if (isGone) outbox?.abandon(url);
    else outbox?.texts.enter(url);
  }, [isGone, outbox, url]);
  // Being empty isn't enough for a notice, as loading still shows the list. A failure with no
  // messages gives the error view; a failure with ten of them keeps the list, which receives
  // "status" and "retry" itself.
  const isEmpty = isGone || !messages.length;
  return (
    <DetailsPane>
      <ConversationHeader channel={channel} url={url} userId={userId} isLocked={isLocked} />
      <LockableScroll module={CommunicationModule.Chat}>
        {isEmpty && status !== 'loading' ? (
          <Middle>
            {status === 'failed' ? (
              <ErrorView reload={async () => retry()} />
            ) : (
              <EmptyStateNotice>{isGone ? t('not-available') : t('empty')}</EmptyStateNotice>
            )}
          </Middle>
        ) : (
          <MessageList
            messages={messages}
            userId={userId}
            memberCount={channel?.memberCount ?? 0}
            hasMore={hasMore}
            status={status}
            loadMore={loadMore}
            retry={retry}
            actions={actions}
          />
        )}
        {!isGone && hasPermission('receive.messages') && <ChatMessageInput channelUrl={url} />}
      </LockableScroll>
    </DetailsPane>
  );
}

const Middle = styled.div({ flex: 1, overflowY: 'auto' });
