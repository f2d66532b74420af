/*
 * Tries `sendTextOnce` against a small server in memory whose answers can get lost after or before
 * a text is stored. Each test loses an answer, sends again or sends something else, and then looks
 * at what the server holds. The list serves both as what was known before and as the newest texts.
 */
import { expect, test } from 'vitest';
import { sendTextOnce } from './sendTextOnce';

interface Text {
  message: string;
  recipients?: string[];
  metadata?: string;
}

/** A server whose clock has nothing to do with the phone's. */
function startServer() {
  // Newest first, as `unshift` puts each text at the front.
  const stored: (Text & { objectId: string; createdDate: string })[] = [];
  // Moves on by one with each text, so the first is dated one minute after the start of 1970.
  let minutes = 0;
  const store = async (text: Text) => {
    minutes += 1;
    stored.unshift({
      ...text,
      objectId: `${minutes}`,
      createdDate: new Date(minutes * 60_000).toISOString(),
    });
  };
  const lose = () => Promise.reject(new Error('Internet connection error'));
  // Stores the text and then fails, so the sender can't tell this from a text that never arrived.
  const storeAndLose = (text: Text) => store(text).then(lose);
  const write = (sent: Text, draftId: string, send = store) =>
    sendTextOnce({
      name: 'news',
      draftId,
      sent,
      // A copy, so texts stored later don't slip into a list already handed out.
      fetchNewest: async () => [...stored],
      findKnown: () => [...stored],
      send: () => send(sent),
      change: async (id) => void Object.assign(stored.find(({ objectId }) => objectId === id) ?? {}, sent),
    });
  return { stored, write, lose, storeAndLose };
}

const thanks = { message: '<p>Thanks!</p>' };

test.each([{ gets: 'the text' as const }, { gets: 'nothing' as const }])(
  'the same text, sent again on purpose, is there twice although the server gets $gets at first',
  async ({ gets }) => {
    const { stored, write, lose, storeAndLose } = startServer();
    await write(thanks, 'one');
    await expect(write(thanks, 'two', gets === 'nothing' ? lose : storeAndLose)).rejects.toThrow();
    // If the second text had arrived, it is found and not sent again; if not, only the known first
    // one is there, and it goes out now. Either way there are two.
    await write(thanks, 'two');
    expect(stored).toHaveLength(2);
  },
);

test.each([
  { what: 'the preview of its link', changed: { ...thanks, metadata: 'A page' } },
  { what: 'another word', changed: { message: '<p>Thank you!</p>' } },
])('a text that gets $what before the next try is there once, as it is now', async ({ changed }) => {
  const { stored, write, storeAndLose } = startServer();
  await expect(write(thanks, 'one', storeAndLose)).rejects.toThrow();
  // The same draft makes it another try. The arrived text is found by its earlier wording and then
  // changed.
  await write(changed, 'one');
  expect(stored).toEqual([expect.objectContaining(changed)]);
});

test('another text, or the same to other people, leaves one alone whose answer got lost', async () => {
  const { stored, write, storeAndLose } = startServer();
  await expect(write({ ...thanks, recipients: ['bakers'] }, 'one', storeAndLose)).rejects.toThrow();
  // Neither the draft nor the whole content matches the lost try, although the message does, so it
  // goes out as a new text.
  await write({ ...thanks, recipients: ['drivers'] }, 'two');
  await write({ message: '<p>Who has the keys?</p>' }, 'three');
  expect(stored).toHaveLength(3);
});
