/*
 * Offers the chat service's interface on top of the in-memory chat server, and puts controls on
 * window that play the other side. Reading and writing go through call, which adds a delay and
 * fails without a connection; writing goes through change, which then runs update. update marks
 * open conversations as seen, redraws the live lists and tells the unread handlers. The controls
 * skip the delay but end in update too, so what others do shows up the same way as what the person
 * does.
 */
import type {
  ChatCredentials,
  ChatService,
  LiveList,
  NewMessage,
  OpenList,
} from '../../../../src/features/messenger/chat/ChatService';
import { people } from '../../../records/people';
import { createChatServer } from './chatServer';
import { seedChats } from './seedChats';

const ANSWERS = ['On my way', 'Thanks, that helps a lot!', 'Great. See you at four.'];
const ANSWER_MS = 1500;
const CALL_MS = 50;

/** What a test, or somebody at the browser's console, can do to the service. */
export interface ChatStandIn {
  /** "refused": messages fail. "lost": they arrive, as new channels do, and fail all the same. "stuck": nobody can leave. */
  trouble?: 'refused' | 'lost' | 'stuck';
  setConnected: (isConnected: boolean) => void;
  /** Somebody else writes. */
  receive: (url: string, message: string, senderId?: string) => void;
  /** Somebody else changes a message, or deletes it. */
  change: (url: string, messageId: number, text?: string) => void;
  /** Somebody else takes this person back into a conversation. */
  invite: (url: string) => void;
}

/**
 * Plays the chat service within the page, for one person and a colleague who answers. `window.chatStandIn` says what
 * happens next: `chatStandIn.setConnected(false)`, `chatStandIn.trouble = 'refused'`.
 */
export async function connectStandIn({ appId, userId }: ChatCredentials): Promise<ChatService> {
  const server = createChatServer(userId);
  // Fills the server before the service is handed out, so the first list already finds channels.
  seedChats(server, userId, appId);
  // The redraw functions of the lists that are open. update calls them all, whichever channel has
  // changed.
  const lists = new Set<() => void>();
  const openUrls = new Set<string>();
  const unreadHandlers = new Set<() => void>();
  const disconnectHandlers = new Set<() => void>();
  const reconnectHandlers = new Set<() => void>();
  let isConnected = true;

  const controls: ChatStandIn = {
    setConnected(isNowConnected) {
      // Set before the handlers run, so that a handler that makes a call on reconnecting gets
      // through. Going offline, update below does nothing. Coming back, it shows what arrived in
      // the meantime.
      isConnected = isNowConnected;
      for (const handler of isConnected ? reconnectHandlers : disconnectHandlers) handler();
      update();
    },
    receive(url, message, senderId = people[0]?.memberId ?? '') {
      server.post(url, server.createMessage(senderId, message));
      update();
    },
    change(url, messageId, message) {
      // Without a text the message is deleted, and an empty text does the same.
      server.change(url, messageId, message ? { message, updatedAt: Date.now() } : undefined);
      update();
    },
    invite(url) {
      server.invite(url, [userId]);
      update();
    },
  };
  // Each new connection puts its own controls here, so they belong to the latest one.
  Object.assign(window, { chatStandIn: controls });

  function update() {
    if (!isConnected) return;
    // Has to come before the lists are redrawn: a message that arrives in an open conversation is
    // then already seen and adds nothing to the unread count. server.find throws for a missing
    // channel, so an address must leave openUrls before its channel is removed.
    for (const url of openUrls) server.find(url).lastSeen = Date.now();
    for (const refresh of lists) refresh();
    for (const handler of unreadHandlers) handler();
  }

  /** A call takes a moment, as over a network, and none gets through without one. */
  async function call<Answer>(run: () => Answer): Promise<Answer> {
    await new Promise((resolve) => setTimeout(resolve, CALL_MS));
    // Checked after the wait, so a connection lost within those 50 ms fails the call as well. run
    // then either happens whole or isn't started.
    if (!isConnected) throw new Error('Connection is required.');
    return run();
  }

  async function change<Answer>(run: () => Answer): Promise<Answer> {
    const answer = await call(run);
    // The lists are redrawn before the caller gets the answer. When run throws, this is skipped.
    update();
    return answer;
  }

  function openList<Item>(
    read: (length: number) => Omit<LiveList<Item>, 'status'>,
    show: (list: LiveList<Item>) => void,
  ): OpenList {
    let pages = 1;
    let isClosed = false;
    // Reads from the start each time, 20 entries for one page and 40 for two. After closing it
    // does nothing, even if it was still waiting to be added to the lists.
    const refresh = () => isClosed || show({ ...read(pages * 20), status: 'ready' });
    // The first showing comes from the update that follows the adding. Without a connection the
    // list is never added, and shows "failed" instead.
    change(() => lists.add(refresh)).catch(() => show({ items: [], hasMore: false, status: 'failed' }));
    return {
      loadMore() {
        pages += 1;
        refresh();
      },
      close() {
        isClosed = true;
        lists.delete(refresh);
      },
    };
  }

  async function deliver(url: string, { file, ...content }: NewMessage, requestId: string) {
    // The file goes up before the message is created, so a failed upload leaves no message behind.
    // This happens whatever trouble is set.
    const stored = file && {
      name: file.name,
      type: file.type,
      size: file.size,
      plainUrl: await upload(file),
    };
    // Refused means that nothing is stored and the answer holds no message id. It isn't an
    // exception, unlike "lost", which throws after the message has been stored and shown.
    if (controls.trouble === 'refused') return call(() => undefined);
    const { messageId } = await change(() => {
      const message = server.createMessage(userId, content.message, { ...content, file: stored, requestId });
      server.post(url, message);
      return message;
    });
    if (controls.trouble === 'lost') throw new Error('Ack timeout.');
    // Reached when the message got through without trouble. A message with a file gets no answer.
    if (!file) answerLater(url);
    return messageId;
  }

  function answerLater(url: string) {
    const { userIds, messages } = server.find(url);
    // The number of messages picks the answer: with 4 messages, 4 % 3 is 1, which gives the second
    // one. It is chosen now and written 1.5 seconds later.
    const answer = ANSWERS[messages.length % ANSWERS.length] ?? '';
    // The first other member answers. If there is none, this is undefined and receive falls back
    // to the first of the people.
    const colleague = userIds.find((id) => id !== userId);
    setTimeout(() => controls.receive(url, answer, colleague), ANSWER_MS);
  }

  function hasMember(userIds: string[], name: string) {
    // The person is left out, or a search for their own name would find all their conversations.
    const others = people.filter(({ memberId }) => userIds.includes(memberId) && memberId !== userId);
    return others.some((one) =>
      `${one.firstName} ${one.lastName}`.toLowerCase().includes(name.toLowerCase()),
    );
  }

  return {
    userId,
    openChannels: ({ search, customType }, show) =>
      openList((length) => {
        const found = server
          .list()
          .filter((channel) => channel.customType === customType)
          .filter(({ userIds }) => !search || hasMember(userIds, search));
        const items = found.slice(0, length).map(({ url }) => server.describe(url));
        // With 45 channels, one page shows 20 and says that there is more. At three pages the
        // limit is 60, so all 45 are shown and nothing is left.
        return { items, hasMore: found.length > length };
      }, show),
    openConversation(url, show) {
      // From now on update keeps this conversation seen, until it is closed or deleted.
      openUrls.add(url);
      const openedWith = server.find(url).messages.length;
      const list = openList((length) => {
        // A deleted channel has left openUrls while its list may still be open. Without this line
        // the redraw would run into the error of server.find.
        if (!openUrls.has(url)) return { items: [], hasMore: false };
        const { messages } = server.find(url);
        // Counted from the messages that were there at first: a new one must not push an old one off the list.
        const start = Math.max(0, openedWith - length);
        // Opened with 45 messages, the first page starts at 25 and shows 20. After three new ones
        // it still starts at 25 and shows 23, and the second page starts at 5.
        return { items: messages.slice(start), hasMore: start > 0, channel: server.describe(url) };
      }, show);
      return {
        ...list,
        // Replaces the close of the plain list, which knows nothing of openUrls. Left in there,
        // the address would go on counting as seen, and new messages would never be unread.
        close() {
          openUrls.delete(url);
          list.close();
        },
      };
    },
    async send(url, content, onStart, requestId = crypto.randomUUID()) {
      // The caller learns the id before anything is sent, so it can pass the same id when it tries
      // again. The server then keeps one copy of the message.
      onStart?.(requestId);
      return deliver(url, content, requestId);
    },
    updateMessage: (url, messageId, message) =>
      change(() => server.change(url, messageId, { message, updatedAt: Date.now() })),
    deleteMessage: (url, messageId) => change(() => server.change(url, messageId)),
    async createChannel(channel) {
      const { url } = await change(() => server.createChannel(channel));
      // By now the channel exists and is listed. findCreated is the way to get hold of it after
      // this error.
      if (controls.trouble === 'lost') throw new Error('Ack timeout.');
      return server.describe(url);
    },
    findNewestTime: () => call(() => 0),
    findCreated: (channel) =>
      call(() => {
        const created = server.findCreated(channel);
        return created && server.describe(created.url);
      }),
    updateChannel: (url, changes) => change(() => void Object.assign(server.find(url), changes)),
    invite: (url, userIds) => change(() => server.invite(url, userIds)),
    leaveChannel: (url) =>
      change(() => {
        // Thrown within the change, so the person stays a member and no list is redrawn.
        if (controls.trouble === 'stuck') throw new Error('Not allowed.');
        server.leave(url);
      }),
    deleteChannel: (url) =>
      change(() => {
        // First out of openUrls, then off the server: the update that follows looks up every open
        // address and would throw for a removed one.
        openUrls.delete(url);
        server.remove(url);
      }),
    listMembers: (url) => call(() => server.find(url).userIds.slice(0, 100)),
    countUnread: () =>
      call(() => server.list().reduce((sum, { url }) => sum + server.describe(url).unreadMessageCount, 0)),
    onUnreadChange: (handler) => listen(unreadHandlers, handler),
    onDisconnect: (handler) => listen(disconnectHandlers, handler),
    onReconnect: (handler) => listen(reconnectHandlers, handler),
    disconnect() {
      // Closes no list, but update has none left to redraw and nobody to tell about unread
      // messages.
      lists.clear();
      unreadHandlers.clear();
    },
  };
}

function listen<Handler>(handlers: Set<Handler>, handler: Handler) {
  // A Set holds a handler once, however often it is added, so a single call of the returned
  // function ends it.
  handlers.add(handler);
  return () => void handlers.delete(handler);
}

/** The media host of the stand-in API keeps the files. */
async function upload(file: File) {
  const body = new FormData();
  body.append('file', file);
  body.append('signature', 'signed');
  // No content type is set, since the browser has to add it with the boundary of the form data.
  const response = await fetch('/tavrin/media/v1_1/chat/auto/upload', { method: 'POST', body });
  // fetch doesn't reject on an error status, so without this check a refused file would be read as
  // an answer.
  if (!response.ok) throw new Error('The file was not taken.');
  return ((await response.json()) as { secure_url: string }).secure_url;
}
