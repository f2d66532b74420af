/** A copy of the record with its texts trimmed: all of them, or those under the given keys. */
export function trimStringFields<Fields extends object>(
  record: Fields,
  keys = Object.keys(record) as (keyof Fields)[],
): Fields {
  const texts = keys.filter((key) => typeof record[key] === 'string');
  return { ...record, ...Object.fromEntries(texts.map((key) => [key, String(record[key]).trim()])) };
}
