/** Reads the JSON that a field holds. Gives undefined for any other text. */
export function parseValue<Value>(text?: string): Value | undefined {
  try {
    return JSON.parse(text ?? '') ?? undefined;
  } catch {
    return undefined;
  }
}
