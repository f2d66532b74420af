import {
  MONEY_INPUT_REGEX,
  OFF_STEP_DECIMALS_REGEX,
  snapLastDigitToFive,
} from '../../../ui/text/amountInput';

/**
 * What stands in a field for hours once somebody has typed this: steps of 0.05, with a point, whichever of the two
 * marks the keyboard has. Nothing when it can't become an amount.
 */
export function readTypedHours(typed: string) {
  const text = typed.replace(',', '.').replace(/^\./, '0.');
  if (text && !MONEY_INPUT_REGEX.test(text)) return undefined;
  return OFF_STEP_DECIMALS_REGEX.test(text) ? snapLastDigitToFive(text) : text;
}
