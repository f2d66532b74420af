/**
 * What is stored as a draft, with the fields that its form has got since. Undefined when it no longer fits: a list is
 * missing, or something else stands in its place. `empty` is what the form holds without a draft.
 */
export function fitDraft<Value>(stored: unknown, empty: Value): Value | undefined {
  if (stored === undefined) return undefined;
  const draft = isRecord(stored) && isRecord(empty) ? { ...empty, ...stored } : stored;
  return isLike(draft, empty) ? (draft as Value) : undefined;
}

/** Anything goes where the example has null. Only lists may not be missing. A text may stand for a number. */
function isLike(value: unknown, example: unknown): boolean {
  if (Array.isArray(example)) {
    const isItemLike = (item: unknown, index: number) =>
      item !== null && isLike(item, example[index] ?? example[0]);
    return Array.isArray(value) && value.every(isItemLike);
  }
  if (!isRecord(example)) return example === null || example === undefined || !(value instanceof Object);
  const record = value ?? {};
  return isRecord(record) && Object.entries(example).every(([key, part]) => isLike(record[key], part));
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  value instanceof Object && !Array.isArray(value);
