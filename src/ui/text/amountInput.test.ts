/*
 * Checks the patterns for amounts being typed and the step of five hundredths.
 */
import { expect, test } from 'vitest';
import { MONEY_INPUT_REGEX, OFF_STEP_DECIMALS_REGEX, snapLastDigitToFive } from './amountInput';

test('a money field takes an amount that is still being typed', () => {
  const isAccepted = (text: string) => MONEY_INPUT_REGEX.test(text);
  expect(['0', '12.', '12.34'].every(isAccepted)).toBe(true);
  expect(['', '.5', '-1', '1.234'].some(isAccepted)).toBe(false);
});

test('hundredths go down to the next 0 or 5', () => {
  // Just the last character is replaced, so "-1.23" moves towards zero, to "-1.20".
  expect(['', '12.37', '12.32', '-1.23', '12.35'].map(snapLastDigitToFive)).toEqual([
    '',
    '12.35',
    '12.30',
    '-1.20',
    '12.35',
  ]);
  // "1.2" isn't off step because the pattern needs two decimals.
  expect(['1.23', '1.25', '1.20', '1.2'].map((text) => OFF_STEP_DECIMALS_REGEX.test(text))).toEqual([
    true,
    false,
    false,
    false,
  ]);
});
