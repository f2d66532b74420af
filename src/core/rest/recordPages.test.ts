/*
 * Checks which page number a page gets, and when an answer without records is accepted.
 */
import { expect, test } from 'vitest';
import { toRecordPage } from './recordPages';

test('a page is the one that was asked for, whatever the answer says: a list would ask for it without end', () => {
  const meta = { page: null, pageCount: null, total: null };
  expect(toRecordPage({ _metadata: meta, records: [] }, 3, String).meta).toEqual({
    page: 3,
    pageCount: 0,
    total: null,
  });
});

test('a page without records has failed, unless its list is empty', () => {
  const meta = { page: 0, pageCount: 1, total: 2 };
  // Two records are counted but none came, so this throws; with a total of 0 the list is empty.
  expect(() => toRecordPage({ _metadata: meta }, 0, String)).toThrow();
  expect(toRecordPage({ _metadata: { ...meta, total: 0 } }, 0, String).list).toEqual([]);
});
