/** Nearly every emoji, and the other characters that take two units of a text. */
export const EMOJI_REGEX = /[\u{10000}-\u{10FFFF}]/u;

export function removeEmojis(text: string): string {
  return text.replace(new RegExp(EMOJI_REGEX, 'gu'), '');
}
