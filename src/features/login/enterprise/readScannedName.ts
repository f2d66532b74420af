/**
 * The name of the enterprise that a scanned code describes. Anybody can print a code: whatever else it says counts for
 * nothing, since passwords travel to an enterprise's addresses. Those come from the API.
 */
export function readScannedName(text: unknown) {
  const { enterpriseName } = parseRecord(text);
  return typeof enterpriseName === 'string' ? enterpriseName : undefined;
}

function parseRecord(text: unknown): { enterpriseName?: unknown } {
  try {
    return (typeof text === 'string' ? JSON.parse(text) : text) ?? {};
  } catch {
    return {};
  }
}
