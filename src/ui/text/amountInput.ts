/** What may stand in a money field while somebody types: "12", "12.", "12.34". */
export const MONEY_INPUT_REGEX = /^\d+(\.\d{0,2})?$/;
export const LEADING_ZEROS_REGEX = /^0+/;
export const TWO_DECIMALS_REGEX = /^-?\d+\.\d{2}$/;
/** Two decimals that are no multiple of 0.05. */
export const OFF_STEP_DECIMALS_REGEX = /^-?\d+\.\d[1-46-9]$/;

/** Rounds the last digit of an amount down to 0 or 5. */
export function snapLastDigitToFive(amount = ''): string {
  return amount.replace(/[1-46-9]$/, (digit) => (Number(digit) > 5 ? '5' : '0'));
}
