/** Base64 of the UTF-8 bytes: `btoa` alone knows Latin letters only. */
export function encodeBase64(text: string) {
  const bytes = new TextEncoder().encode(text);
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}
