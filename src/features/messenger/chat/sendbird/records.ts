/*
 * Copies the client's channels and messages into the plain records of the app. Missing texts
 * become empty and missing counts 0, so readers need no checks for them. `readChannel` uses the
 * other two functions for its members and its last message.
 */
import type { GroupChannel, GroupChannelModule, Member } from '@sendbird/chat/groupChannel';
import type { BaseMessage } from '@sendbird/chat/message';
import type { ChatChannel, ChatMember, ChatMessage } from '../ChatService';

/** What a connected client offers for channels. */
export type GroupChannels = Omit<GroupChannelModule, 'name' | 'moduleSpecifier'>;

export function readChannel(channel: GroupChannel): ChatChannel {
  return {
    url: channel.url,
    name: channel.name ?? '',
    data: channel.data ?? '',
    memberCount: channel.memberCount ?? 0,
    members: (channel.members ?? []).map(readMember),
    unreadMessageCount: channel.unreadMessageCount ?? 0,
    lastMessage: channel.lastMessage ? readMessage(channel.lastMessage) : undefined,
  };
}

/**
 * Any status but 'online' counts as offline, also a missing one.
 */
const readMember = ({ userId, connectionStatus, role }: Member): ChatMember => ({
  userId,
  isOnline: connectionStatus === 'online',
  isOperator: role === 'operator',
});

/**
 * An `updatedAt` of 0 becomes undefined, so its presence alone tells that a message was changed.
 */
export function readMessage(message: BaseMessage): ChatMessage {
  const file = message.isFileMessage() ? message : undefined;
  // Other kinds, such as admin messages, get an empty `requestId` and no sender.
  const sent = message.isUserMessage() || message.isFileMessage() ? message : undefined;
  return {
    messageId: message.messageId,
    requestId: sent?.reqId ?? '',
    senderId: sent?.sender?.userId,
    customType: message.customType ?? '',
    message: message.message ?? '',
    file: file && {
      name: file.name ?? '',
      type: file.type ?? '',
      size: file.size ?? 0,
      plainUrl: file.plainUrl,
    },
    createdAt: message.createdAt,
    updatedAt: message.updatedAt || undefined,
  };
}
