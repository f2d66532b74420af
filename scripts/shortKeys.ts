import { readOriginals } from './localeTables.ts';

/** Capitals alone don't tell two names apart, and a blank at the end has to be seen. */
const nameEnd = (key: string) => key.replace(/^.*[:.]/, '').replace(/ $/, '␣');
const simplify = (name: string) => name.trim().toLowerCase();

const keysByEnd = new Map<string, string[]>();
for (const key of readOriginals().keys()) {
  const end = simplify(nameEnd(key));
  keysByEnd.set(end, [...(keysByEnd.get(end) ?? []), key]);
}

/**
 * Keys are longer than their texts. "op:dist.add-new-district" is called by its last part, as long as no other key
 * ends like that. Should one come later, the short name means neither.
 */
export function shortenKey(key: string) {
  const isAlone = keysByEnd.get(simplify(nameEnd(key)))?.length === 1;
  return isAlone ? nameEnd(key) : key.replace(/ $/, '␣');
}

/** The key that a name means, whole or short. What names no key stays as it is. */
export function findKey(name: string) {
  const [key, ...others] = keysByEnd.get(simplify(name)) ?? [];
  return key && !others.length ? key : name.trim().replace('␣', ' ');
}
