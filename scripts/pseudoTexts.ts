import type { NamespaceTable } from '../src/i18n/localeFiles.ts';

const LETTERS = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';
const LOOKALIKES = 'áƀçðéƒĝĥíĵķļṁñöþɋŕšţûṽŵẋýžÁƁÇÐÉƑĜĤÎĴĶĻṀÑÖÞǪŔŠŢÛṼŴẊÝŽ';

const FILLER = disguise('lorem ipsum dolor sit amet, consectetur adipiscing elit, '.repeat(10));

/**
 * English in disguise, a third longer and marked at both ends. On screen, plain English is then a text that comes
 * from no table, and a missing end shows a box that is too small.
 */
function writePseudoText(english: string) {
  const length = Math.max(2, Math.floor(english.length * 0.3));
  const [filler] = FILLER.match(new RegExp(`^.{${length - 1}}.*?\\p{L}`, 'u')) ?? [];
  const text = `${disguise(english)} ${filler}`;
  // Marks around "h" or "OK" would break any box. Some units also go into date patterns, where brackets mean more.
  return english.length < 6 ? text : `[!!! ${text} !!!]`;
}

export function writePseudoTable(english: NamespaceTable): NamespaceTable {
  const entries = Object.entries(english).map(([key, entry]) => {
    if (typeof entry === 'string') return [key, writePseudoText(entry)];
    return [key, Array.isArray(entry) ? entry.map(writePseudoText) : writePseudoTable(entry)];
  });
  return Object.fromEntries(entries);
}

/** Placeholders and tags stay as they are. */
function disguise(text: string) {
  return text.replace(/\{\{.*?\}\}|<[^>]+>|[a-z]/gi, (part) => LOOKALIKES[LETTERS.indexOf(part)] ?? part);
}
