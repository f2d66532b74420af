/*
 * Checks how typed or pasted text becomes a number with its country, and when a text holds more
 * than a code.
 */
import { expect, test } from 'vitest';
import { drawFlag, isPhoneEntered, readPhoneNumber } from './phoneNumbers';

test.each([
  { text: '(212) 555-0100', country: 'US', read: { number: '+12125550100', country: 'US' } },
  { text: '0151 23456789', country: 'DE', read: { number: '+4915123456789', country: 'DE' } },
  { text: '+972 50-123-4567', country: 'US', read: { number: '+972501234567', country: 'IL' } },
  {
    text: '\u00a0\u202a+1 212 555 0199\u202c',
    country: 'DE',
    read: { number: '+12125550199', country: 'US' },
  },
  { text: '', country: 'FR', read: { number: '', country: 'FR' } },
] as const)('"$text" typed in $country is $read.number', ({ text, country, read }) => {
  expect(readPhoneNumber(text, country)).toEqual(read);
});

test('a prefix alone is no number', () => {
  // "+1246" has five characters and no blank, so it still counts as a code; "+1 2" has a digit
  // behind its blank.
  expect(['+1', '+1 ', '+1246', '+1 2', '+12125550100'].map(isPhoneEntered)).toEqual([
    false,
    false,
    false,
    true,
    true,
  ]);
  // D is 0x44, and adding 0x1f1a5 gives 0x1f1e9, the regional indicator D.
  expect(drawFlag('DE')).toBe('🇩🇪');
});
