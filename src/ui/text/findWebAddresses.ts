import { URL_REGEX } from './linkify';

export interface WebAddress {
  /** As somebody has written it. */
  text: string;
  index: number;
  /** Where it leads. */
  url: string;
}

/** The web addresses in a plain text. A mail address is none. */
export const findWebAddresses = (text: string): WebAddress[] =>
  [...text.matchAll(URL_REGEX)].flatMap(({ 0: address, index }) => {
    const url = findTarget(address);
    return url ? { text: address, index, url } : [];
  });

function findTarget(address: string) {
  if (/^https?:\/\//i.test(address)) return address;
  // A mail address, or the rest of another scheme.
  return /^[^/?#]*[@:]/.test(address) ? undefined : `https://${address}`;
}
