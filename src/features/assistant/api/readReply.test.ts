/*
 * Gives readReply nulls at several depths and compares strictly, so a key left behind as undefined
 * would fail too.
 */
import { expect, test } from 'vitest';
import type { CopilotReply } from './copilotRecords';
import { readReply } from './readReply';

test('null is missing in an answer, but not in what only passes through', () => {
  // fieldName disappears, while shiftId keeps its null because it lies below attributes.
  const prompt = { content: 'Monday', fieldName: null, attributes: { shiftId: null } };
  const select = { name: 'role', options: null, value: null };
  const record = {
    status: null,
    actions: [null, { type: 'prompt', prompt }, { form: { fields: [{ select }] } }],
  };
  expect(readReply(record as unknown as CopilotReply)).toStrictEqual({
    actions: [
      { type: 'prompt', prompt: { content: 'Monday', attributes: { shiftId: null } } },
      { form: { fields: [{ select: { name: 'role', value: null } }] } },
    ],
  });
});
