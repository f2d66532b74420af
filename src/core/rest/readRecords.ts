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

/**
 * As `readRecords`, for one record. An empty value also says what the field is: where it is a number, one that was sent
 * as text becomes a number, and where it is a list, whatever is null in it is left out.
 */
export function readRecord<Item extends object>(record: Item, emptyFields: Partial<Item>): Item {
  const fields = Object.entries(emptyFields).map(([name, empty]) => [
    name,
    readField(record[name as keyof Item], empty),
  ]);
  return { ...record, ...Object.fromEntries(fields) };
}

function readField(value: unknown, empty: unknown) {
  if (typeof empty === 'number') return readNumber(value) ?? empty;
  if (Array.isArray(empty) && Array.isArray(value)) return value.filter((item) => (item ?? null) !== null);
  return value ?? empty;
}

/** As `readRecord`, for numbers that are unknown when they are missing: these fields are numbers, or absent. */
export function readNumbers<Item extends object, Name extends keyof Item>(record: Item, ...names: Name[]) {
  const numbers = names.map((name) => [name, readNumber(record[name])]);
  return { ...record, ...Object.fromEntries(numbers) } as Item & { [name in Name]?: number };
}

/**
 * As `readRecord`, for amounts of which a missing one is none, such as hours and pay. Where something was sent that is
 * no number, the amount is `NaN`: it spoils every sum that it belongs to, and `i18n/numberFormats` writes it as "--".
 */
export function readAmounts<Item extends object, Name extends keyof Item>(record: Item, ...names: Name[]) {
  const amounts = names.map((name) => [name, readAmount(record[name])]);
  return { ...record, ...Object.fromEntries(amounts) } as Item & { [name in Name]: number };
}

const readAmount = (value: unknown) => readNumber(value) ?? ((value ?? '') === '' ? 0 : Number.NaN);

/** A number, also when it was sent as text: "2" and one more would be "21". Anything else is unknown, and never 0. */
export function readNumber(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  // A server that adds 1.1 and 2.2 sends 3.3000000000000003.
  return typeof number === 'number' && Number.isFinite(number) ? Number(number.toPrecision(15)) : undefined;
}
