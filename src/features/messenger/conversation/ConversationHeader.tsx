/*
 * Draws the bar above an open conversation, with the others' pictures and names, the title, the
 * options menu and a close button. Editing can start from the title, from the menu or from an
 * event of the host, and all three end in "edit". Closing by hand and losing the conversation both
 * end in "close". The participants are looked up by address and the title needs the channel, so
 * either can be there before the other.
 */
import { useCallback } from 'react';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { formatName } from '../../../ui/people/formatName';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import type { ChatChannel } from '../chat/ChatService';
import { useChannelParticipants } from '../recipients/participants';
import { useSetCurrentConversationUrl, useSetEditingChannel } from '../shared/conversationSelection';
import { useSetMessengerView } from '../shared/MessengerStateProvider';
import { toMemberId } from '../shared/messengerUserId';
import { nameConversation } from '../shared/nameConversation';
import { PaneCloseButton } from '../shared/PaneCloseButton';
import {
  ClickableAvatarGroup,
  MessengerHeaderActions,
  MessengerHeaderBar,
  MessengerHeaderIdentity,
  MessengerHeaderSubtitle,
  MessengerHeaderTexts,
  MessengerHeaderTitle,
} from '../shared/paneHeader';
import { MessengerView } from '../state/chatState';
import { ConversationOptionsMenu } from './ConversationOptionsMenu';

/**
 * Counted over the joined names, with commas and spaces included.
 */
const LONGEST_SUBTITLE = 27;

interface ConversationHeaderProps {
  /** Absent while it loads. */
  channel?: ChatChannel;
  /**
   * Address of the conversation. It is known before the channel is, and the participants are found
   * by it.
   */
  url: string;
  userId: string;
  /** Whether the conversation can't be read now, only closed. */
  isLocked: boolean;
}

/** Who is in the conversation, and what can be done with it. */
export function ConversationHeader({ channel, url, userId, isLocked }: ConversationHeaderProps) {
  const { t } = useTexts('global');
  const setView = useSetMessengerView();
  const setCurrentUrl = useSetCurrentConversationUrl();
  const setEditingChannel = useSetEditingChannel();
  const participants = useChannelParticipants(url);
  // The user's id must go through "toMemberId" first, because participants carry ids of that form.
  // Compared as it is, it could leave the user among the others, and so in the subtitle and the
  // pictures.
  const others = participants.filter(({ id }) => id !== toMemberId(userId));

  // The check is needed although the title is inert while locked: "inert" stops clicks and focus,
  // but not the host's event. It also covers the time before the channel has loaded.
  const edit = useCallback(() => {
    if (!channel || isLocked) return;
    // The channel must be selected by the time the editing form mounts, since that form reads the
    // selection once and would otherwise start a new conversation.
    setEditingChannel(channel);
    setView(MessengerView.ConversationEditing);
  }, [channel, isLocked, setEditingChannel, setView]);
  useIntegrationEvent(INTEGRATION_EVENTS.chat.onEdit, edit);

  // Both steps belong together: the first forgets which conversation is open, the second takes its
  // view away.
  function close() {
    setCurrentUrl(null);
    setView(MessengerView.Empty);
  }

  // Stays undefined until the channel is there. The first of the others is handed over for the
  // naming.
  const title = channel && nameConversation(channel, others[0], t);
  // The title stands twice on purpose. Inside a button a heading isn't announced as one, so a
  // hidden "h1" outside carries it for screen readers. The menu needs a channel and an open lock,
  // while the close button is there in any state. Leaving is offered from three members up.
  return (
    <MessengerHeaderBar>
      {title && (
        <HiddenText as="h1" inert={isLocked}>
          {title}
        </HiddenText>
      )}
      <MessengerHeaderIdentity as={PlainButton} onClick={edit} inert={isLocked}>
        <ClickableAvatarGroup max={4} spacing="small" aria-hidden>
          {others.length ? (
            others.map((person) => <InitialsAvatar key={person.id} size="small" src={person} />)
          ) : (
            <InitialsAvatar size="small" />
          )}
        </ClickableAvatarGroup>
        <MessengerHeaderTexts>
          <MessengerHeaderTitle as="div" dir="auto">
            {title}
          </MessengerHeaderTitle>
          <MessengerHeaderSubtitle dir="auto">
            {shorten(others.map(formatName).join(', '))}
          </MessengerHeaderSubtitle>
        </MessengerHeaderTexts>
      </MessengerHeaderIdentity>
      <MessengerHeaderActions>
        {channel && !isLocked && (
          <ConversationOptionsMenu
            channel={channel}
            userId={userId}
            me={participants.find(({ id }) => id === toMemberId(userId))}
            canLeave={channel.memberCount > 2}
            onEdit={edit}
            onGone={close}
          />
        )}
        <PaneCloseButton close={close} />
      </MessengerHeaderActions>
    </MessengerHeaderBar>
  );
}

/**
 * Names of 27 characters stay whole. With 28, the first 27 are kept and three dots follow, which
 * makes 30.
 */
const shorten = (names: string) =>
  names.length > LONGEST_SUBTITLE ? `${names.slice(0, LONGEST_SUBTITLE)}...` : names;
