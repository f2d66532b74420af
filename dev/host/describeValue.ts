/** A value of the page in the frame as indented JSON. That page has classes of its own, which `instanceof` misses. */
export function describeValue(value: unknown) {
  return JSON.stringify(value, makeReadable, 2) ?? '';
}

function makeReadable(_: string, value: unknown) {
  const kind = Object.prototype.toString.call(value);
  if (kind === '[object Error]') return String(value);
  if (kind === '[object Response]') return `${(value as Response).status}`;
  return value;
}
