/*
 * Checks single translations against a given English text, without any locale's tables: faults
 * refuse a text, doubts only point at it.
 */
import { expect, test } from 'vitest';
import { findDoubts, findFaults } from './textFaults';

// "Duisburger" passes because "du" counts only with no letter on either side. Polish may keep its
// "…", so that row fails for its split letters alone.
test.each([
  { code: 'de', text: 'Hallo <b>{{name}}</b>', refused: false },
  { code: 'de', text: 'Hallo {{name}}', refused: true },
  { code: 'de', text: 'Hast du Zeit, <b>{{name}}</b>', refused: true },
  { code: 'de', text: '<b>{{name}}</b> ist Duisburger', refused: false },
  { code: 'nl', text: 'Hallo <b>{{name}}</b>…', refused: true },
  { code: 'pl', text: 'Cześć <b>{{name}}</b>…'.normalize('NFD'), refused: true },
  { code: 'he_IL', text: '\u200f<b>{{name}}</b> שלום', refused: true },
  { code: 'cs', text: ' ', refused: true },
])('$code "$text" is refused: $refused', ({ code, text, refused }) => {
  expect(findFaults(code, text, 'Hi <b>{{name}}</b>').length > 0).toBe(refused);
});

test('a label that is too long, or still English, is worth a second look', () => {
  // Eight English characters leave room for 15 (8 × 1.8, rounded up), and this word has 21.
  expect(findDoubts('Einstempelungsvorgang', 'Clock in', true)).toHaveLength(1);
  expect(findDoubts('Your next shift', 'Your next shift', true)).toEqual(['is English']);
  expect(findDoubts('OK', 'OK', true)).toEqual([]);
});
