import { readNumber, readRecords } from './readRecords';

/** Where a page stands in its list. Pages count from 0; all is null until the first one has come. */
export interface PageMeta {
  page: number | null;
  pageCount: number | null;
  total: number | null;
}

export const NO_PAGE: PageMeta = { page: null, pageCount: null, total: null };

/** One page of a list as the store keeps it: the order as keys, and the records by key. */
export interface RecordPage<Item> {
  meta: PageMeta;
  list: string[];
  entities: Record<string, Item>;
}

export interface PageAnswer<Item> {
  _metadata?: PageMeta | null;
  records?: Item[] | null;
}

export function toRecordPage<Item extends object>(
  answer: PageAnswer<Item>,
  page: number,
  keyOf: (item: Item) => string,
  readItems: (records: PageAnswer<Item>['records']) => Item[] = readRecords,
): RecordPage<Item> {
  return { meta: readPageMeta(answer, page), ...indexRecords(readItems(answer.records), keyOf) };
}

/**
 * Fails when the answer is no page of a list: without this, it would look like an empty one. Only a list without
 * anything may lack its records. The page's number is the one that was asked for: a list that took it from the answer
 * could ask for the same page without end.
 */
export function readPageMeta({ _metadata, records }: PageAnswer<unknown>, page: number): PageMeta {
  const total = readNumber(_metadata?.total) ?? null;
  if (!_metadata || (!records && total !== 0)) throw new Error('The answer is no page of a list');
  return { ..._metadata, page, pageCount: readNumber(_metadata.pageCount) ?? 0, total };
}

/** Without the records that have no key. */
export function indexRecords<Item>(records: Item[], keyOf: (item: Item) => string) {
  const entries = records.map((record) => [keyOf(record), record] as const).filter(([key]) => key);
  return { list: entries.map(([key]) => key), entities: Object.fromEntries(entries) };
}

/**
 * Loads the next page of a list. When the list has become shorter than it was (`lastTotal`), some records of this page
 * have moved up to the page before: that one then comes along.
 */
export async function loadNextPage<Item>(
  load: (page: number) => Promise<RecordPage<Item>>,
  page: number,
  lastTotal: number | null,
) {
  const next = await load(page);
  const hasFewer = (next.meta.total ?? Infinity) < (lastTotal ?? 0);
  return page > 0 && hasFewer ? joinPages(await load(page - 1), next) : next;
}

/** All pages of a list down to this one. */
export async function loadAllPages<Item>(
  load: (page: number) => Promise<RecordPage<Item>>,
  lastPage: number,
) {
  const pages = await Promise.all(Array.from({ length: lastPage + 1 }, (_, page) => load(page)));
  return pages.reduce(joinPages);
}

/** Adds a page to those that are shown, without what they hold already. The first page starts the list anew. */
export function joinPages<Item>(shown: RecordPage<Item>, next: RecordPage<Item>): RecordPage<Item> {
  const before = next.meta.page === 0 ? { list: [], entities: {} } : shown;
  return {
    meta: next.meta,
    list: [...new Set([...before.list, ...next.list])],
    entities: { ...before.entities, ...next.entities },
  };
}
