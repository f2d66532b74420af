import type { ChatCredentials, ChatService } from './ChatService';

/**
 * Connects the messenger to the chat service. The client is large, and loads only then. It is an object, so that tests
 * and the development host can put another `connect` in its place.
 */
export const chatConnection = {
  async connect(credentials: ChatCredentials): Promise<ChatService> {
    const { connectSendbird } = await import('./sendbird/connectSendbird');
    return connectSendbird(credentials);
  },
};
