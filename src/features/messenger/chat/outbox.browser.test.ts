/*
 * Tests in which order, and when, the outbox hands texts to the chat service. The service here
 * records each text and leaves its answer open until the test gives one, and the test also decides
 * when the connection goes and comes back.
 */
import { expect, onTestFinished, test } from 'vitest';
import type { ChatService } from './ChatService';
import { createOutbox } from './outbox';

const URL = 'ovens';

/** An outbox of a chat service that answers nothing by itself. */
function openOutbox() {
  const sent: string[] = [];
  const answers: { lose: () => void; confirm: () => void }[] = [];
  const connection = { lose: () => {}, restore: () => {} };
  // The outbox opens its store by user id, so a random one keeps the tests from finding each
  // other's messages.
  const service = {
    userId: crypto.randomUUID(),
    onDisconnect(handler: () => void) {
      connection.lose = handler;
      return () => {};
    },
    onReconnect(handler: () => void) {
      connection.restore = handler;
      return () => {};
    },
    send(_, { message }, onStart) {
      sent.push(message);
      // Tells the outbox that the client has the text. The next one may then go without waiting
      // for this answer.
      onStart?.(message);
      return new Promise((resolve, reject) => {
        answers.push({ lose: () => reject(new Error('Ack timeout.')), confirm: () => resolve(1) });
      });
    },
  } as Partial<ChatService> as ChatService;
  const outbox = createOutbox(service);
  onTestFinished(outbox.close);
  const write = (message: string) => void outbox.send(URL, [{ message, customType: 'user' }]);
  return { outbox, write, sent, answers, connection };
}

test('a text doesn’t overtake one that a dying connection has swallowed', async () => {
  const { outbox, write, sent, answers, connection } = openOutbox();
  // A new outbox holds everything back until it hears that chat is open.
  outbox.hold(false);
  write('One');
  await expect.poll(() => sent).toEqual(['One']);
  connection.lose();
  write('Two');
  connection.restore();
  await new Promise((resolve) => setTimeout(resolve, 50));
  // Only now does the outbox learn that 'One' failed. 'Two' has waited for this answer, finds
  // 'One' ahead of it again and steps back; as the connection has returned meanwhile, both then go
  // in order.
  answers[0]?.lose();
  await expect.poll(() => sent).toEqual(['One', 'One', 'Two']);
});

test('what waits to be sent stays on the phone while chat is locked', async () => {
  const { outbox, write, sent, connection } = openOutbox();
  write('One');
  // A reconnect normally sends what waits, but here the lock must win.
  connection.restore();
  // Gives a text that slips out time to show up, as the check below doesn't wait.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(sent).toEqual([]);
  outbox.hold(false);
  await expect.poll(() => sent).toEqual(['One']);
});
