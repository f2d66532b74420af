import { expect, test } from 'vitest';
import { readTips } from './readTips';

test.each([
  ['007.5', '.', { amount: 7.5, displayAmount: '07.5' }],
  // Some keyboards have no point. Without its comma, this would be 1250.
  ['12,50', ',', { amount: 12.5, displayAmount: '12,50' }],
  ['12,50', '.', { amount: 12.5, displayAmount: '12,50' }],
  ['12.', '.', { amount: 12, displayAmount: '12.' }],
  ['.5', '.', { amount: 0.5, displayAmount: '0.5' }],
  ['', '.', { displayAmount: '' }],
  ['1,234.56', '.', { amount: 1234.56, displayAmount: '1234.56' }],
  ['1.234,56', '.', { amount: 1234.56, displayAmount: '1234,56' }],
  ['1,234', '.', { amount: 1234, displayAmount: '1234' }],
  ['1.234', ',', { amount: 1234, displayAmount: '1234' }],
  // The third digit after the point is a slip.
  ['12.505', '.', undefined],
  ['12,505', ',', undefined],
  ['012.505', ',', undefined],
  ['1.2345', '.', undefined],
  ['-1', '.', undefined],
])('"%s" on a phone that writes 0%s5 is read as %o', (typed, decimalSign, tips) => {
  expect(readTips(typed, '', decimalSign)).toEqual(tips);
});

test.each([
  ['12.505', ',', '12.50'],
  ['12,505', ',', '12,50'],
  ['12.505', '.', '12.50'],
  // Where the point is the decimal sign, a comma only ever groups.
  ['1,234', '.', '1234'],
])('"%s" typed one by one on a phone that writes 0%s5 shows as "%s"', (typed, decimalSign, shown) => {
  const type = (text: string, key: string) => readTips(text + key, text, decimalSign)?.displayAmount ?? text;
  expect([...typed].reduce(type, '')).toBe(shown);
});
