import {
  AsYouType,
  type CountryCode,
  getCountries,
  getCountryCallingCode,
  isValidPhoneNumber as isValid,
} from 'libphonenumber-js/min';

export type { CountryCode };
export { getCountries, getCountryCallingCode };

/** Whether the text is a whole number with its country code: "+12125550100", with blanks or without. */
export const isValidPhoneNumber = (text = '') => isValid(text);

/** Whether a text with blanks ("+1 212") holds more than the code of a country. */
export const isPhoneEntered = (text = '') => text.length > 5 || Boolean(text.split(' ')[1]);

/** The number that a text means when it is typed in this country, and the country that the number belongs to. */
export function readPhoneNumber(text: string, country: CountryCode) {
  const reader = new AsYouType(country);
  // Of a text with anything before its "+", as copied ones have it, the reader would make nothing.
  reader.input(text.replace(/^\P{Nd}+/u, (start) => (start.includes('+') ? '+' : '')));
  return { number: reader.getNumberValue() ?? '', country: reader.getCountry() ?? country };
}

/** A stored number without the "+" of its country's code is an American one. */
export function completePhoneNumber(number: string) {
  if (!number || number.startsWith('+')) return number;
  return number.startsWith('1') ? `+${number}` : `+1${number}`;
}

/** "+12125550100" as people read it: "+1 212 555 0100". Also a part of a number. */
export const formatPhoneNumber = (number: string) => new AsYouType().input(number);

/** What is left of a number without the code of its country: another country may read it as one of its own. */
export const findNationalDigits = (number: string, country: CountryCode) =>
  number.replace(`+${getCountryCallingCode(country)}`, '');

/** The flag of a country is written with the letters of its code. */
export function drawFlag(country: CountryCode) {
  return String.fromCodePoint(...[...country].map((letter) => letter.charCodeAt(0) + 0x1f1a5));
}
