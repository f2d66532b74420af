/**
 * The first web address of a text, with or without its scheme. In markup an address goes on over "&amp;" and
 * ends at any other character reference: an editor writes "&nbsp;" right behind it.
 */
export const URL_REGEX =
  /(?:https?:\/\/)?[-\w@:%.+~#=]{1,256}\.[a-z0-9()]{1,6}\b(?:(?:&amp;|&(?!#|\w+;)|[-\w()@:%+.~#?!/=])*[\w/])?/i;

const URL_SCHEME_REGEX = /^(?:https?:\/\/|mailto:|tel:)/i;

const TAG = /<\/?[a-z][^\s<>"'=/]*(?:\s+[^\s<>"'=/]+(?:\s*=\s*(?:"[^"]*"|'[^']*'|[^\s"'<>=`]+))?)*\s*\/?>/;
const ANCHOR_AS_TEXT = /&lt;a\b[^<]*?&lt;\/a&gt;/;
/** A browser may read all that follows an unfinished tag as part of it. */
const UNFINISHED_TAG = /<[a-z/!?][\s\S]*/;

const TOKENS = [TAG, UNFINISHED_TAG, ANCHOR_AS_TEXT, URL_REGEX].map((pattern) => pattern.source);

/** A link that shows where it leads. */
const PLAIN_LINK = /<a\s[^<>]*?\bhref="(?:https?:\/\/)?([^\s"<>]+)"[^<>]*>(?:https?:\/\/)?\1<\/a>/gi;

/**
 * Markup whose bare addresses have become links. Tags, links and escaped text stay as they are.
 * An editor takes the links out of a `stored` text: its addresses count as such, also where `URL_REGEX` doesn't know
 * their ending ("pier.restaurant").
 */
export function linkify(html: string, stored?: string | null): string {
  const known = [...(stored ?? '').matchAll(PLAIN_LINK)].map(
    ([, address = '']) => `${address.replace(/\W/g, '\\$&')}(?![\\w/])`,
  );
  let isInAnchor = false;
  return html.replace(new RegExp([...TOKENS, ...known].join('|'), 'gi'), (token) => {
    if (/^<a[\s>]/i.test(token)) isInAnchor = true;
    else if (/^<\/a[\s>]/i.test(token)) isInAnchor = false;
    const isAddress = !/^(?:<|&lt;)/.test(token);
    return isAddress && !isInAnchor ? urlToAnchor(token) : token;
  });
}

/** Takes what `URL_REGEX` found: such an address can't hold a quote or a tag. */
function urlToAnchor(found: string) {
  // Bare, the "&section=" of an address would show as "§ion=".
  const address = found.replace(/&(?!amp;)/g, '&amp;');
  const target = URL_SCHEME_REGEX.test(address) ? address : addScheme(address);
  const shownText = target.replace(URL_SCHEME_REGEX, '');
  return `<a href="${target}" target="_blank" rel="noopener">${shownText}</a>`;
}

function addScheme(address: string) {
  const isMailAddress = /^[^/:?#@]+@[^/:?#@]+$/.test(address);
  return `${isMailAddress ? 'mailto:' : 'https://'}${address}`;
}
