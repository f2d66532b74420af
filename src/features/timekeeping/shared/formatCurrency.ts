import { UNKNOWN } from '../../../i18n/numberFormats';

interface Currency {
  currencyCode?: string;
  /** With underscores: "en_US". */
  currencyLocale?: string;
}

/**
 * An amount in major units as the currency's own country writes it. With `decimals` the fraction is cut or filled to so
 * many digits; without, every currency has two. An amount that can't be read is "--".
 */
export function formatCurrency(amount: number, given?: Currency | null, decimals = 0) {
  if (Number.isNaN(amount)) return UNKNOWN;
  const { currencyCode, currencyLocale } = given ?? {};
  const rounded = Math.round(amount * 100) / 100;
  const locale = currencyLocale?.replaceAll('_', '-') || 'en-US';
  const currency = currencyCode || 'USD';
  if (locale === 'en-US' && currency === 'USD' && rounded >= 0) return formatDollars(rounded, decimals);
  const format = new Intl.NumberFormat(locale, { style: 'currency', currency, minimumFractionDigits: 2 });
  // Cuts the fraction before the parts are joined: a point may also part the thousands, and the sign may stand last.
  return format
    .formatToParts(rounded)
    .map(({ type, value }) => (type === 'fraction' ? cutFraction(value, decimals) : value))
    .join('');
}

/** Writes dollars, in which most employers pay, by itself: the browser's formats take a slow phone 80 ms at first. */
function formatDollars(amount: number, decimals: number) {
  const [whole = '', cents = ''] = amount.toFixed(2).split('.');
  return `$${whole.replace(/\B(?=(\d{3})+$)/g, ',')}.${cutFraction(cents, decimals)}`;
}

const cutFraction = (digits: string, decimals: number) =>
  decimals > 0 ? digits.slice(0, decimals).padEnd(decimals, '0') : digits;
