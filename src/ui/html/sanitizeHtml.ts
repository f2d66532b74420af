import createPurifier, { type Config } from 'dompurify';

/** What posts style: alignment, colours and font. Anything else could cover or imitate the page. */
const ALLOWED_STYLES =
  /^(text-align|margin-left|color|background-color|font-(size|family|weight|style)|text-decoration.*)$/;

const config: Config = {
  USE_PROFILES: { html: true },
  FORBID_TAGS: ['style', 'form', 'input', 'button', 'textarea', 'select', 'option', 'dialog'],
  ADD_ATTR: ['target'],
  // Addresses with one of these schemes, or with none: places on this page and this site.
  ALLOWED_URI_REGEXP: /^(?:(?:https?|mailto|tel):|[^a-z]|[a-z+.-]+(?:[^a-z+.\-:]|$))/i,
};

const purifier = createPurifier(window);

purifier.addHook('afterSanitizeAttributes', (element) => {
  if (element.hasAttribute('target')) {
    const relations = new Set(element.getAttribute('rel')?.split(/\s+/)).add('noopener');
    element.setAttribute('rel', [...relations].join(' ').trim());
  }
  if (element instanceof HTMLElement) removeForeignStyles(element);
});

function removeForeignStyles({ style }: HTMLElement) {
  for (const property of [...style]) {
    if (!ALLOWED_STYLES.test(property)) style.removeProperty(property);
  }
}

/**
 * The only way for HTML of the server or of a person onto the page. Text, lists, pictures, links and mentions stay;
 * whatever runs, asks for input or leaves its place goes.
 */
export function sanitizeHtml(html: string) {
  return purifier.sanitize(html, config);
}
