import { onTestFinished } from 'vitest';
import type { HostOptions } from '../../../src/core/session/sessionRecords';
import { chatConnection } from '../../../src/features/messenger/chat/chatConnection';
import { Messenger } from '../../../src/features/messenger/root/Messenger';
import { renderInApp } from '../../api/renderInApp';
import type { StandInApi } from '../../api/standInApi';
import { enterprise } from '../../records/company';
import { type ChatStandIn, connectStandIn } from './chat/connectStandIn';

/** Opens the messenger, of the baker Luis unless told otherwise. `chat()` plays what happens at the chat service, once it is connected. */
export async function openMessenger(
  options: HostOptions = {},
  prepare?: (api: StandInApi) => void,
  userName = 'luis',
) {
  // Kept because `chatConnection` is shared by whatever imports it, and must get its own function
  // back.
  const { connect } = chatConnection;
  const connections: string[] = [];
  chatConnection.connect = (credentials) => {
    connections.push(credentials.userId);
    return connectStandIn(credentials);
  };
  // Registered before the rendering, so the connection is restored even if that throws.
  onTestFinished(() => {
    chatConnection.connect = connect;
  });
  const app = await renderInApp(
    <Messenger appId="usual" userId="member-2" accessToken="stand-in" />,
    userName,
    { enterpriseId: enterprise.enterpriseId, ...options },
    prepare,
  );
  const chat = () => (window as unknown as { chatStandIn: ChatStandIn }).chatStandIn;
  return { ...app, chat, connections };
}
