/** What an address is made of, also in other Latin alphabets: "bäckerei.de" is not "ckerei.de". */
const LETTER = '\\wÀ-ɏ';
const HOST = `[${LETTER}@:%.+~#=-]{1,256}`;
const SCHEME = '(?:[Hh][Tt][Tt][Pp][Ss]?://|[Mm]ailto:)';

/**
 * An address without a scheme has one of these endings, in small letters: as links, "3.50", "Mr.Smith" and "gut.So"
 * would lead to strangers. Endings that are words of their own are left out, such as "is", "me" and "so".
 */
const ENDING =
  '(?:com|net|org|info|biz|edu|gov|eu|io|app|dev|shop|at|au|be|bg|br|ca|ch|cl|cn|cz|de|dk|ee|es|fi|fr|gr|hr|hu|ie|il|it|jp|kr|lt|lu|lv|mx|nl|no|nz|pl|pt|ro|ru|se|sk|th|tr|tw|uk|vn|za)';

/**
 * The addresses of a text, with or without their scheme. In markup an address goes on over "&amp;" and ends at any other
 * character reference: an editor writes "&nbsp;" right behind it.
 */
export const URL_REGEX = new RegExp(
  `(?:${SCHEME}${HOST}\\.[${LETTER}]+|${HOST}\\.${ENDING}(?![${LETTER}]))` +
    `(?:[:/?#](?:&amp;|&(?!#|\\w+;)|[${LETTER}()@:%+.~#?!/=-])*[${LETTER}/]|/)?`,
  'g',
);

const URL_SCHEME_REGEX = /^(?:https?:\/\/|mailto:|tel:)/i;

const TAG = /<\/?[A-Za-z][^\s<>"'=/]*(?:\s+[^\s<>"'=/]+(?:\s*=\s*(?:"[^"]*"|'[^']*'|[^\s"'<>=`]+))?)*\s*\/?>/;
const ANCHOR_AS_TEXT = /&lt;[Aa]\b[^<]*?&lt;\/[Aa]&gt;/;
/** A browser may read all that follows an unfinished tag as part of it. */
const UNFINISHED_TAG = /<[A-Za-z/!?][\s\S]*/;

const TOKENS = [TAG, UNFINISHED_TAG, ANCHOR_AS_TEXT, URL_REGEX].map((pattern) => pattern.source);

/** A link that shows where it leads, and ends as addresses do. */
const PLAIN_LINK =
  /<a\s[^<>]*?\bhref="(?:https?:\/\/)?([^\s"<>/]+\.[a-z]{2,}(?:[:/?#][^\s"<>]*)?)"[^<>]*>(?:https?:\/\/)?\1<\/a>/g;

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
  return html.replace(new RegExp([...TOKENS, ...known].join('|'), 'g'), (token) => {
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
