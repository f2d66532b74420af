import { afterPaint } from '../../../core/platform/afterPaint';
import type { ChatMessage, ChatService, NewMessage } from './ChatService';
import { createTurns } from './createTurns';
import { keepTrying } from './keepTrying';
import { createEntry, type Entry, isTimely, type OutgoingMessage, restore } from './outboxEntries';
import { openOutboxStore } from './outboxStore';
import { createUnsentTexts } from './unsentTexts';

const NOTHING: Entry[] = [];

/** Shows each message at once, keeps those that could not be sent, and sends them when the connection is back. */
export function createOutbox(service: ChatService) {
  const entries = new Map<string, Entry[]>();
  const listeners = new Set<() => void>();
  let isClosed = false;
  /** Chat can be closed to workers off the clock. Until it is known to be open, everything waits. */
  let isHeld = true;

  const store = openOutboxStore(service.userId, (left) => {
    for (const [url, list] of left) write(url, [...restore(list), ...read(url)]);
    sendWaiting().then(retry);
  });

  function write(url: string, list: Entry[]) {
    entries.set(url, list);
    store.write([...entries]);
    for (const listener of listeners) listener();
  }

  const read = (url: string) => entries.get(url) ?? NOTHING;

  const change = (url: string, id: number, changes: Partial<Entry>) =>
    write(
      url,
      read(url).map((entry) => (entry.messageId === id ? { ...entry, ...changes } : entry)),
    );

  const find = (url: string, id: number) => read(url).find(({ messageId }) => messageId === id);

  async function deliver(url: string, entry: Entry, onStart = () => {}) {
    // The message waits: the outbox of the next page sends it, or this one when chat is open again.
    if (isClosed || isHeld) return;
    const { messageId, requestId, content } = entry;
    if (!isTimely(entry)) return change(url, messageId, { status: 'failed', isWaiting: false });
    const reconnectsBefore = reconnects;
    change(url, messageId, { status: 'pending', isWaiting: false });
    try {
      const arrivedId = await service.send(
        url,
        content,
        (id) => {
          change(url, messageId, { requestId: id });
          onStart();
        },
        requestId || undefined,
      );
      // What was refused can't have arrived: the next try is a new message.
      change(
        url,
        messageId,
        arrivedId === undefined ? { status: 'failed', requestId: '' } : { status: 'sent' },
      );
    } catch {
      change(url, messageId, { status: 'failed', isWaiting: true });
      // The connection went and came back while the client still hoped for an answer from the old one.
      if (reconnects > reconnectsBefore) sendWaiting();
    }
  }

  const turns = new Map<string, ReturnType<typeof createTurns>>();

  async function sendFrom(url: string) {
    if (isHeld) return;
    const send =
      turns.get(url) ??
      createTurns({
        read: () => read(url),
        deliver: (entry, onStart) => deliver(url, entry, onStart),
        hold: ({ messageId }) => change(url, messageId, { status: 'failed' }),
        countLostConnections: () => lostConnections,
      });
    turns.set(url, send);
    await send();
  }

  const sendWaiting = async () => void (await Promise.all([...entries.keys()].map(sendFrom)));

  const countWaiting = () =>
    isClosed || isHeld ? 0 : [...entries.values()].flat().filter(({ isWaiting }) => isWaiting).length;

  let isRetrying = false;

  /** A weak signal loses uploads and answers while the connection stands: nothing else says when to go on. */
  async function retry() {
    if (isRetrying) return;
    isRetrying = true;
    await keepTrying(countWaiting, sendWaiting);
    isRetrying = false;
  }

  let lostConnections = 0;
  let reconnects = 0;
  const stopListening = [
    service.onDisconnect(() => {
      lostConnections += 1;
    }),
    service.onReconnect(() => {
      reconnects += 1;
      sendWaiting().then(retry);
    }),
  ];

  const texts = createUnsentTexts();

  return {
    /** While chat is locked, nothing goes out. */
    hold(isLocked: boolean) {
      isHeld = isLocked;
      sendWaiting().then(retry);
    },
    texts,
    /**
     * Whether something was written that nobody has got, and that would be lost with the page. A refused text isn't: it
     * is there again on a later page.
     */
    isDirty: () =>
      texts.isDirty() ||
      [...entries.values()]
        .flat()
        .some(
          ({ status, file, isWaiting }) =>
            status === 'pending' || (status === 'failed' && (file || isWaiting)),
        ),
    read: read as (url: string) => OutgoingMessage[],
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    /** Never fails: what could not be sent stands in the conversation. Files go after the text. */
    async send(url: string, contents: NewMessage[]) {
      const added = contents.map((content) => createEntry(content, service.userId));
      write(url, [...read(url), ...added]);
      // The message shows before the client begins to send it, which draws the list several times more.
      await new Promise<void>(afterPaint);
      await sendFrom(url);
      await retry();
    },
    async resend(url: string, messageId: number) {
      if (find(url, messageId)?.status !== 'failed') return;
      change(url, messageId, { status: 'pending', isWaiting: true, createdAt: Date.now() });
      await sendFrom(url);
      await retry();
    },
    drop(url: string, messageId: number) {
      write(
        url,
        read(url).filter((entry) => entry.messageId !== messageId),
      );
    },
    /** To be called when a conversation has been deleted or left: nothing can be sent there any more. */
    abandon(url: string) {
      texts.leave(url);
      if (read(url).length) write(url, []);
    },
    /** Forgets what has been sent: the conversation loads anew, and brings it. */
    forgetSent(url: string) {
      const left = read(url).filter(({ status }) => status !== 'sent');
      if (left.length < read(url).length) write(url, left);
    },
    /** Forgets what the conversation shows by now: also what arrived although no answer came. */
    settle(url: string, arrived: ChatMessage[]) {
      const list = read(url);
      if (!list.length) return;
      const ids = new Set(arrived.map(({ requestId }) => requestId));
      const left = list.filter(({ requestId }) => !requestId || !ids.has(requestId));
      if (left.length < list.length) write(url, left);
    },
    close() {
      isClosed = true;
      store.close();
      for (const stop of stopListening) stop();
    },
  };
}

export type Outbox = ReturnType<typeof createOutbox>;
