import { expect, test } from 'vitest';
import { toRecordPage } from './recordPages';

test('a page is the one that was asked for, whatever the answer says: a list would ask for it without end', () => {
  const meta = { page: null, pageCount: null, total: null };
  expect(toRecordPage({ _metadata: meta }, 3, String).meta).toEqual({ page: 3, pageCount: 0, total: null });
});
