import { MONEY_INPUT_REGEX } from '../../../ui/text/amountInput';

export interface Tips {
  /** Absent while nothing is entered. */
  amount?: number;
  displayAmount: string;
}

/**
 * What somebody has typed as their tips, with a point or a comma, whichever the keyboard has. Undefined: the field keeps
 * what it had.
 */
export function readTips(typed: string): Tips | undefined {
  const text = typed.replace(',', '.').replace(/^\./, '0.');
  if (!text) return { displayAmount: '' };
  if (!MONEY_INPUT_REGEX.test(text)) return undefined;
  return { amount: Number(text), displayAmount: text.replace(/^0+/, '0') };
}
