/** Shows where a figure is unknown: people would take a zero for the true one. */
export const UNKNOWN = '--';

/** Devices in these languages write a number as code does, with a comma after the thousands. */
const PLAIN_LANGUAGE = /^en(-(AU|CA|GB|IE|NZ|US))?$/;
const NOTHING_TO_ROUND = /^-?\d+(\.\d\d?)?$/;

/**
 * A figure for people to read, with up to two decimals as the device writes it, whatever the language of the texts:
 * "1,234.57". One that nobody knows, or that can't be read, is "--".
 */
export const formatLimitPrecision = (value?: number | null) => writeAsDevice(String(value));

/**
 * As `formatLimitPrecision`, with exactly that many decimals, cut and never rounded: "1,234.50". With none, up to two.
 */
export const formatExactDecimals = (value: number, decimals = 0) =>
  writeAsDevice(formatFixedDecimals(value, decimals), decimals);

function writeAsDevice(text: string, decimals = 0) {
  // The first use of `Intl` takes a phone as long as drawing a chart: the home screen does without where it can.
  if (NOTHING_TO_ROUND.test(text) && PLAIN_LANGUAGE.test(globalThis.navigator?.language)) {
    return text.replace(/\B(?=(\d{3})+(\.|$))/g, ',');
  }
  const value = Number(text);
  if (!Number.isFinite(value)) return UNKNOWN;
  return value.toLocaleString(undefined, {
    minimumFractionDigits: decimals,
    maximumFractionDigits: decimals || 2,
  });
}

/** The point or comma that the device, and its keyboard, puts before decimals. */
export const findDecimalSign = () => formatLimitPrecision(0.5).charAt(1);

/**
 * Exactly that many decimals, cut and never rounded: 2.567 with 2 is "2.56". With none, the value as it is. It writes
 * as code does; for people there is `formatExactDecimals`.
 */
export function formatFixedDecimals(value: number | string | undefined, decimals = 0) {
  const text = String(value ?? '');
  if (decimals === 0 || text === '') return text;
  const [whole, fraction = ''] = text.split('.');
  return `${whole}.${fraction.slice(0, decimals).padEnd(decimals, '0')}`;
}

/** Half a hundredth goes up, also where the computer holds a little less than that: 1.005 is 1.01. */
export const roundToTwoDecimals = (value: number) => Math.round(Number((value * 100).toPrecision(15))) / 100;
