import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { useLock } from '../../../core/messaging/useLock';
import { useUnmountAnswer } from '../../../ui/forms/useUnmountAnswer';
import type { ChatCredentials, ChatService } from './ChatService';
import { chatConnection } from './chatConnection';
import { isChatRefusal } from './isChatRefusal';
import { createOutbox, type Outbox } from './outbox';

interface Chat {
  /** The enterprise has chat. */
  isEnabled: boolean;
  /** Absent until it is connected. */
  service?: ChatService;
  outbox?: Outbox;
  hasFailed: boolean;
  retry: () => void;
}

const ChatContext = createContext<Chat>({ isEnabled: false, hasFailed: false, retry: () => {} });

interface ChatProviderProps extends ChatCredentials {
  /** While it is false, nothing is loaded or connected. */
  isEnabled: boolean;
  children: ReactNode;
}

const NEXT_TRY_MS = 10_000;

/** Keeps the connection to the chat service for as long as the messenger is open. */
export function ChatProvider({ isEnabled, children, appId, userId, accessToken }: ChatProviderProps) {
  const [round, setRound] = useState(0);
  const [connection, setConnection] = useState<Pick<Chat, 'service' | 'outbox' | 'hasFailed'>>();
  // A new token is for the next connection: one that is there stays, with all that waits to be sent.
  const [token, setToken] = useState(accessToken);
  if (token !== accessToken && !connection?.service) setToken(accessToken);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each round connects once more.
  useEffect(() => {
    if (!isEnabled) return;
    let isOver = false;
    let close = () => {};
    setConnection(undefined);
    async function connect() {
      try {
        const service = await chatConnection.connect({ appId, userId, accessToken: token });
        if (isOver) return service.disconnect();
        const outbox = createOutbox(service);
        close = () => {
          outbox.close();
          service.disconnect();
        };
        setConnection({ service, outbox, hasFailed: false });
      } catch (error) {
        if (isOver) return;
        setConnection({ hasFailed: true });
        // The service has refused the token. Another one connects anew, through the effect.
        if (isChatRefusal(error)) return;
        // Tries again unasked: messages that an earlier page has left to send wait for the connection, too.
        const timer = setTimeout(connect, NEXT_TRY_MS);
        close = () => clearTimeout(timer);
      }
    }
    connect();
    return () => {
      isOver = true;
      close();
    };
  }, [isEnabled, appId, userId, token, round]);

  const outbox = connection?.outbox;
  const { isLocked } = useLock(CommunicationModule.Chat);
  useEffect(() => outbox?.hold(isLocked), [outbox, isLocked]);
  useUnmountAnswer(
    useMemo(
      () => ({
        get current() {
          return Boolean(outbox?.isDirty());
        },
      }),
      [outbox],
    ),
    true,
  );

  const value = useMemo<Chat>(
    () => ({ isEnabled, hasFailed: false, ...connection, retry: () => setRound((count) => count + 1) }),
    [isEnabled, connection],
  );
  return <ChatContext value={value}>{children}</ChatContext>;
}

export const useChat = () => useContext(ChatContext);
