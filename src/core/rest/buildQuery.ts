import type { QueryRecord } from './ApiClient';

/** The text of a query: a list gives one pair per element, and an absent value none. */
export function buildQuery(query: QueryRecord) {
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    [value]
      .flat()
      .filter((item) => item !== undefined && item !== null)
      .map((item) => [name, String(item)]),
  );
  return new URLSearchParams(pairs).toString();
}
