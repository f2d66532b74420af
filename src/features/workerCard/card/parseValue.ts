/** What a field holds as JSON. A text that is none gives nothing. */
export function parseValue<Value>(text?: string): Value | undefined {
  try {
    return JSON.parse(text ?? '') ?? undefined;
  } catch {
    return undefined;
  }
}
