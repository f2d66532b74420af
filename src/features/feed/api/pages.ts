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
  _metadata: PageMeta;
  records?: Item[];
}

export function toRecordPage<Item>(
  { _metadata, records = [] }: PageAnswer<Item>,
  keyOf: (item: Item) => string,
): RecordPage<Item> {
  return { meta: _metadata, ...indexRecords(records, keyOf) };
}

export function indexRecords<Item>(records: Item[], keyOf: (item: Item) => string) {
  return {
    list: records.map(keyOf),
    entities: Object.fromEntries(records.map((record) => [keyOf(record), record])),
  };
}

/** The first page starts the list anew. A later one goes behind it, without what is there already. */
export function joinPages<Item>(shown: RecordPage<Item>, next: RecordPage<Item>): RecordPage<Item> {
  const before = next.meta.page === 0 ? { list: [], entities: {} } : shown;
  return {
    meta: next.meta,
    list: [...new Set([...before.list, ...next.list])],
    entities: { ...before.entities, ...next.entities },
  };
}
