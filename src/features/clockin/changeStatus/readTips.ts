import { findDecimalSign } from '../../../i18n/numberFormats';
import { MONEY_INPUT_REGEX } from '../../../ui/text/amountInput';

export interface Tips {
  /** Absent while nothing is entered. */
  amount?: number;
  displayAmount: string;
}

/** "1,234" or "1.234.567", maybe with decimals after the other sign. */
const GROUPED_REGEX = /^[1-9]\d{0,2}([.,])\d{3}(\1\d{3})*((?!\1)[.,]\d{0,2})?$/;
const GROUP_SIGN_REGEX = /[.,](?=\d{3}(?!\d))/g;

/**
 * Reads what somebody has typed as their tips. Undefined when the field is to keep what it has `shown` before.
 *
 * A point or a comma before the last one or two digits is decimal, whichever the keyboard has. One before three digits
 * groups thousands, and goes, so that the field shows what will be sent. But where it is the phone's own decimal sign,
 * or a point that the field has shown as a decimal one, the third digit is a slip: 12.505 must not become 12505.
 */
export function readTips(typed: string, shown = '', decimalSign = findDecimalSign()): Tips | undefined {
  const [, sign, ...more] = GROUPED_REGEX.exec(typed) ?? [];
  const [units, cents] = shown.split('.');
  const isDecimal = sign === decimalSign || (cents !== undefined && typed.startsWith(`${units}.`));
  const isSlip = isDecimal && !more.some(Boolean);
  const ungrouped = sign && !isSlip ? typed.replace(GROUP_SIGN_REGEX, '') : typed;
  const displayAmount = ungrouped.replace(/^(?=[.,])/, '0').replace(/^0+/, '0');
  if (!displayAmount) return { displayAmount };
  const text = displayAmount.replace(',', '.');
  return MONEY_INPUT_REGEX.test(text) ? { amount: Number(text), displayAmount } : undefined;
}
