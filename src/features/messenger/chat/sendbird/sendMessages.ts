import type { GroupChannel } from '@sendbird/chat/groupChannel';
import type { FileMessage, MessageRequestHandler, UserMessage } from '@sendbird/chat/message';
import { failWhenStalled } from '../../../../core/platform/failWhenStalled';
import type { ChatService, NewMessage } from '../ChatService';
import type { GroupChannels } from './records';

type SentMessage = UserMessage | FileMessage;

/** Sends, and keeps what has failed: the client wants its own object back to send it once more. */
export function createSender(channels: GroupChannels): ChatService['send'] {
  const unsent = new Map<string, SentMessage>();

  return async (url, content, onStart, failedRequestId = '') => {
    const channel = await channels.getChannel(url);
    const failed = unsent.get(failedRequestId);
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
          if (failedMessage && !failedMessage.isResendable) resolve(undefined);
          else reject(error);
        });
    });
  };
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
    if (isRefusal(error)) return undefined;
    throw error;
  }
}

/** The service's codes begin as the status of an answer does. */
const isRefusal = (error: unknown) => /^4/.test(String((error as { code?: number }).code));
