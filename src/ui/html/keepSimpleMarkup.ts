/** Tags that arrange a text or stress its words. Without attributes there is nothing else that they can do. */
const SIMPLE_TAG = /^<\/?(p|h[1-6]|blockquote|ul|ol|li|br|ins|em|strong|del|code|sub|sup)>$/;

/**
 * HTML of anybody with nothing but simple tags and its text: safe without the sanitizer, which is large. Each "<" and ">"
 * of the result belongs to one of these tags.
 */
export const keepSimpleMarkup = (html: string) =>
  html.replace(/<[^>]*>|[<>]/g, (tag) => (SIMPLE_TAG.test(tag) ? tag : ''));
