/*
 * Runs lines of answers through reading and taking against the tables of en_GB, so the expected
 * values hold only while those tables keep these texts and gaps.
 */
import { expect, test } from 'vitest';
import { readTexts } from './localeTables';
import { readAnswers, takeAnswers } from './textAnswers';

/** British English serves as a language that lacks most texts and always will. */
const take = (...lines: string[]) => takeAnswers('en_GB', readAnswers(lines.join('\n')));

test('an answer fills every key of its English text, but for those that have their own, in any order of lines', () => {
  const { texts, remarks } = take('ta:amount\tSum', '# ta', 'om:adjustmentTypes.absolute\tFixed sum');
  expect(remarks).toEqual([]);
  // This key has no line of its own: the first answered key in table order fills it, so "Fixed
  // sum" wins though "Sum" is read first.
  expect(texts.get('component:tvTaskTeam.demandDriverType.Amount')).toBe('Fixed sum');
  expect(texts.get('om:adjustmentTypes.absolute')).toBe('Fixed sum');
  expect(texts.get('ta:amount')).toBe('Sum');
});

test('blanks at the ends come from the English text, and "=" from what the language says elsewhere', () => {
  const { texts } = take('todoGenerator:open-shift\tFree shift', 'translation:ok\t=');
  expect(texts.get('todoGenerator:open-shift')).toBe('Free shift ');
  expect(texts.get('translation:ok')).toBe('Ok');
});

// A "=" without any proposal turns into an empty text, and a line without a tab is taken whole as
// a key.
test.each([
  { line: 'ta:no-such-key\tText', reason: 'names no text' },
  { line: 'ta:amount Text', reason: 'names no text' },
  { line: 'ta:amount\t=', reason: 'is empty' },
  { line: 'ta:amount\tAmount\tSum', reason: 'has a tab' },
  { line: 'ta:day\t{{count, limitPrecision}} day', reason: 'comes without ta:day_plural' },
])('"$line" is refused: it $reason', ({ line, reason }) => {
  const { texts, remarks } = take(line);
  expect(remarks[0]).toContain(reason);
  // The singular of ta:day is set at first, then taken out again for want of its plural.
  expect(texts).toEqual(readTexts('en_GB'));
});

test('a text that changes names the keys that keep its old words', () => {
  const { remarks } = take('kiosk:ok\tAll right');
  expect(remarks).toEqual(['still "Ok": capture-email-button-label-ok']);
});
