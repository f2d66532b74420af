const MASK = '***';
const SESSION_NAME = /^sessionid$/i;
const SECRET_NAME =
  /password|secret|otp$|captcha|token$|(verification|private)Key$|^(auth|reset|verification)?code$|^(timeClock)?pin$|^sessionid$/i;
/** A signed token lets in whoever has it, whatever its field is called. */
const SIGNED_TOKEN = /^eyJ[\w-]+\.[\w-]+\.[\w-]*$/;
/** So much of a long session stays readable, so that the logs of its calls can be matched. */
const READABLE_END = 4;
const LONG = 16;

/**
 * The same value with its passwords, codes, keys, PINs, sessions and captcha tokens made unreadable, for what is told
 * to the host: hosts write it into logs. Whatever holds no secret is returned as it is, not copied.
 */
export function maskSecrets<Value>(value: Value): Value {
  return maskEntry('', value) as Value;
}

/** As `maskSecrets`, for a JSON text. */
export function maskSecretsInJson(text: string) {
  return JSON.stringify(maskSecrets(JSON.parse(text)));
}

/** As `maskSecrets`, for the query of an address. */
export function maskSecretsInUrl(url: string) {
  return url.replace(/([?&])([^=&#]+)=([^&#]*)/g, (pair, start, name) =>
    SECRET_NAME.test(name) ? `${start}${name}=${MASK}` : pair,
  );
}

function maskEntry(name: string, value: unknown): unknown {
  if ((typeof value === 'string' || typeof value === 'number') && SECRET_NAME.test(name)) {
    return value === '' ? value : MASK + (SESSION_NAME.test(name) ? getReadableEnd(String(value)) : '');
  }
  if (typeof value === 'string') return SIGNED_TOKEN.test(value) ? MASK : value;
  if (Array.isArray(value)) {
    const masked = value.map((item) => maskEntry(name, item));
    return masked.some((item, index) => item !== value[index]) ? masked : value;
  }
  if (!isRecord(value)) return value;
  // Every answer passes here before its screen draws: only those that hold a secret are copied.
  let masked = value;
  for (const key of Object.keys(value)) {
    const item = maskEntry(key, value[key]);
    if (item === value[key]) continue;
    if (masked === value) masked = { ...value };
    masked[key] = item;
  }
  return masked;
}

const getReadableEnd = (session: string) => (session.length < LONG ? '' : session.slice(-READABLE_END));

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
}
