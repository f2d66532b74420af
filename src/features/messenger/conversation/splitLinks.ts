import { findWebAddresses } from '../../../ui/text/findWebAddresses';

/** A piece of a message: plain text, or an address with where it leads. */
export interface TextPiece {
  text: string;
  href?: string;
}

/** Other writers may send markup. Its tags are left out, and nothing else: "2 < 3" stays. */
const TAG = /<\/?[a-z][^<>]*>/gi;

/** Takes a message apart, so that it can be shown without ever being markup. Only web addresses become links. */
export function splitLinks(message: string): TextPiece[] {
  const withoutTags = message.replace(TAG, '');
  // Somebody may have written nothing but "<Sam>".
  const text = withoutTags.trim() ? withoutTags : message;
  const pieces: TextPiece[] = [];
  let end = 0;
  for (const { text: address, index, url: href } of findWebAddresses(text)) {
    if (index > end) pieces.push({ text: text.slice(end, index) });
    pieces.push({ text: address, href });
    end = index + address.length;
  }
  if (end < text.length) pieces.push({ text: text.slice(end) });
  return pieces;
}
