/*
 * Checks that `groupMessages` puts a failed message under the day of the one above it.
 */
import { expect, test } from 'vitest';
import { groupMessages } from './groupMessages';
import type { ShownMessage } from './useConversation';

const DAY_MS = 24 * 60 * 60 * 1000;

test('what could not be sent yesterday stands under today, at the end', () => {
  const now = Date.now();
  const write = (more: Partial<ShownMessage>) =>
    ({ requestId: '', customType: 'user', message: '', ...more }) as ShownMessage;
  const groups = groupMessages([
    write({ createdAt: now - 2 * DAY_MS }),
    write({ createdAt: now }),
    write({ createdAt: now - DAY_MS, status: 'failed' }),
  ]);
  // The third message is older than the end of today, so `findDays` keeps today's start, and no
  // new day begins.
  expect(groups.map(({ startsDay }) => startsDay)).toEqual([true, true, false]);
});
