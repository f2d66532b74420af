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

/** Sends, and keeps what has failed: the client wants its own object back to send it once more. */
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
      // It may still be on its way: under the id that it had, the service takes it once.
      failed = rebuildText(messages, { url, userId, requestId: failedRequestId, content });
    }
    // One that was refused can't have arrived: it goes as a new message.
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

/** The client no longer knows what an earlier page has sent. If it has arrived, it is among the newest of this person. */
async function findSent(channel: GroupChannel, userId: string, requestId: string) {
  const newest = await channel.getMessagesByTimestamp(THE_END, {
    prevResultSize: 100,
    nextResultSize: 0,
    senderUserIdsFilter: [userId],
  });
  return newest.find((message) => (message as SentMessage).reqId === requestId);
}

/** Gives nothing when the service doesn't take the file. */
async function start(channel: GroupChannel, { file, ...content }: NewMessage) {
  if (!file) return channel.sendUserMessage(content) as MessageRequestHandler;
  const fileUrl = await upload(channel, file);
  const stored = { fileUrl, fileName: file.name, fileSize: file.size, mimeType: file.type };
  return fileUrl && (channel.sendFileMessage({ ...stored, ...content }) as MessageRequestHandler);
}

/** Apart from its message: only so does the client say whether anything is still moving. */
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

/** Fails when nobody knows whether it will work another time. */
function unlessRefused(error: unknown) {
  if (isChatRefusal(error) && !isSignedOut(error)) return undefined;
  throw error;
}

/** It will work with the next sign-in. */
const isSignedOut = (error: unknown) => String((error as { code?: number }).code).startsWith('4003');
