import { listLookupOrder } from '../src/i18n/languages.ts';
import { readOriginals, readTexts } from './localeTables.ts';
import { shortenKey } from './shortKeys.ts';
import { nameTwin } from './textFaults.ts';

/** What a writer can answer in one go, and a terminal shows whole. */
const MOST_TEXTS = 300;
const MOST_CHARACTERS = 27_000;

/** An English text that a locale lacks, once for all its keys. */
interface MissingText {
  keys: string[];
  english: string;
  /** What the language says already for the same English. */
  proposals: string[];
}

/** A text that "fr_FR" has is there for "fr_CA" too, but reads foreign: every locale writes its own. */
export function listMissing(locale: string) {
  const own = readTexts(locale);
  return [...readOriginals()].flatMap(([key, text]) => (text.trim() && !own.has(key) ? [key] : []));
}

/** What a locale lacks, in the order of the tables. Singular and plural are in one group: neither stands alone. */
export function groupMissing(locale: string): MissingText[][] {
  const originals = readOriginals();
  const missing = groupByEnglish(listMissing(locale), originals);
  const propose = findProposals(locale, originals);
  const take = (english = ''): MissingText[] => {
    const keys = missing.get(english);
    if (!keys) return [];
    missing.delete(english);
    const twins = keys.flatMap((key) => take(originals.get(nameTwin(key))));
    return [{ keys, english, proposals: propose(english, keys) }, ...twins];
  };
  return [...missing.keys()].map(take).filter((group) => group.length > 0);
}

function groupByEnglish(keys: Iterable<string>, originals: Map<string, string>) {
  const groups = new Map<string, string[]>();
  for (const key of keys) {
    const english = originals.get(key) ?? '';
    groups.set(english, [...(groups.get(english) ?? []), key]);
  }
  return groups;
}

function findProposals(locale: string, originals: Map<string, string>) {
  const own = readTexts(locale);
  const known = groupByEnglish(own.keys(), originals);
  // Spanish of Spain helps to write that of America. The two Chinese scripts don't help each other.
  const [neighbour] = listLookupOrder(locale).filter((code) => !/^(en|zh)/.test(code) && code !== locale);
  const near = neighbour ? readTexts(neighbour) : new Map<string, string>();
  return (english: string, keys: string[]) => {
    const said = (known.get(english) ?? []).map((key) => own.get(key) ?? '');
    return [...new Set(said.length ? said : keys.flatMap((key) => near.get(key) ?? []))];
  };
}

/** The next texts to write, a line each: keys, English, proposals. */
export function writeSheet(locale: string) {
  const lines: string[] = [];
  let namespace = '';
  for (const group of groupMissing(locale)) {
    const [current = ''] = group[0]?.keys[0]?.split(':') ?? [];
    if (current !== namespace) lines.push(`# ${current}`);
    namespace = current;
    lines.push(...group.map(writeLine));
    if (lines.length >= MOST_TEXTS || lines.join('\n').length > MOST_CHARACTERS) break;
  }
  return lines;
}

function writeLine({ keys, english, proposals }: MissingText) {
  const proposal = proposals.length ? [`= ${proposals.join(' | ')}`] : [];
  return [keys.map(shortenKey).join(', '), english, ...proposal].join('\t').replaceAll('\n', '\\n');
}
