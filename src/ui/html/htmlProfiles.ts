import type { Config } from 'dompurify';

interface HtmlProfile {
  config: Config;
  /** The classes that are kept: any other could borrow a look of the page. */
  classes: string[];
  /** The values that a style may have, by property. Anything else could cover or imitate the page. */
  styles: Record<string, RegExp>;
  /** The links that open in a new window. In ours, they would take the place of the page. */
  outsideLinks: RegExp;
}

const ANY = /^/;

const EDITOR_TAGS =
  'p h1 h2 h3 h4 h5 h6 blockquote pre ul ol li br ins em strong del code sub sup span a'.split(' ');

const EDITOR_STYLES = {
  'text-align': ANY,
  'margin-left': /^\d\d?px$/,
  color: ANY,
  'background-color': ANY,
  'font-size': /^([89]|[12]\d|3[0-2])(\.\d+)?p[xt]$/,
  'font-family': ANY,
};

const ONLY_LISTED = {
  ALLOW_ARIA_ATTR: false,
  ALLOW_DATA_ATTR: false,
  ALLOWED_URI_REGEXP: /^(https?|mailto|tel):/i,
} satisfies Config;

export const htmlProfiles = {
  /**
   * What people write: posts, comments, announcements, chat. It holds what our editor writes, and links. Pictures are
   * no part of it: they would tell a foreign server who reads, and when.
   */
  message: {
    config: {
      ...ONLY_LISTED,
      ALLOWED_TAGS: EDITOR_TAGS,
      ALLOWED_ATTR: ['style', 'class', 'href', 'data-mention', 'data-value'],
      ADD_URI_SAFE_ATTR: ['data-mention', 'data-value'],
    },
    classes: ['wysiwyg-mention'],
    styles: EDITOR_STYLES,
    outsideLinks: ANY,
  },

  /** What the assistant answers, once its Markdown has become HTML. */
  answer: {
    config: {
      ...ONLY_LISTED,
      ALLOWED_TAGS: [
        ...EDITOR_TAGS,
        'b',
        'i',
        'u',
        's',
        'div',
        'hr',
        'table',
        'thead',
        'tbody',
        'tr',
        'th',
        'td',
      ],
      ALLOWED_ATTR: ['style', 'class', 'href', 'start'],
      ADD_URI_SAFE_ATTR: ['start'],
    },
    classes: ['hljs', 'copy-btn-container', 'table-container'],
    styles: { 'text-align': ANY },
    outsideLinks: ANY,
  },

  /** What the company publishes: legal documents, questions, our own texts. Links may lead to places in it. */
  document: {
    config: {
      USE_PROFILES: { html: true },
      FORBID_TAGS: 'style form input button textarea select option dialog audio video area'.split(' '),
      ADD_ATTR: ['target'],
      // Addresses with one of these schemes, or with none.
      ALLOWED_URI_REGEXP: /^(?:(?:https?|mailto|tel):|[^a-z]|[a-z+.-]+(?:[^a-z+.\-:]|$))/i,
    },
    classes: [],
    styles: {
      ...EDITOR_STYLES,
      'margin-left': ANY,
      'font-size': ANY,
      'font-weight': ANY,
      'font-style': ANY,
      'text-decoration-line': ANY,
    },
    // A link to a place in the text, a mail or a call takes nobody away from the page.
    outsideLinks: /^(?!#|mailto:|tel:)/i,
  },
} satisfies Record<string, HtmlProfile>;

export type HtmlProfileName = keyof typeof htmlProfiles;
