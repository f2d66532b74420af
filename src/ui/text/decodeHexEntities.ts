const LAST_CODE_POINT = 0x10ffff;

/**
 * Markup with characters in place of their hexadecimal references. References to blanks and punctuation stay,
 * since these characters could change the markup: the browser shows them all the same.
 */
export function decodeHexEntities(html: string): string {
  return html.replace(/&#x([\dA-Fa-f]+);/g, (reference, digits: string) => {
    const codePoint = Number.parseInt(digits, 16);
    if (codePoint > LAST_CODE_POINT) return `error: ${codePoint.toString(16).toUpperCase()}`;
    const character = String.fromCodePoint(codePoint);
    return codePoint > 0x7f || /\w/.test(character) ? character : reference;
  });
}
