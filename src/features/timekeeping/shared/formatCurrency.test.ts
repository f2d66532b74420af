/*
 * Checks amounts in dollars, which are written by hand from zero up, and those that go through
 * `Intl`: negative ones and other currencies.
 */
import { expect, test } from 'vitest';
import { formatCurrency } from './formatCurrency';

const euros = { currencyCode: 'EUR', currencyLocale: 'de_DE' };

test.each([
  { amount: 0, shown: '$0.00' },
  { amount: 1234.565, currency: null, shown: '$1,234.57' },
  { amount: 1234567.1, shown: '$1,234,567.10' },
  { amount: -0.125, shown: '-$0.12' },
  { amount: 1234.56, decimals: 1, shown: '$1,234.5' },
  { amount: 12.5, decimals: 3, shown: '$12.500' },
  { amount: 1234.56, currency: euros, decimals: 1, shown: '1.234,5 €' },
  { amount: 1200, currency: { currencyCode: 'JPY', currencyLocale: 'zh_Hant_TW' }, shown: '¥1,200.00' },
])('$amount shows as $shown', ({ amount, currency, decimals, shown }) => {
  // `Intl` parts the number from the euro sign with a no-break space, which would not equal the
  // table's plain one.
  expect(formatCurrency(amount, currency, decimals).replaceAll(/\s/g, ' ')).toBe(shown);
});
