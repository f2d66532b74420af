type MergeableFields = Record<string, unknown>;

/** A new state with the changes in it. Where both hold a plain record, the two are merged; lists are replaced. */
export function mergeState<State extends object>(state: State, changes: object): State {
  const merged = { ...state } as MergeableFields;
  for (const [name, value] of Object.entries(changes)) {
    const previous = merged[name];
    merged[name] = isPlainRecord(previous) && isPlainRecord(value) ? mergeState(previous, value) : value;
  }
  return merged as State;
}

function isPlainRecord(value: unknown): value is MergeableFields {
  return typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
}
