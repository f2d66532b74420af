/*
 * Runs several outbox stores side by side in one browser page, as if each were a page of its own.
 * What a store takes over from earlier ones reaches its `left` list later, by way of a lock or a
 * microtask, so the tests poll for it instead of reading it at once.
 */
import { expect, onTestFinished, test } from 'vitest';
import { createEntry } from './outboxEntries';
import { openOutboxStore } from './outboxStore';

const URL = 'ovens';

function openPage(userId: string) {
  const left: string[] = [];
  const store = openOutboxStore(userId, (entries) => {
    left.push(...entries.flatMap(([, list]) => list.map(({ message }) => message)));
  });
  onTestFinished(store.close);
  const write = (...texts: string[]) =>
    store.write([[URL, texts.map((message) => createEntry({ message, customType: 'user' }, userId))]]);
  return { left, write, close: store.close };
}

test.each([{ web: 'view' }, { web: 'view without locks' }])(
  'a web $web finds what all earlier pages of the same person have left, once',
  async ({ web }) => {
    if (web !== 'view') {
      // The own property hides the getter on the prototype, so deleting it brings the real locks
      // back.
      Object.defineProperty(navigator, 'locks', { value: undefined, configurable: true });
      onTestFinished(() => void Reflect.deleteProperty(navigator, 'locks'));
    }
    const userId = `luis-${web}`;
    const pages = [openPage(userId), openPage(userId)];
    pages[0]?.write('One');
    pages[1]?.write('Two');
    for (const { close } of pages) close();
    // Opened before `next`, so it would get the texts first if the store mixed up the two ids.
    const stranger = openPage(`${userId}-2`);
    const next = openPage(userId);
    await expect.poll(() => next.left.toSorted()).toEqual(['One', 'Two']);
    const last = openPage(userId);
    // Nothing signals that a text will not come, so the test gives it time to.
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect([...last.left, ...stranger.left]).toEqual([]);
  },
);

test('what a page that is still open sends is left to it', async () => {
  const first = openPage('dana');
  first.write('One');
  const second = openPage('dana');
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(second.left).toEqual([]);
  first.close();
  await expect.poll(() => second.left).toEqual(['One']);
});
