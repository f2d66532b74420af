import type { MessageModule, UserMessage } from '@sendbird/chat/message';
import type { NewMessage } from '../ChatService';

/** The client's code for an answer that never came. A message that has failed with it can be sent once more. */
const NO_ANSWER = 800180;

/** The client expects these lists. */
const NO_EXTRAS = { plugins: [], metaArrays: [], reactions: [], mentionedUsers: [] };

interface SentText {
  url: string;
  userId: string;
  requestId: string;
  content: NewMessage;
}

/**
 * Rebuilds a text that an earlier page has tried to send. The client sends a message under its old id only from an
 * object of its own, which was gone with that page.
 */
export const rebuildText = (
  messages: Pick<MessageModule, 'buildMessageFromSerializedData'>,
  { url, userId, requestId, content }: SentText,
) =>
  messages.buildMessageFromSerializedData({
    ...content,
    channelUrl: url,
    channelType: 'group',
    messageId: 0,
    messageType: 'user',
    reqId: requestId,
    sender: { userId },
    createdAt: Date.now(),
    sendingStatus: 'failed',
    errorCode: NO_ANSWER,
    ...NO_EXTRAS,
  }) as UserMessage;
