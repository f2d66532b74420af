import { MONEY_INPUT_REGEX } from '../../../ui/text/amountInput';

export interface Tips {
  /** Absent while nothing is entered. */
  amount?: number;
  displayAmount: string;
}

/** What somebody has typed as their tips. Undefined: the field keeps what it had. */
export function readTips(text: string): Tips | undefined {
  if (!text) return { displayAmount: '' };
  if (!MONEY_INPUT_REGEX.test(text)) return undefined;
  return { amount: Number(text), displayAmount: text.replace(/^0+/, '0') };
}
