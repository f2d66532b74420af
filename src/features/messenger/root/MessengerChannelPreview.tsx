/*
 * Shows one conversation as a row of the list, in two layers. The outer component subscribes to
 * the selection, the participants and the outgoing messages, and boils them down to a few plain
 * props; the memoised row draws from those and opens the conversation on a tap. A change in shared
 * state thus reaches the rows whose own values differ, and the others are skipped.
 */
import styled from '@emotion/styled';
import { memo } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import { RelativeTime } from '../../content/shared/RelativeTime';
import type { ChatChannel } from '../chat/ChatService';
import { useOutgoing } from '../chat/useOutgoing';
import { useChannelParticipants } from '../recipients/participants';
import { useLoadMembers } from '../recipients/useLoadMembers';
import {
  ChannelPreviewBody,
  ChannelPreviewFooter,
  ChannelPreviewHeader,
  ChannelPreviewRow,
  ChannelPreviewText,
  ChannelPreviewTime,
  ChannelPreviewTitle,
  UnreadCountBadge,
} from '../shared/channelPreview';
import { useCurrentConversationUrl, useSetCurrentConversationUrl } from '../shared/conversationSelection';
import { useLeaving } from '../shared/leaving';
import { useSetMessengerView } from '../shared/MessengerStateProvider';
import { toMemberId } from '../shared/messengerUserId';
import { nameConversation } from '../shared/nameConversation';
import { MessengerView } from '../state/chatState';
import type { ChatParticipant } from '../state/participantsState';

interface MessengerChannelPreviewProps {
  userId: string;
  channel: ChatChannel;
}

/** One conversation of the list. A tap opens it. */
export function MessengerChannelPreview({ userId, channel }: MessengerChannelPreviewProps) {
  const isCurrent = useCurrentConversationUrl() === channel.url;
  // The first participant who isn't the signed-in person, also in a group. Participants are
  // compared by member id, so the user id is converted first. Stays undefined while nobody else is
  // known, and the avatar and the name have to cope with that.
  const other = useChannelParticipants(channel.url).find(({ id }) => id !== toMemberId(userId));
  // Messages still on their way don't count, just those that have failed.
  const hasUnsent = useOutgoing(channel.url).some(({ status }) => status === 'failed');
  useLoadMembers(channel);
  return <Row userId={userId} channel={channel} other={other} isCurrent={isCurrent} hasUnsent={hasUnsent} />;
}

interface RowProps extends MessengerChannelPreviewProps {
  /**
   * Compared by reference in memo, like channel, so a new object for the same person draws the row
   * again.
   */
  other?: ChatParticipant;
  /**
   * A boolean rather than the current url: when the selection moves from one conversation to
   * another, it changes for those two rows. The url itself would change for the whole list.
   */
  isCurrent: boolean;
  hasUnsent: boolean;
}

/** A component of its own, which isn't drawn again when another conversation is opened, or its people have loaded. */
const Row = memo(function Row({ userId, channel, other, isCurrent, hasUnsent }: RowProps) {
  // Keys without a prefix come from messenger, those of the second namespace are written with
  // "global:".
  const { t } = useTexts(['messenger', 'global']);
  const setView = useSetMessengerView();
  const leave = useLeaving();
  const setCurrentUrl = useSetCurrentConversationUrl();

  // Without a last message the row shows no time and the text for empty. A file takes precedence
  // over the message's text, and an unsent message replaces either.
  const { lastMessage, unreadMessageCount, members } = channel;
  // One other member online is enough for the badge. The signed-in person is left out, or their
  // own presence would light it up. Unlike participants, members carry the plain user id.
  const isOnline = members.some((member) => member.userId !== userId && member.isOnline);
  return (
    <ChannelPreviewRow
      isCurrentChannel={isCurrent}
      aria-current={isCurrent || undefined}
      onClick={() =>
        leave(() => {
          // Both calls are needed: for the Conversation view, MessengerDetails draws nothing
          // unless a url is set.
          setCurrentUrl(channel.url);
          setView(MessengerView.Conversation);
        })
      }
    >
      <InitialsAvatar size="small" src={other} badge={isOnline} aria-hidden />
      <ChannelPreviewBody>
        <ChannelPreviewHeader>
          <ChannelPreviewTitle dir={channel.name ? 'auto' : undefined}>
            {nameConversation(channel, other, t)}
          </ChannelPreviewTitle>
          {lastMessage && (
            <ChannelPreviewTime>
              <RelativeTime date={lastMessage.createdAt} justNow={t('global:just-now')} />
            </ChannelPreviewTime>
          )}
        </ChannelPreviewHeader>
        <ChannelPreviewFooter>
          {hasUnsent ? (
            <NotSent>{t('message-not-sent')}</NotSent>
          ) : (
            <ChannelPreviewText isEmpty={!lastMessage} isFile={Boolean(lastMessage?.file)} dir="auto">
              {!lastMessage && t('global:empty')}
              {lastMessage?.file ? t('global:file') : lastMessage?.message}
            </ChannelPreviewText>
          )}
          <UnreadCountBadge visible={unreadMessageCount > 0}>{unreadMessageCount}</UnreadCountBadge>
        </ChannelPreviewFooter>
      </ChannelPreviewBody>
    </ChannelPreviewRow>
  );
});

// The lighter red of errors can't be read on white.
const NotSent = styled(ChannelPreviewText)({ color: '#c62828' });
