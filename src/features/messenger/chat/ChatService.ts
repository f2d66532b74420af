/**
 * What the messenger asks of a chat service. The records are plain and never change: whatever happens to a channel or a
 * message comes as a new record.
 */
export interface ChatService {
  /** The signed-in person, as the service knows them. */
  userId: string;
  /** The channels that match, the latest first, and again with every change until the list is closed. */
  openChannels(query: ChannelQuery, show: (channels: LiveList<ChatChannel>) => void): OpenList;
  /** A conversation from its end on, the latest message last. While it is open, its messages count as read. */
  openConversation(url: string, show: (conversation: Conversation) => void): OpenList;
  /**
   * Gives the message's id, or nothing when the service has refused it. Fails when nobody knows whether it has arrived.
   * `onStart` gets the id that it will carry, so that one which did arrive is known again. Give that id to send the
   * same message once more, also on a later page: it arrives only once.
   */
  send(
    url: string,
    message: NewMessage,
    onStart?: (requestId: string) => void,
    failedRequestId?: string,
  ): Promise<number | undefined>;
  updateMessage(url: string, messageId: number, text: string): Promise<void>;
  deleteMessage(url: string, messageId: number): Promise<void>;
  createChannel(channel: NewChannel): Promise<ChatChannel>;
  /** When the person's newest channel was created, in milliseconds by the service's clock. 0 without any. */
  findNewestTime(customType: string): Promise<number>;
  /** The channel that the person has created in this way since then, or nothing. */
  findCreated(channel: NewChannel, earliest: number): Promise<ChatChannel | undefined>;
  updateChannel(url: string, changes: Pick<NewChannel, 'name' | 'data'>): Promise<void>;
  invite(url: string, userIds: string[]): Promise<void>;
  leaveChannel(url: string): Promise<void>;
  deleteChannel(url: string): Promise<void>;
  /** The user ids of the first hundred members. A large channel doesn't name them by itself. */
  listMembers(url: string): Promise<string[]>;
  /** Messages over all channels that the person hasn't seen. */
  countUnread(): Promise<number>;
  /** Calls back when a message has arrived, or has been read elsewhere. Returns the function that ends it. */
  onUnreadChange(handler: () => void): () => void;
  /** Calls back when the connection is lost. What was on its way may fail much later. */
  onDisconnect(handler: () => void): () => void;
  /** Calls back when a lost connection is there again. The service sees to that by itself. */
  onReconnect(handler: () => void): () => void;
  disconnect(): void;
}

/** What lets a person into the chat service. */
export interface ChatCredentials {
  /** The company's account at the service. */
  appId: string;
  /** The person's account at the service. */
  userId: string;
  accessToken: string;
}

export interface ChannelQuery {
  /** A part of a member's name. */
  search: string;
  /** The mark that the messenger puts on its channels: the enterprise. */
  customType: string;
}

export interface OpenList {
  loadMore: () => void;
  close: () => void;
}

export interface LiveList<Item> {
  items: Item[];
  hasMore: boolean;
  status: 'loading' | 'ready' | 'failed';
  /** The channel of a conversation. Absent until it has been found, and once it has been deleted. */
  channel?: ChatChannel;
}

export type Conversation = LiveList<ChatMessage>;

export interface ChatMember {
  userId: string;
  isOnline: boolean;
  isOperator: boolean;
}

export interface ChatChannel {
  url: string;
  /** Empty where the people in the channel name it. */
  name: string;
  /** JSON of the groups that were added as a whole: `readChannelGroups` reads it. */
  data: string;
  memberCount: number;
  members: ChatMember[];
  unreadMessageCount: number;
  lastMessage?: ChatMessage;
}

export interface NewChannel {
  name: string;
  data: string;
  customType: string;
  /** Gives the channel that these people have already, if there is one. */
  isDistinct: boolean;
  /** For more than a hundred people. */
  isSuper: boolean;
  operatorUserIds: string[];
  userIds: string[];
}

export interface ChatFile {
  name: string;
  /** The MIME type. */
  type: string;
  /** Bytes. */
  size: number;
  /** Absent until it has been uploaded. */
  plainUrl?: string;
}

export interface ChatMessage {
  messageId: number;
  /** The id of the request that sent the message. */
  requestId: string;
  /** Absent for notices of the service itself. */
  senderId?: string;
  customType: string;
  message: string;
  file?: ChatFile;
  createdAt: number;
  /** Set once it has been edited. */
  updatedAt?: number;
}

export interface NewMessage {
  customType: string;
  message: string;
  file?: File;
}
