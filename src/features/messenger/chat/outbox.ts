import { afterPaint } from '../../../core/platform/afterPaint';
import type { ChatMessage, ChatService, NewMessage } from './ChatService';
import { keepTrying } from './keepTrying';
import { createEntry, type Entry, type OutgoingMessage } from './outboxEntries';
import { openOutboxStore } from './outboxStore';
import { createUnsentTexts } from './unsentTexts';

const NOTHING: Entry[] = [];

/** Shows each message at once, keeps those that could not be sent, and sends them when the connection is back. */
export function createOutbox(service: ChatService) {
  const entries = new Map<string, Entry[]>();
  const listeners = new Set<() => void>();
  let isClosed = false;

  const store = openOutboxStore(service.userId, (left) => {
    for (const [url, list] of left) write(url, [...list, ...read(url)]);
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

  async function attempt(url: string, entry: Entry) {
    change(url, entry.messageId, { status: 'pending', isWaiting: false, createdAt: Date.now() });
    const deliverIt = () => deliver(url, entry);
    const wasCutOff = await (entry.content.file ? upload(url, entry.messageId, deliverIt) : deliverIt());
    if (wasCutOff) await sendWaiting();
  }

  /** One after the other, so that they arrive as they were chosen. */
  const uploads = new Map<string, Promise<boolean>>();

  function upload(url: string, id: number, deliverIt: () => Promise<boolean>) {
    const previous = uploads.get(url) ?? Promise.resolve(false);
    // Somebody may have dropped it meanwhile, or the connection has failed the one before.
    const turn = previous.then(() => (find(url, id)?.status === 'pending' ? deliverIt() : false));
    uploads.set(url, turn);
    return turn;
  }

  /** Tells whether the connection went and came back while the client still hoped for an answer from the old one. */
  async function deliver(url: string, { messageId, requestId, content }: Entry) {
    // The next outbox takes care of it.
    if (isClosed) return false;
    const reconnectsBefore = reconnects;
    try {
      const arrivedId = await service.send(
        url,
        content,
        (id) => change(url, messageId, { requestId: id }),
        requestId || undefined,
      );
      change(url, messageId, { status: arrivedId === undefined ? 'failed' : 'sent' });
      return false;
    } catch {
      change(url, messageId, { status: 'failed', isWaiting: true });
      if (content.file) holdUploads(url);
      return reconnects > reconnectsBefore;
    }
  }

  /** Where one file has failed, those behind it wait, too: they arrive as they were chosen. */
  function holdUploads(url: string) {
    for (const { messageId, file, status } of read(url)) {
      if (file && status === 'pending') change(url, messageId, { status: 'failed', isWaiting: true });
    }
  }

  async function sendWaiting() {
    for (const [url, list] of entries) {
      let hasLostFile = false;
      // One after the other, so that they arrive as they were written.
      for (const { messageId } of list) {
        const entry = find(url, messageId);
        if (!entry?.isWaiting || (entry.file && hasLostFile)) continue;
        await attempt(url, entry);
        hasLostFile ||= Boolean(entry.file && find(url, messageId)?.isWaiting);
      }
    }
  }

  const countWaiting = () =>
    isClosed ? 0 : [...entries.values()].flat().filter(({ isWaiting }) => isWaiting).length;

  let isRetrying = false;

  /** A weak signal loses uploads and answers while the connection stands: nothing else says when to go on. */
  async function retry() {
    if (isRetrying) return;
    isRetrying = true;
    await keepTrying(countWaiting, sendWaiting);
    isRetrying = false;
  }

  let reconnects = 0;
  const stopListening = service.onReconnect(() => {
    reconnects += 1;
    sendWaiting().then(retry);
  });

  const texts = createUnsentTexts();

  return {
    texts,
    /** Whether something was written that nobody has got. A refused text is there again on a later page. */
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
      // It stands in the conversation before the client begins, which draws the list several times more.
      await new Promise<void>(afterPaint);
      const attempts: Promise<void>[] = [];
      for (const entry of added) {
        const attempted = attempt(url, entry);
        attempts.push(attempted);
        if (!entry.file) await attempted;
      }
      await Promise.all(attempts);
      await retry();
    },
    async resend(url: string, messageId: number) {
      const entry = find(url, messageId);
      if (entry?.status !== 'failed') return;
      await attempt(url, entry);
      await retry();
    },
    drop(url: string, messageId: number) {
      write(
        url,
        read(url).filter((entry) => entry.messageId !== messageId),
      );
    },
    /** A conversation has been deleted, or left. */
    abandon(url: string) {
      texts.leave(url);
      if (read(url).length) write(url, []);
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
      stopListening();
    },
  };
}

export type Outbox = ReturnType<typeof createOutbox>;
