/*
 * Checks how fields of an answer are filled in and turned into numbers, and when a number stays
 * unknown or becomes `NaN`.
 */
import { expect, test } from 'vitest';
import { readAmounts, readNumber, readRecords } from './readRecords';

test('records get what they lack, numbers that came as text, and lists without gaps', () => {
  const records = [{ likes: '2', tags: [null, 'new'] }, null, { likes: null }, { likes: 'many', tags: null }];
  expect(readRecords<object>(records, { likes: 0, tags: [] })).toEqual([
    { likes: 2, tags: ['new'] },
    { likes: 0, tags: [] },
    { likes: 0, tags: [] },
  ]);
});

// `Number` alone would make 0 of '', ' ', null and [], and 1 of true.
test.each(['', ' ', null, undefined, 'NaN', Number.NaN, 'Infinity', [], {}, true])(
  'the number that %j stands for is unknown',
  (value) => expect(readNumber(value)).toBeUndefined(),
);

test.each([
  { sent: '7.5', amount: 7.5 },
  { sent: null, amount: 0 },
  { sent: '', amount: 0 },
  { sent: 'a few', amount: Number.NaN },
])('of "$sent" hours, $amount are counted', ({ sent, amount }) => {
  // `toBe` compares as `Object.is` does, so `NaN` matches `NaN`.
  expect(readAmounts({ hours: sent }, 'hours').hours).toBe(amount);
});

test('what a server adds up keeps no trace of its sum', () => {
  // Rounding to 15 digits turns 3.3000000000000003 into 3.3.
  expect([1.1 + 2.2, '0.30000000000000004', 1_234_567.55].map(readNumber)).toEqual([3.3, 0.3, 1_234_567.55]);
});
