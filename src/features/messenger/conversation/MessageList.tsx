/*
 * Draws a conversation as a scrolling log, with a line where a day begins. The messages go through
 * `groupMessages`, then `useNews` parts the groups: the earlier ones are drawn in blocks, the news
 * one by one below them. Only the news stand in the live part of the log, so a screen reader
 * doesn't read out the earlier ones when they load. `useShowSent` creates the ref of the scrolling
 * element, and `useHoldPlace` works on the same one, so the ref has to be attached to `Scroll`.
 */
import styled from '@emotion/styled';
import { useCallback, useLayoutEffect, useMemo, useRef } from 'react';
import { moment } from '../../../core/dates/moment';
import { useTexts } from '../../../i18n/useTexts';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { ListBlocks } from '../../../ui/feedback/ListBlocks';
import { ListItems } from '../../../ui/feedback/ListItems';
import { Loader } from '../../../ui/feedback/Loader';
import { EndOfList } from '../../../ui/layout/EndOfList';
import type { Conversation } from '../chat/ChatService';
import { ChatMessageItem } from './ChatMessageItem';
import { type GroupedMessage, groupMessages } from './groupMessages';
import { nameMessage } from './nameMessage';
import type { ShownMessage } from './useConversation';
import { useHoldPlace } from './useHoldPlace';
import type { MessageActions } from './useMessageActions';
import { useNews } from './useNews';

interface MessageListProps {
  messages: ShownMessage[];
  userId: string;
  memberCount: number;
  hasMore: boolean;
  status: Conversation['status'];
  loadMore: () => void;
  retry: () => void;
  actions: MessageActions;
}

const keyOf = ({ message }: GroupedMessage) => nameMessage(message);

/** Opens at its end, and stays there while messages come in above and below. */
export function MessageList({
  messages,
  userId,
  memberCount,
  hasMore,
  status,
  loadMore,
  retry,
  actions,
}: MessageListProps) {
  // Messages without a sender go before the grouping: otherwise they would stand between
  // neighbours that belong together.
  const groups = useMemo(() => groupMessages(messages.filter(({ senderId }) => senderId)), [messages]);
  const end = useShowSent(messages);
  useHoldPlace(end);
  // With two members, the side of a message already tells who wrote it. Names come with the third.
  const isNamed = memberCount > 2;
  const { earlier, news } = useNews(groups, status);
  // `startsDay` is taken out here, because it is for the line above the message and no prop of the
  // item.
  const drawMessage = useCallback(
    ({ startsDay, ...group }: GroupedMessage) => (
      <>
        {startsDay && <Day date={group.message.createdAt} />}
        <ChatMessageItem
          {...group}
          incoming={group.message.senderId !== userId}
          isNamed={isNamed}
          actions={actions}
        />
      </>
    ),
    [userId, isNamed, actions],
  );
  const drawMessages = useCallback(
    (shown: readonly GroupedMessage[]) => (
      <ListItems items={shown} keyOf={keyOf}>
        {drawMessage}
      </ListItems>
    ),
    [drawMessage],
  );
  // The key of `EndOfList` is the number of messages: when a page has come in, React mounts it
  // anew, and it can ask for the next.
  return (
    <Scroll ref={end} role="log">
      <Rows>
        {status === 'loading' && <Loader blocking={false} />}
        {status === 'failed' && <ErrorView reload={async () => retry()} height={200} />}
        {status === 'ready' && hasMore && <EndOfList atStart key={messages.length} onNear={loadMore} />}
        <div aria-live="off">
          <ListBlocks items={earlier} keyOf={keyOf} itemHeight={56}>
            {drawMessages}
          </ListBlocks>
        </div>
        {drawMessages(news)}
      </Rows>
    </Scroll>
  );
}

/** Goes to the end when this person sends something, wherever they were reading. */
function useShowSent(messages: ShownMessage[]) {
  const scroll = useRef<HTMLDivElement>(null);
  // The lowest id that the list has scrolled for. It isn't raised again when messages arrive.
  const shownId = useRef(0);
  // Until they arrive, own messages have ids below 0, each lower than the one before.
  const newestId = Math.min(0, ...messages.map(({ messageId }) => messageId));
  useLayoutEffect(() => {
    // From 0 to -1 the list goes to its end, and again from -1 to -2. When both have arrived,
    // `newestId` is back at 0, and nobody is moved.
    if (newestId >= shownId.current) return;
    shownId.current = newestId;
    scroll.current?.scrollTo({ top: 0 });
  }, [newestId]);
  return scroll;
}

/** `column-reverse` counts the place from the end: older messages can come without moving what somebody reads. */
const Scroll = styled.div(({ theme }) => ({
  ...theme.niceScroll,
  flex: 1,
  display: 'flex',
  flexDirection: 'column-reverse',
  minHeight: 0,
  overflowY: 'auto',
  overscrollBehavior: 'contain',
}));

/**
 * The only child of `Scroll`: so `column-reverse` doesn't turn the order of the messages round,
 * and `useHoldPlace` finds them all in the first element.
 */
const Rows = styled.div({ position: 'relative', flexShrink: 0, padding: '10px 20px' });

function Day({ date }: { date: number }) {
  // Draws the day again when the language changes.
  useTexts('messenger');
  return <DayLine>{moment(date).format('LL')}</DayLine>;
}

const DayLine = styled.div(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  marginTop: 25,
  color: theme.colors.lastMessage,
  fontSize: '0.75rem',
  '&::before, &::after': { content: '""', flex: 1, borderTop: `1px solid ${theme.colors.divider}` },
}));
