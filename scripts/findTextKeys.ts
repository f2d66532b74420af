import { NAMESPACES } from '../src/i18n/localeFiles.ts';

/** Words that are no keys, but are read like some: they show as they are. */
export const SHOWN_AS_THEMSELVES = [
  'global:Yes',
  'global:No',
  'messenger:No participants to add to the conversation.',
];

const COMMENT = /\/\*.*?\*\/|(?<![:'"`])\/\/.*?$/gms;
const STRING = String.raw`'[^'\n]*'|"[^"\n]*"|\`[^\`]*\``;

/** A whole string that begins with a namespace: 'feed:like'. */
const FULL_KEY = new RegExp(`(['"\`])((?:${NAMESPACES.join('|')}):(?:(?!\\1).)+)\\1`, 'g');

/** A string, and whether something is only compared with it, as in `kind === 'chat'`. */
const COMPARED_OR_STRING = new RegExp(`([=!]== )?(${STRING})`, 'g');

/** `useTexts('feed')`, and what `t()` and rich texts ask for after it. */
const READER = new RegExp(
  [
    String.raw`useTexts\(\[?(?<namespace>${STRING})?`,
    String.raw`(?<![\w$])t\((?<argument>(?:${STRING}|\([^()]*\)|[^(),'"\`])*)`,
    String.raw`i18nKey=\{?(?<richText>${STRING})`,
  ].join('|'),
  'g',
);

/**
 * The texts that a file asks for, as "feed:like": strings that begin with a namespace, wherever they are, and what
 * stands in `t('like')`. A key that is glued together keeps its "${…}".
 */
export function findTextKeys(source: string) {
  const code = source.replace(COMMENT, '');
  const keys = [...code.matchAll(FULL_KEY)].map(([, , key = '']) => key);
  let currentNamespace = 'global';
  for (const { groups = {} } of code.matchAll(READER)) {
    const { namespace, argument, richText } = groups;
    const asked = argument ?? richText;
    if (asked === undefined) currentNamespace = namespace?.slice(1, -1) ?? 'global';
    else
      keys.push(
        ...listStrings(asked).map((key) => (keys.includes(key) ? key : `${currentNamespace}:${key}`)),
      );
  }
  return [...new Set(keys)];
}

function listStrings(code: string) {
  const strings = [...code.matchAll(COMPARED_OR_STRING)].filter(([, compared]) => !compared);
  return strings.map(([, , text = '']) => text.slice(1, -1));
}
