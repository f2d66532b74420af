/*
 * Saves a conversation's name, groups and people through the chat service, then switches the
 * messenger to the conversation view. The hook returns one function, which creates or updates
 * depending on whether a channel is being edited, and turns a thrown error into a snackbar
 * message. Creating goes through sendOnce, so that a repeated attempt can be matched with an
 * earlier one; the people beyond the first batch are invited once the channel exists. Updating
 * writes the name and groups first and invites afterwards.
 */
import { useState } from 'react';
import { generateRequestId } from '../../../core/rest/generateRequestId';
import { sendOnce } from '../../../core/rest/sendOnce';
import { useAppState, useCurrentProfile } from '../../../core/session/AppContext';
import { useSwitches } from '../../../core/switches/useSwitches';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useChat } from '../chat/ChatProvider';
import type { ChatChannel, NewChannel } from '../chat/ChatService';
import { useLoadChannelParticipants } from '../recipients/participants';
import { useSetCurrentConversationUrl } from '../shared/conversationSelection';
import { useSetMessengerView } from '../shared/MessengerStateProvider';
import { useMessengerUserId } from '../shared/messengerUserId';
import { MessengerView } from '../state/chatState';
import { type ChannelGroup, readChannelGroups } from './channelGroups';

/** The chat service takes so many people at once. */
const BATCH_SIZE = 99;

export interface ConversationFields {
  name: string;
  memberIds: string[];
  groups: ChannelGroup[];
}

/** Creates a conversation, or changes the one that is being edited, and opens it. A failure says why. */
export function useSaveConversation(editingChannel: ChatChannel | null) {
  const { t } = useTexts('messenger');
  const { service } = useChat();
  const { enterpriseId: customType = '' } = useAppState();
  const myId = useCurrentProfile()?.memberId;
  const isLarge = useSwitches().isEnabled('EnableIncreaseChatLimitFLC');
  const toChatId = useMessengerUserId();
  const loadParticipants = useLoadChannelParticipants();
  const setCurrentUrl = useSetCurrentConversationUrl();
  const setView = useSetMessengerView();
  const showMessage = useSnackbarMessage();
  // Stays the same for as long as the form is mounted, so that a later attempt can be recognized
  // as coming from the same form even if its fields have changed.
  const [formId] = useState(generateRequestId);

  async function create({ name, memberIds, groups }: ConversationFields) {
    if (!service || !myId) return;
    const allIds = [...memberIds, myId].map(toChatId);
    const [first = [], ...rest] = cutIntoBatches(allIds, isLarge);
    const wanted = {
      name,
      customType,
      data: JSON.stringify(groups),
      isDistinct: !isLarge,
      isSuper: isLarge,
      operatorUserIds: [toChatId(myId)],
      userIds: first,
    };
    // Compares by text, so the order counts too: the same people chosen in another order make a
    // different request.
    const isSame = (earlier: NewChannel) => JSON.stringify(earlier) === JSON.stringify(wanted);
    const channel = await sendOnce({
      name: 'conversation',
      sent: { formId, wanted },
      // With fewer people it is another conversation: those may have seen the first one. And one that the service finds for
      // the same people may be old: nobody else may read it.
      isAgain: (earlier) =>
        isSame(earlier.wanted) ||
        (isLarge && earlier.formId === formId && earlier.wanted.userIds.every((id) => allIds.includes(id))),
      // Only for large ones: of the others, the service itself gives the conversation that is there.
      noteBefore: () => (isLarge ? service.findNewestTime(customType) : 0),
      send: () => service.createChannel(wanted),
      // Looks for a channel that one of the earlier tries has made after all. If that try had
      // other fields, the channel is brought up to date with the present name, groups and first
      // batch. Nobody has to be removed, because isAgain lets a differing try through only if all
      // its people are still wanted.
      async findArrived(tries, newestBefore) {
        for (const { sent } of tries) {
          const arrived = await service.findCreated(sent.wanted, newestBefore);
          if (!arrived) continue;
          if (!isSame(sent.wanted)) {
            await service.invite(arrived.url, first);
            await service.updateChannel(arrived.url, { name, data: wanted.data });
          }
          return arrived;
        }
        return undefined;
      },
    });
    // Comes before the conversation is opened, so that its people are already in the state by
    // then. A failed load only yields false and doesn't keep the conversation from opening.
    await loadParticipants(
      channel.url,
      channel.members.map(({ userId }) => userId),
    );
    setCurrentUrl(channel.url);
    setView(MessengerView.Conversation);
    // Runs after the view has changed: if an invitation fails, the error is shown while the new
    // conversation is already open.
    await Promise.all(rest.map((ids) => service.invite(channel.url, ids)));
  }

  async function update({ name, memberIds, groups }: ConversationFields) {
    if (!service || !editingChannel) return;
    const { url, data } = editingChannel;
    // The name is replaced, but the groups are added to those that the channel already holds, so
    // the caller passes just the new ones.
    await service.updateChannel(url, {
      name,
      data: JSON.stringify([...readChannelGroups(data), ...groups]),
    });
    const batches = memberIds.length ? cutIntoBatches(memberIds.map(toChatId), isLarge) : [];
    await Promise.all(batches.map((ids) => service.invite(url, ids)));
    setView(MessengerView.Conversation);
  }

  // Picks the limit out of the service's own wording: a message that ends in "MAX: 100" gives a
  // count of 100 for the translated text. Other errors keep their message, and a thrown value that
  // is no Error gives an empty one.
  function explain(error: unknown) {
    const message = error instanceof Error ? error.message : '';
    const [, limit] = /Maximum "member_invite" count reached.*MAX:\s*(\d+)/s.exec(message) ?? [];
    return limit ? t('you-cant-create-a-chat-with-more-than-x-users', { count: Number(limit) }) : message;
  }

  return async (fields: ConversationFields) => {
    try {
      await (editingChannel ? update(fields) : create(fields));
    } catch (error) {
      showMessage('error', explain(error));
    }
  };
}

/**
 * For a large conversation 200 ids become batches of 99, 99 and 2. Otherwise the size is the whole
 * length, which gives a single batch.
 */
function cutIntoBatches(ids: string[], isLarge: boolean) {
  const size = isLarge ? BATCH_SIZE : ids.length;
  return Array.from({ length: Math.ceil(ids.length / size) }, (_, index) =>
    ids.slice(index * size, (index + 1) * size),
  );
}
