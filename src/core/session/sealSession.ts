const IV_BYTES = 12;

/** Encrypts a text for `open` with the same secret. Fails on a page that isn't secure, which has no `crypto.subtle`. */
export async function seal(text: string, secret: string) {
  const iv = crypto.getRandomValues(new Uint8Array(IV_BYTES));
  const key = await deriveKey(secret);
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text));
  return [...iv, ...new Uint8Array(data)];
}

export async function open(sealed: number[], secret: string) {
  const bytes = new Uint8Array(sealed);
  const algorithm = { name: 'AES-GCM', iv: bytes.subarray(0, IV_BYTES) };
  const text = await crypto.subtle.decrypt(algorithm, await deriveKey(secret), bytes.subarray(IV_BYTES));
  return new TextDecoder().decode(text);
}

/** The secret is a session, long and random: it needs no slow derivation, as a password would. */
async function deriveKey(secret: string) {
  const hash = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(secret));
  return crypto.subtle.importKey('raw', hash, 'AES-GCM', false, ['encrypt', 'decrypt']);
}
