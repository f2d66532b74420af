import type { ChatCredentials, ChatService } from './ChatService';

/** How the messenger reaches the chat service. The client is large and loads now. Stand-ins put their own in its place. */
export const chatConnection = {
  async connect(credentials: ChatCredentials): Promise<ChatService> {
    const { connectSendbird } = await import('./sendbird/connectSendbird');
    return connectSendbird(credentials);
  },
};
