import {
  MONEY_INPUT_REGEX,
  OFF_STEP_DECIMALS_REGEX,
  snapLastDigitToFive,
} from '../../../ui/text/amountInput';

/**
 * The text that a field for hours shows after somebody has typed `typed`: in steps of 0.05, and with a point where the
 * keyboard has a comma. Nothing when it can't become an amount.
 */
export function readTypedHours(typed: string) {
  const text = typed.replace(',', '.').replace(/^\./, '0.');
  if (text && !MONEY_INPUT_REGEX.test(text)) return undefined;
  return OFF_STEP_DECIMALS_REGEX.test(text) ? snapLastDigitToFive(text) : text;
}
