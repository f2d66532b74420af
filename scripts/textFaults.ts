/** What a language's own readers would stumble over. `\b` knows Latin letters only, so words are set off by hand. */
const AVOIDED: Record<string, [pattern: RegExp, reason: string][]> = {
  he_IL: [[/[\u200e\u200f\u202a-\u202e\u2066-\u2069]/, 'has marks of direction: the page does that']],
  el_GR: [[/\?/, 'asks with "?" instead of ";"']],
  th_TH: [[/\?/, 'has a "?", which Thai does without']],
  de: [[/(?<!\p{L})(du|dich|dir|dein\p{L}*)(?!\p{L})/iu, 'says "du"']],
  fr: [[/(?<!\p{L})(tu|toi|tes)(?!\p{L})/iu, 'says "tu"']],
  nl: [[/(?<!\p{L})(je|jij|jou)(?!\p{L})/iu, 'says "je"']],
};
/** Languages whose writers put three dots where English has "…". */
const DOTS = ['es', 'nl', 'da', 'no', 'sv', 'it'];

/** What is wrong with the translation of an English text. */
export function findFaults(code: string, text: string, english: string) {
  const language = code.split('_', 1)[0] ?? '';
  const avoided = [...(AVOIDED[code] ?? []), ...(AVOIDED[language] ?? [])];
  return [
    !text.trim() && english.trim() ? 'is empty' : '',
    text.includes('\t') ? 'has a tab' : '',
    text !== text.normalize('NFC') ? 'has letters in two parts (not NFC)' : '',
    listSlots(text).join() === listSlots(english).join()
      ? ''
      : `has other placeholders or tags than English: ${listSlots(english).join(' ') || 'none there'}`,
    ...avoided.map(([pattern, reason]) => (pattern.test(text) ? reason : '')),
    DOTS.includes(language) && text.includes('…') ? 'has "…" instead of three dots' : '',
  ].filter(Boolean);
}

/** What is worth a second look, and may still be right. Only a phone is short of room. */
export function findDoubts(text: string, english: string, onPhone: boolean) {
  const words = english.replace(/\{\{.*?\}\}/g, '').match(/\p{L}+/gu) ?? [];
  const isTranslated = text !== english || words.length < 3;
  return [
    onPhone && text.length > mostCharacters(english)
      ? `has more than ${mostCharacters(english)} characters`
      : '',
    isTranslated ? '' : 'is English',
  ].filter(Boolean);
}

/** What still fits where the English text stands. A sentence may break into more lines. */
function mostCharacters(english: string) {
  return english.length > 40 ? Number.POSITIVE_INFINITY : Math.max(8, Math.ceil(english.length * 1.8));
}

/** The key that tells one from many: neither of the two texts may stand alone. */
export function nameTwin(key: string) {
  return key.endsWith('_plural') ? key.replace(/_plural$/, '') : `${key}_plural`;
}

/** The placeholders and tags of a text, in one order for all languages. */
export function listSlots(text: string) {
  return (text.match(/\{\{.*?\}\}|<[^>]+>/g) ?? []).sort();
}
