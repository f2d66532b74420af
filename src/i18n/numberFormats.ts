/** Stands in the place of a figure that nobody knows: a zero would be taken for one. */
export const UNKNOWN = '--';

/** Devices in these languages write a number as code does, with a comma after the thousands. */
const PLAIN_LANGUAGE = /^en(-(AU|CA|GB|IE|NZ|US))?$/;
const NOTHING_TO_ROUND = /^-?\d+(\.\d\d?)?$/;

/** A number with up to two decimals as the device writes it, whatever the language of the texts: "1,234.57". */
export function formatLimitPrecision(value: number) {
  const text = String(value);
  // Its first use of `Intl` takes a phone as long as drawing a chart: the home screen does without where it can.
  if (NOTHING_TO_ROUND.test(text) && PLAIN_LANGUAGE.test(globalThis.navigator?.language)) {
    return text.replace(/\B(?=(\d{3})+(\.|$))/g, ',');
  }
  return Number(value).toLocaleString(undefined, { maximumFractionDigits: 2 });
}

/** The point or comma that the device, and its keyboard, puts before decimals. */
export const findDecimalSign = () => formatLimitPrecision(0.5).charAt(1);

/** Exactly that many decimals, cut and never rounded: 2.567 with 2 is "2.56". With none, the value as it is. */
export function formatFixedDecimals(value: number | string | undefined, decimals = 0) {
  const text = String(value ?? '');
  if (decimals === 0 || text === '') return text;
  const [whole, fraction = ''] = text.split('.');
  return `${whole}.${fraction.slice(0, decimals).padEnd(decimals, '0')}`;
}

/** Half a hundredth goes up, also where the computer holds a little less than that: 1.005 is 1.01. */
export const roundToTwoDecimals = (value: number) => Math.round(Number((value * 100).toPrecision(15))) / 100;
