interface Currency {
  currencyCode?: string;
  /** With underscores: "en_US". */
  currencyLocale?: string;
}

/**
 * An amount in major units as the currency's own country writes it. With `decimals` the fraction is cut or filled to so
 * many digits; without, every currency has two.
 */
export function formatCurrency(
  amount: number,
  { currencyCode, currencyLocale }: Currency = {},
  decimals = 0,
) {
  const format = new Intl.NumberFormat(currencyLocale?.replaceAll('_', '-') || 'en-US', {
    style: 'currency',
    currency: currencyCode || 'USD',
    minimumFractionDigits: 2,
  });
  const parts = format.formatToParts(Math.round(amount * 100) / 100);
  // Not in the finished text: a point may also part the thousands, and the sign may stand last.
  return parts
    .map(({ type, value }) => (type === 'fraction' ? cutFraction(value, decimals) : value))
    .join('');
}

const cutFraction = (digits: string, decimals: number) =>
  decimals > 0 ? digits.slice(0, decimals).padEnd(decimals, '0') : digits;
