/** The text of markup, with a blank where a tag stood: for texts to read and to measure. */
export function stripTags(html: string): string {
  return html
    .replace(/<[^>]*>/g, ' ')
    .replace(/\s{2,}/g, ' ')
    .trim();
}

const MARKUP_STRIP_REGEX = /<[^>]+>/g;

/** Markup without its tags and with nothing in their place: for telling whether anything was written. */
export function removeTags(html: string): string {
  return html.replace(MARKUP_STRIP_REGEX, '');
}
