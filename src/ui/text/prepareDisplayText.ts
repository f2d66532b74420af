import { decodeHexEntities } from './decodeHexEntities';
import { linkify } from './linkify';

/** A stored comment as markup to show: addresses are links, and an emoji counts as one character. */
export function prepareDisplayText(html: string): string {
  return decodeHexEntities(linkify(html));
}
