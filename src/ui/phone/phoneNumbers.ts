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
  // The reader finds no number in a text with anything before its "+". Copied ones often have hidden characters there.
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

/** What a text typed in a country says beside the code of any: another country may read it as a number of its own. */
export function findNationalDigits(text: string, typedIn: CountryCode) {
  const { number, country } = readPhoneNumber(text, typedIn);
  const code = getCountryCallingCode(country);
  // As it was typed: each country drops what it takes for its own prefix, such as the 1 that Chinese numbers begin with.
  const isNational = !text.includes('+') && code === getCountryCallingCode(typedIn);
  return isNational ? text : number.replace(`+${code}`, '');
}

/** The flag of a country is written with the letters of its code. */
export function drawFlag(country: CountryCode) {
  return String.fromCodePoint(...[...country].map((letter) => letter.charCodeAt(0) + 0x1f1a5));
}
