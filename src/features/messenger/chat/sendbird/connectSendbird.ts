/*
 * Signs one person in to Sendbird and wraps the connected client in an object of plain functions.
 * They all share that one client, so `disconnect` ends it for the open lists and conversations as
 * well. Changes to a channel or message first fetch the channel by its url and then act on it, so
 * the call rejects when the fetch fails. Functions that listen for events return another one that
 * stops listening.
 */
import SendbirdChat, { ConnectionHandler, UserEventHandler } from '@sendbird/chat';
import { GroupChannelHandler, GroupChannelListOrder, GroupChannelModule } from '@sendbird/chat/groupChannel';
import { MessageModule } from '@sendbird/chat/message';
import type { ChatCredentials, ChatService } from '../ChatService';
import { openChannels } from './openChannels';
import { openConversation } from './openConversation';
import { readChannel } from './records';
import { createSender } from './sendMessages';

const RECONNECT_MS = 5000;
/** Several people may use one phone: nothing of a conversation stays on it. */
const CLIENT_OPTIONS = { localCacheEnabled: false, newInstance: true };

/** Connects to the chat service. Fails when it refuses the person, or can't be reached. */
export async function connectSendbird({ appId, userId, accessToken }: ChatCredentials): Promise<ChatService> {
  const client = SendbirdChat.init({
    appId,
    modules: [new GroupChannelModule(), new MessageModule()],
    ...CLIENT_OPTIONS,
  });
  // Never rejects, so the failed sign-in below can wait for it and still report its own error.
  const disconnect = () => client.disconnect().catch(() => undefined);
  await client.connect(userId, accessToken).catch(async (error) => {
    // The client would connect after all when people come back to the page, beside the client of the next try.
    await disconnect();
    throw error;
  });
  const { groupChannel } = client;
  const findChannel = (url: string) => groupChannel.getChannel(url);
  // Reads a single page of the query, so callers see the latest channels of this type and not
  // necessarily all. Channels without any message count too: one that has just been created has
  // none.
  const listNewest = (customType: string) =>
    groupChannel
      .createMyGroupChannelListQuery({
        includeEmpty: true,
        customTypesFilter: [customType],
        order: GroupChannelListOrder.CHRONOLOGICAL,
      })
      .next();
  let handlerCount = 0;
  // Handlers are added and removed by key. A new number for each registration (`messenger-1`,
  // `messenger-2`) keeps one listener from replacing or removing another.
  const nameHandler = () => `messenger-${++handlerCount}`;

  return {
    userId,
    openChannels: (query, show) => openChannels(groupChannel, query, show),
    openConversation: (url, show) => openConversation(groupChannel, url, show),
    send: createSender(groupChannel, client.message, userId),
    async updateMessage(url, messageId, message) {
      await (await findChannel(url)).updateUserMessage(messageId, { message });
    },
    async deleteMessage(url, messageId) {
      const channel = await findChannel(url);
      // The client deletes by message object, not by id, so the message is fetched first, without
      // its neighbours. If it is already gone, the list is empty and the call ends without an
      // error.
      const [message] = await channel.getMessagesByMessageId(messageId, {
        prevResultSize: 0,
        nextResultSize: 0,
        isInclusive: true,
      });
      if (message) await channel.deleteMessage(message);
    },
    async createChannel({ userIds, ...channel }) {
      // The fixed flags come after the spread, so nothing in `channel` can override them.
      const params = { ...channel, isPublic: false, isEphemeral: false, invitedUserIds: userIds };
      return readChannel(await groupChannel.createChannel(params));
    },
    // Gives 0 when there is no channel of this type: every real creation time is later than that.
    findNewestTime: async (customType) => (await listNewest(customType))[0]?.createdAt ?? 0,
    // Looks for a channel by what it was created with, for when its url isn't known. It must be
    // this person's own, younger than `earliest`, and equal in name, data and size. Repeated ids
    // count once: `['a', 'b', 'a']` matches a channel of two members.
    async findCreated({ name, data, customType, userIds }, earliest) {
      const created = (await listNewest(customType)).find(
        (channel) =>
          channel.creator?.userId === userId &&
          channel.createdAt > earliest &&
          channel.name === name &&
          channel.data === data &&
          channel.memberCount === new Set(userIds).size,
      );
      return created && readChannel(created);
    },
    async updateChannel(url, changes) {
      await (await findChannel(url)).updateChannel(changes);
    },
    async invite(url, userIds) {
      await (await findChannel(url)).inviteWithUserIds(userIds);
    },
    async leaveChannel(url) {
      await (await findChannel(url)).leave();
    },
    async deleteChannel(url) {
      await (await findChannel(url)).delete();
    },
    async listMembers(url) {
      // Asks for one page, so at most 100 ids come back.
      const query = (await findChannel(url)).createMemberListQuery({ limit: 100 });
      return query.hasNext ? (await query.next()).map((member) => member.userId) : [];
    },
    countUnread: () => groupChannel.getTotalUnreadMessageCount(),
    // Listens for new messages and for changes of the total, so one message may call the handler
    // twice. Both registrations use the same key, and both have to be removed.
    onUnreadChange(handler) {
      const key = nameHandler();
      groupChannel.addGroupChannelHandler(key, new GroupChannelHandler({ onMessageReceived: handler }));
      client.addUserEventHandler(key, new UserEventHandler({ onTotalUnreadMessageCountUpdated: handler }));
      return () => {
        groupChannel.removeGroupChannelHandler(key);
        client.removeUserEventHandler(key);
      };
    },
    onDisconnect(handler) {
      const key = nameHandler();
      const events = { onReconnectStarted: handler, onDisconnected: handler };
      client.addConnectionHandler(key, new ConnectionHandler(events));
      return () => client.removeConnectionHandler(key);
    },
    // Besides reporting each success, this keeps the tries going: they are taken up again after a
    // failure as long as somebody listens here.
    onReconnect(handler) {
      const key = nameHandler();
      let timer: ReturnType<typeof setTimeout>;
      const connect = () => client.reconnect();
      client.addConnectionHandler(
        key,
        new ConnectionHandler({
          onReconnectSucceeded: handler,
          // The client gives up after some tries.
          onReconnectFailed: () => {
            // If this try fails too, `onReconnectFailed` sets the next timer, five seconds later.
            timer = setTimeout(connect, RECONNECT_MS);
          },
        }),
      );
      return () => {
        // Without this, a waiting timer would still reconnect after the listener has gone. Before
        // any failure `timer` is undefined, which `clearTimeout` ignores.
        clearTimeout(timer);
        client.removeConnectionHandler(key);
      };
    },
    disconnect,
  };
}
