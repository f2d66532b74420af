/*
 * Keeps channels and their messages in a Map and answers questions about them from the view of one
 * person. It knows nothing of connections, delays or listeners: its methods run at once and throw
 * when a channel is missing or too large, and the caller has to tell the page about changes.
 * Channels go in through addChannel or createChannel, and come out as stored objects or, through
 * describe, in the form that the page reads.
 */
import type {
  ChatChannel,
  ChatMessage,
  NewChannel,
} from '../../../../src/features/messenger/chat/ChatService';
import { enterprise } from '../../../records/company';
import { people } from '../../../records/people';

/** So many people fit into a normal channel, and into the list that comes with one call. */
const MOST_MEMBERS = 100;

interface StoredChannel extends NewChannel {
  url: string;
  messages: ChatMessage[];
  /** When the person of this page has last looked. */
  lastSeen: number;
}

/** What the chat service stores, seen by one person. Its messages never change: what is new takes their place. */
export function createChatServer(me: string) {
  const channels = new Map<string, StoredChannel>();
  let lastId = 0;

  function find(url: string) {
    const channel = channels.get(url);
    if (!channel) throw new Error('Channel not found.');
    return channel;
  }

  function addChannel(channel: Partial<NewChannel>, messages: ChatMessage[] = []) {
    // What stands before the spread is a default that the caller may replace; what follows it is
    // set here. Members are listed once each. lastSeen starts at now, so older messages that are
    // passed in count as read.
    const stored: StoredChannel = {
      name: '',
      data: '',
      customType: enterprise.enterpriseId,
      isDistinct: true,
      isSuper: false,
      operatorUserIds: [],
      ...channel,
      userIds: [...new Set(channel.userIds)],
      url: `channel-${channels.size + 1}`,
      messages,
      lastSeen: Date.now(),
    };
    channels.set(stored.url, stored);
    return stored;
  }

  return {
    find,
    addChannel,
    createMessage(senderId: string, message: string, more: Partial<ChatMessage> = {}): ChatMessage {
      // Ids count up across all channels, so a message id is unique within this server.
      lastId += 1;
      const sent = { messageId: lastId, requestId: '', createdAt: Date.now() };
      return { ...sent, customType: 'user', senderId, message, ...more };
    },
    /** The person's channels, the latest first. */
    list: () =>
      [...channels.values()]
        .filter(({ userIds }) => userIds.includes(me))
        .sort((one, other) => findLastTime(other) - findLastTime(one)),
    describe: (url: string) => describe(find(url), me),
    post(url: string, message: ChatMessage) {
      const channel = find(url);
      // A message sent again with the same requestId is stored once. An empty requestId doesn't
      // count as known, so messages from other people are always added.
      const isKnown =
        message.requestId && channel.messages.some((one) => one.requestId === message.requestId);
      if (!isKnown) channel.messages = [...channel.messages, message];
    },
    /** Changes a message, or deletes it when no changes are given. */
    change(url: string, messageId: number, changes?: Partial<ChatMessage>) {
      const channel = find(url);
      // flatMap does both jobs: a message returned stays or is replaced, an empty array drops it.
      // With an unknown id the messages stay as they were.
      channel.messages = channel.messages.flatMap((message) => {
        if (message.messageId !== messageId) return message;
        return changes ? { ...message, ...changes } : [];
      });
    },
    createChannel(channel: NewChannel) {
      checkSize(channel.userIds);
      const same = [...channels.values()].find(
        ({ isDistinct, userIds }) => isDistinct && nameMembers(userIds) === nameMembers(channel.userIds),
      );
      // A distinct channel exists once per set of members: asking again, with another name too,
      // gives back the existing one. The stored channel must be distinct as well.
      return (channel.isDistinct && same) || addChannel(channel);
    },
    findCreated({ name, data, userIds }: NewChannel) {
      const isSame = (one: NewChannel) =>
        one.name === name && one.data === data && nameMembers(one.userIds) === nameMembers(userIds);
      // A Map keeps the order of insertion, so the last match is the one created most recently.
      return [...channels.values()].findLast(isSame);
    },
    invite(url: string, userIds: string[]) {
      const channel = find(url);
      const all = [...new Set([...channel.userIds, ...userIds])];
      // A normal channel is limited in its total, a super channel in how many are invited at once.
      // With 95 members, 10 more make 105 and fail in the first but pass in the second. The check
      // comes before the change, so a refused invitation adds nobody.
      checkSize(channel.isSuper ? userIds : all);
      channel.userIds = all;
    },
    leave(url: string) {
      const channel = find(url);
      // The channel itself stays, so the person can be invited back. It merely drops out of their
      // list.
      channel.userIds = channel.userIds.filter((id) => id !== me);
    },
    remove: (url: string) => channels.delete(url),
  };
}

export type ChatServer = ReturnType<typeof createChatServer>;

/**
 * A channel without messages counts as time 0 and sorts to the end.
 */
const findLastTime = ({ messages }: StoredChannel) => messages.at(-1)?.createdAt ?? 0;

/**
 * Makes member lists comparable: ["b", "a", "a"] and ["a", "b"] both give "a,b".
 */
const nameMembers = (userIds: string[]) => [...new Set(userIds)].sort().join();

function checkSize(userIds: string[]) {
  if (userIds.length > MOST_MEMBERS) {
    throw new Error(`Maximum "member_invite" count reached. MAX:${MOST_MEMBERS}`);
  }
}

/**
 * Own messages never count as unread, and others' do when they are later than lastSeen. Online are
 * the person themselves and the first of the people.
 */
function describe(channel: StoredChannel, me: string): ChatChannel {
  const { url, name, data, userIds, operatorUserIds, messages, lastSeen } = channel;
  return {
    url,
    name,
    data,
    memberCount: userIds.length,
    members: userIds.map((userId) => ({
      userId,
      isOnline: userId === me || userId === people[0]?.memberId,
      isOperator: operatorUserIds.includes(userId),
    })),
    unreadMessageCount: messages.filter(({ senderId, createdAt }) => senderId !== me && createdAt > lastSeen)
      .length,
    lastMessage: messages.at(-1),
  };
}
