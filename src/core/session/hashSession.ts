/**
 * A name for a session that may be stored. It tells sessions apart, but is too short to get one back from. Computed by
 * hand, because `crypto.subtle` exists on secure pages only.
 */
export function hashSession(sessionId: string) {
  let [left, right] = [1, 2];
  for (let index = 0; index < sessionId.length; index++) {
    const letter = sessionId.charCodeAt(index);
    left = Math.imul(left ^ letter, 0x9e3779b1);
    left ^= left >>> 15;
    right = Math.imul(right ^ letter, 0x5f356495);
    right ^= right >>> 13;
  }
  return [left, right].map((part) => (part >>> 0).toString(36)).join('-');
}
