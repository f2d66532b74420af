import { expect, test } from 'vitest';
import { sendTextOnce } from './sendTextOnce';

test.each([
  { lost: 'the text', isStored: false },
  { lost: 'the answer', isStored: true },
  { lost: 'the answer', isStored: true, isDeleted: true },
  { lost: 'the text', isStored: false, isDeleted: true },
])(
  'a text that is sent twice on purpose (first deleted: $isDeleted) arrives again, once, when $lost gets lost',
  async ({ isStored, lost, isDeleted = false }) => {
    const stored: { message: string; createdDate: string }[] = [];
    const store = async ({ message }: { message: string }) =>
      void stored.unshift({ message, createdDate: new Date().toISOString() });
    const text = { message: `<p>Thanks, without ${lost}, ${isDeleted}!</p>` };
    const fetchNewest = async () => stored;

    await sendTextOnce(text, store, fetchNewest);
    if (isDeleted) stored.pop();
    const loseIt = async () => {
      if (isStored) await store(text);
      throw new Error('Internet connection error');
    };
    await expect(sendTextOnce(text, loseIt, fetchNewest)).rejects.toThrow();
    await sendTextOnce(text, store, fetchNewest);
    expect(stored).toHaveLength(isDeleted ? 1 : 2);
  },
);

test('the same words to other people are sent, although those before them are there', async () => {
  const stored: { message: string; createdDate: string }[] = [];
  const store = async ({ message }: { message: string }) =>
    void stored.unshift({ message, createdDate: new Date().toISOString() });
  const message = '<p>Meet at the back door</p>';
  const fetchNewest = async () => stored;

  await sendTextOnce({ message, recipients: ['bakers'] }, store, fetchNewest);
  const others = { message, recipients: ['drivers'] };
  const loseIt = () => Promise.reject(new Error('Internet connection error'));
  await expect(sendTextOnce(others, loseIt, fetchNewest)).rejects.toThrow();
  await sendTextOnce(others, store, fetchNewest);
  expect(stored).toHaveLength(2);
});
