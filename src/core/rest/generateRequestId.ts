/** A random id. `crypto.randomUUID` exists on secure pages only, and some hosts open ours over http. */
export function generateRequestId() {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
}
