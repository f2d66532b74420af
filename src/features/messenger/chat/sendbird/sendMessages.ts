import type { FileMessage, MessageRequestHandler, UserMessage } from '@sendbird/chat/message';
import type { ChatService } from '../ChatService';
import type { GroupChannels } from './records';

type SendableMessage = UserMessage | FileMessage;

/** Sends, and keeps what has failed, since the client wants its own object back to send it again. */
export function createSender(channels: GroupChannels): Pick<ChatService, 'send' | 'resend'> {
  const unsent = new Map<string, { message: SendableMessage; file?: File }>();

  const watch = (request: MessageRequestHandler, file?: File, onStart?: (requestId: string) => void) =>
    new Promise<void>((resolve, reject) => {
      const keep = (message: SendableMessage | null) => {
        if (message) unsent.set(message.reqId, { message, file });
      };
      request
        .onPending((message) => {
          keep(message as SendableMessage);
          onStart?.((message as SendableMessage).reqId);
        })
        .onSucceeded((message) => {
          unsent.delete((message as SendableMessage).reqId);
          resolve();
        })
        .onFailed((error, message) => {
          keep(message as SendableMessage | null);
          reject(error);
        });
    });

  return {
    async send(url, { file, ...content }, onStart) {
      const channel = await channels.getChannel(url);
      const request = file
        ? channel.sendFileMessage({ file, fileName: file.name, mimeType: file.type, ...content })
        : channel.sendUserMessage(content);
      await watch(request as MessageRequestHandler, file, onStart);
    },
    async resend(url, requestId) {
      const { message, file } = unsent.get(requestId) ?? {};
      if (!message) throw new Error('This message has not been sent before');
      const channel = await channels.getChannel(url);
      const request = message.isFileMessage()
        ? channel.resendMessage(message as FileMessage, file)
        : channel.resendMessage(message as UserMessage);
      await watch(request as MessageRequestHandler, file);
    },
  };
}
