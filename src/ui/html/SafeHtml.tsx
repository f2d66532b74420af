import { type HTMLAttributes, useMemo } from 'react';
import type { HtmlProfileName } from './htmlProfiles';
import { sanitizeHtml } from './sanitizeHtml';

interface SafeHtmlProps extends HTMLAttributes<HTMLElement> {
  html: string;
  /** Where the HTML comes from. The rules of a `message` are the strictest. */
  profile?: HtmlProfileName;
  /** The element that holds the HTML. */
  as?: 'div' | 'p' | 'span';
}

/** Shows HTML that we have not written ourselves. */
export function SafeHtml({ html, profile, as: Element = 'div', ...props }: SafeHtmlProps) {
  const content = useMemo(() => ({ __html: sanitizeHtml(html, profile) }), [html, profile]);
  // biome-ignore lint/security/noDangerouslySetInnerHtml: the HTML has been sanitized, and nothing else may do this.
  return <Element {...props} dangerouslySetInnerHTML={content} />;
}
