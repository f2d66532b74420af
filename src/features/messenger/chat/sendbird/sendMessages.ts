import type { GroupChannel } from '@sendbird/chat/groupChannel';
import type { FileMessage, MessageModule, MessageRequestHandler, UserMessage } from '@sendbird/chat/message';
import { failWhenStalled } from '../../../../core/platform/failWhenStalled';
import type { ChatService, NewMessage } from '../ChatService';
import { isChatRefusal } from '../isChatRefusal';
import { rebuildText } from './rebuildText';
import type { GroupChannels } from './records';

type SentMessage = UserMessage | FileMessage;

/** Later than any message, whatever the phone's clock says. */
const THE_END = Number.MAX_SAFE_INTEGER;

/** Gives the function that sends. It keeps what has failed: the client wants its own object back to send it again. */
export function createSender(
  channels: GroupChannels,
  messages: Pick<MessageModule, 'buildMessageFromSerializedData'>,
  userId: string,
): ChatService['send'] {
  const unsent = new Map<string, SentMessage>();

  return async (url, content, onStart, failedRequestId = '') => {
    const channel = await channels.getChannel(url).catch(unlessRefused);
    if (!channel) return undefined;
    let failed = unsent.get(failedRequestId);
    if (failedRequestId && !failed) {
      const arrived = await findSent(channel, userId, failedRequestId);
      if (arrived) return arrived.messageId;
      // The message may still be on its way. Under its old id, the service takes it only once.
      failed = rebuildText(messages, { url, userId, requestId: failedRequestId, content });
    }
    // A message that was refused can't have arrived: it goes as a new one.
    const request = failed?.isResendable
      ? (channel.resendMessage(failed as UserMessage) as MessageRequestHandler)
      : await start(channel, content);
    if (!request) return undefined;
    return new Promise<number | undefined>((resolve, reject) => {
      request
        .onPending((message) => {
          const { reqId } = message as SentMessage;
          unsent.set(reqId, message as SentMessage);
          onStart?.(reqId);
        })
        .onSucceeded((message) => {
          unsent.delete((message as SentMessage).reqId);
          resolve(message.messageId);
        })
        .onFailed((error, message) => {
          const failedMessage = message as SentMessage | null;
          if (failedMessage) unsent.set(failedMessage.reqId, failedMessage);
          if (failedMessage && !failedMessage.isResendable && !isSignedOut(error)) resolve(undefined);
          else reject(error);
        });
    });
  };
}

/**
 * Finds a message that an earlier page has sent, and that the client no longer knows. If it has arrived, it is among
 * the newest ones of this person.
 */
async function findSent(channel: GroupChannel, userId: string, requestId: string) {
  const newest = await channel.getMessagesByTimestamp(THE_END, {
    prevResultSize: 100,
    nextResultSize: 0,
    senderUserIdsFilter: [userId],
  });
  return newest.find((message) => (message as SentMessage).reqId === requestId);
}

/** Gives undefined when the service doesn't take the file. */
async function start(channel: GroupChannel, { file, ...content }: NewMessage) {
  if (!file) return channel.sendUserMessage(content) as MessageRequestHandler;
  const fileUrl = await upload(channel, file);
  const stored = { fileUrl, fileName: file.name, fileSize: file.size, mimeType: file.type };
  return fileUrl && (channel.sendFileMessage({ ...stored, ...content }) as MessageRequestHandler);
}

/** Uploads a file apart from its message: only so does the client say whether anything is still moving. */
async function upload(channel: GroupChannel, file: File) {
  try {
    const { url } = await failWhenStalled((reportProgress) =>
      channel.uploadFile({ file, progressHandler: reportProgress }),
    );
    return url;
  } catch (error) {
    return unlessRefused(error);
  }
}

/** Gives undefined when the service has refused. Other errors go on: the same may work another time. */
function unlessRefused(error: unknown) {
  if (isChatRefusal(error) && !isSignedOut(error)) return undefined;
  throw error;
}

/** Codes that begin with 4003 refuse the sign-in, not the message: that will work after the next sign-in. */
const isSignedOut = (error: unknown) => String((error as { code?: number }).code).startsWith('4003');
