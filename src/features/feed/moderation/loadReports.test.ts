/*
 * Checks which reports loadReports gives for a further page after the list has shrunk or changed
 * its order. Each letter is a report, and a fake server cuts the string `now` into pages. The
 * store says that page 0 with "ab" was shown, out of six reports in three pages.
 */
import { expect, test } from 'vitest';
import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import type { ModerationReport } from '../api/reportRecords';
import { loadReports } from './loadReports';

const PAGE_SIZE = 2;

/** The first page has shown "ab" of six reports, "abcdef". */
test.each([
  { happens: 'nothing', now: 'abcdef', page: 1, found: 'cd' },
  { happens: 'one is judged', decided: 'a', now: 'bcdef', page: 1, found: 'cde' },
  { happens: 'all are judged', decided: 'ab', now: 'cdef', page: 1, found: 'cd' },
  { happens: 'judged ones go to the end of the list', decided: 'ab', now: 'cdefab', page: 1, found: 'cd' },
  { happens: 'others judge three', now: 'def', page: 1, found: 'de' },
  { happens: 'only one is left', decided: 'ab', now: 'f', page: 1, found: 'f' },
  { happens: 'the moderator skips a page', decided: 'a', now: 'bcdef', page: 2, found: 'f' },
])('when $happens, page $page is "$found"', async ({ decided = '', now, page, found }) => {
  // For 'bcdef' and page 1, the server gives "de". The page before is "bc", and as b has been
  // seen, only c goes on top: "cde".
  const server = [...now];
  const load = async (number: number) => ({
    meta: { page: number, pageCount: Math.ceil(server.length / PAGE_SIZE), total: server.length },
    list: server.slice(number * PAGE_SIZE, (number + 1) * PAGE_SIZE),
    entities: {},
  });
  // When others judge, nothing is marked as decided here, so only the total, down from 6 to 3,
  // reveals that reports have moved.
  const entities = Object.fromEntries(
    [...'ab'].map((key) => [key, { isDecided: decided.includes(key) } as ModerationReport]),
  );
  const moderation = {
    currentId: null,
    meta: { page: 0, pageCount: 3, total: 6 },
    list: ['a', 'b'],
    entities,
  };
  const { list } = await loadReports(
    load,
    page,
    new Set('ab'),
  )((() => {}) as unknown as StoreDispatch, () => ({ moderation }) as unknown as RootState);
  expect(list.join('')).toBe(found);
});
