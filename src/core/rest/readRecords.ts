/**
 * The records of an answer. A field that is missing or null gets the empty value given for it, so that screens need not
 * ask; what is no record is left out. Fails on what is no list: it would look like an empty one.
 */
export function readRecords<Item extends object>(
  records: readonly (Item | null)[] | null | undefined,
  emptyFields: Partial<Item> = {},
): Item[] {
  return (records ?? [])
    .filter((record) => record !== null && typeof record === 'object')
    .map((record) => readRecord(record, emptyFields));
}

/** As `readRecords`, for one record. */
export function readRecord<Item extends object>(record: Item, emptyFields: Partial<Item>): Item {
  const missing = Object.entries(emptyFields).filter(
    ([name]) => (record[name as keyof Item] ?? null) === null,
  );
  return { ...record, ...Object.fromEntries(missing) };
}
