/** A number as the device writes it, whatever the language of the texts: "1,234.57". */
export const formatLimitPrecision = (value: number, maximumFractionDigits = 2) =>
  Number(value).toLocaleString(undefined, { maximumFractionDigits });

/** Exactly that many decimals, cut and never rounded: 2.567 with 2 is "2.56". With none, the value as it is. */
export function formatFixedDecimals(value: number | string | undefined, decimals = 0) {
  const text = String(value ?? '');
  if (decimals === 0 || text === '') return text;
  const [whole, fraction = ''] = text.split('.');
  return `${whole}.${fraction.slice(0, decimals).padEnd(decimals, '0')}`;
}

/** Half a hundredth goes up, also where the computer holds a little less than that: 1.005 is 1.01. */
export const roundToTwoDecimals = (value: number) => Math.round(Number((value * 100).toPrecision(15))) / 100;
