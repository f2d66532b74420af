import type { GroupChannel } from '@sendbird/chat/groupChannel';
import type { FileMessage, MessageRequestHandler, UserMessage } from '@sendbird/chat/message';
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
    const request = failed?.isResendable ? resend(channel, failed, content.file) : start(channel, content);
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

function start(channel: GroupChannel, { file, ...content }: NewMessage) {
  return (
    file
      ? channel.sendFileMessage({ file, fileName: file.name, mimeType: file.type, ...content })
      : channel.sendUserMessage(content)
  ) as MessageRequestHandler;
}

function resend(channel: GroupChannel, failed: SentMessage, file?: File) {
  return (
    failed.isFileMessage()
      ? channel.resendMessage(failed, file)
      : channel.resendMessage(failed as UserMessage)
  ) as MessageRequestHandler;
}
