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
 * What somebody has typed as their tips. A point or a comma before the last one or two digits is decimal, whichever the
 * keyboard has, and one before three digits groups thousands: it goes, so that the field shows what will be sent. Undefined:
 * the field keeps what it had.
 */
export function readTips(typed: string): Tips | undefined {
  const ungrouped = GROUPED_REGEX.test(typed) ? typed.replace(GROUP_SIGN_REGEX, '') : typed;
  const text = ungrouped.replace(',', '.').replace(/^\./, '0.');
  if (!text) return { displayAmount: '' };
  if (!MONEY_INPUT_REGEX.test(text)) return undefined;
  return { amount: Number(text), displayAmount: text.replace(/^0+/, '0') };
}
