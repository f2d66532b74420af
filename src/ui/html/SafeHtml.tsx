import { type HTMLAttributes, useMemo } from 'react';
import { sanitizeHtml } from './sanitizeHtml';

interface SafeHtmlProps extends HTMLAttributes<HTMLElement> {
  html: string;
  /** The element that holds it; a block unless told otherwise. */
  as?: 'div' | 'p' | 'span';
}

/** Shows HTML that we have not written ourselves. */
export function SafeHtml({ html, as: Element = 'div', ...props }: SafeHtmlProps) {
  const content = useMemo(() => ({ __html: sanitizeHtml(html) }), [html]);
  // biome-ignore lint/security/noDangerouslySetInnerHtml: it has been sanitized, and nothing else may do this.
  return <Element {...props} dangerouslySetInnerHTML={content} />;
}
