import { listShownKeys } from './listShownKeys.ts';
import { readOriginals, readTexts } from './localeTables.ts';
import { findKey, shortenKey } from './shortKeys.ts';
import { findDoubts, findFaults, nameTwin } from './textFaults.ts';
import { groupMissing } from './textSheet.ts';

/** Texts by their keys. */
type Answers = Map<string, string>;

/** A name that a list from elsewhere has only in English: "Oslo" may be Oslo everywhere, "Norfolk Island" isn't. */
const ENGLISH_NAME = /\b(Islands?|Isle|Atoll|North|South)\b/;

/** Reads lines of "key, key ⇥ text". A line without a text gets refused by what stands in its place. */
export function readAnswers(content: string): Answers {
  const lines = content.split(/\r?\n/).filter((line) => /^(?!# )./.test(line));
  const answers = lines.flatMap((line) => {
    const [keys = '', ...text] = line.split('\t');
    return keys.split(',').map((name) => [findKey(name), text.join('\t').replaceAll('\\n', '\n')] as const);
  });
  return new Map(answers);
}

export function readNames(content: string): Answers {
  const originals = readOriginals();
  const names = Object.entries<string>(JSON.parse(content));
  return new Map(names.filter(([key, name]) => name !== originals.get(key) || !ENGLISH_NAME.test(name)));
}

/** A locale's texts with the answers among them, and remarks: what is refused, and what deserves a second look. */
export function takeAnswers(locale: string, given: Answers) {
  const originals = readOriginals();
  const shown = listShownKeys();
  const before = readTexts(locale);
  const texts = new Map(before);
  const remarks: string[] = [];
  const refuse = (key: string, reason: string) =>
    remarks.push(`refused: ${key} "${answers.get(key)}" ${reason}`);

  const answers = answerTwins(locale, given);
  for (const [key, answer] of answers) {
    if (answer.trim() === '=') {
      refuse(key, 'has no proposal to confirm');
      continue;
    }
    const english = originals.get(key);
    const text = takeEnds(answer, before.get(key) ?? english ?? '').normalize('NFC');
    const faults = english === undefined ? ['names no text'] : findFaults(locale, text, english);
    if (english !== undefined && !faults.length) texts.set(key, text);
    // The other keys that an answer fills have the same English: their faults would only repeat these.
    if (!given.has(key)) continue;
    for (const fault of faults) refuse(key, fault);
    for (const doubt of faults.length ? [] : findDoubts(text, english ?? '', shown.has(key)))
      remarks.push(`look again: ${key} "${text}" ${doubt}`);
  }
  for (const key of answers.keys()) {
    const twin = nameTwin(key);
    if (!texts.has(key) || texts.has(twin) || !originals.has(twin)) continue;
    texts.delete(key);
    refuse(key, `comes without ${twin}`);
  }
  return { texts, remarks: [...remarks, ...findOldWords(before, texts, originals)] };
}

/** An answer also fills the missing keys of the same English text that have none of their own. */
function answerTwins(locale: string, given: Answers): Answers {
  const answers = new Map(given);
  for (const { keys, proposals } of groupMissing(locale).flat()) {
    const first = keys.find((key) => given.has(key));
    for (const key of first ? keys : []) {
      const answer = given.get(key) ?? given.get(first ?? '') ?? '';
      answers.set(key, answer.trim() === '=' ? (proposals[0] ?? '') : answer);
    }
  }
  return answers;
}

/** Blanks at the ends join a text to its neighbours, and are lost too easily to be written by hand. */
function takeEnds(text: string, model: string) {
  const [start = ''] = /^\s*/.exec(model) ?? [];
  const [end = ''] = /\s*$/.exec(model) ?? [];
  return start + text.trim() + end;
}

/** Where a text has changed, and another key with the same English still says what it said. */
function findOldWords(before: Answers, after: Answers, originals: Answers) {
  const left = new Map<string, string[]>();
  for (const [key, old] of before) {
    if (after.get(key) === old) continue;
    const twins = [...before].filter(
      ([twin, text]) => text === old && after.get(twin) === old && originals.get(twin) === originals.get(key),
    );
    if (twins.length)
      left.set(
        old,
        twins.map(([twin]) => shortenKey(twin)),
      );
  }
  return [...left].map(([old, keys]) => `still "${old}": ${keys.join(', ')}`);
}
