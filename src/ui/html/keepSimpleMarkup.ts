/** Tags that arrange a text or stress its words. Without attributes there is nothing else that they can do. */
const SIMPLE_TAG = /^<\/?(p|h[1-6]|blockquote|ul|ol|li|br|ins|em|strong|del|code|sub|sup)>$/;

/**
 * HTML that anybody may have written, with nothing left but simple tags and the text: safe without the sanitizer, whose
 * code is large. Each "<" and ">" of the result belongs to a simple tag.
 */
export const keepSimpleMarkup = (html: string) =>
  html.replace(/<[^>]*>|[<>]/g, (tag) => (SIMPLE_TAG.test(tag) ? tag : ''));
