/** Leaves of an address what its owner needs to know it by: "a**@***l.com". */
export function maskEmail(address = '') {
  const atSign = address.lastIndexOf('@');
  const dot = address.lastIndexOf('.');
  if (atSign < 0 || dot < atSign) return address;
  const [person, host] = [address.slice(0, atSign), address.slice(atSign + 1, dot)];
  if (!person || !host) return '';
  return `${person[0]}${hide(person.slice(1))}@${hide(host.slice(1))}${host.at(-1)}${address.slice(dot)}`;
}

/** Hides the last six digits: "+1 555-1**-****". */
export const maskPhoneNumber = (number = '') => number.replace(/(?:\d[ .-]?){6}$/, hideDigits);

/** The same for the middle of a sentence: it keeps to one line, and to its direction in Hebrew. */
export const maskPhoneNumberInText = (number = '') =>
  `\u2066${maskPhoneNumber(number).replaceAll(' ', '\u00a0')}\u2069`;

const hide = (text: string) => '*'.repeat(text.length);
const hideDigits = (text: string) => text.replace(/\d/g, '*');
