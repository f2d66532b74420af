/*
 * Pairs a locale with a function that imports the emoji names of that language, for the popover to
 * hand to its picker. Each import has a function of its own, so the names of a language are
 * fetched only once its function is called.
 */
import type EmojiPicker from 'emoji-picker-react';
import type { ComponentProps } from 'react';
import { languagePrefix } from '../../i18n/languages';

/**
 * Taken from the picker's own prop, so the entries below must keep the form that the library
 * accepts.
 */
type Names = ComponentProps<typeof EmojiPicker>['emojiData'];

/** What people call emoji, and search for, in the languages that the library knows. English is built in. */
const NAMES: Record<string, Names> = {
  da: () => import('emoji-picker-react/data/emojis-da'),
  de: () => import('emoji-picker-react/data/emojis-de'),
  es: () => import('emoji-picker-react/data/emojis-es'),
  es_419: () => import('emoji-picker-react/data/emojis-es-mx'),
  et: () => import('emoji-picker-react/data/emojis-et'),
  fi: () => import('emoji-picker-react/data/emojis-fi'),
  fr: () => import('emoji-picker-react/data/emojis-fr'),
  hu: () => import('emoji-picker-react/data/emojis-hu'),
  it: () => import('emoji-picker-react/data/emojis-it'),
  ja: () => import('emoji-picker-react/data/emojis-ja'),
  ko: () => import('emoji-picker-react/data/emojis-ko'),
  lt: () => import('emoji-picker-react/data/emojis-lt'),
  ms: () => import('emoji-picker-react/data/emojis-ms'),
  nl: () => import('emoji-picker-react/data/emojis-nl'),
  // The key and the library's file name differ here, so neither can be derived from the other.
  no: () => import('emoji-picker-react/data/emojis-nb'),
  pl: () => import('emoji-picker-react/data/emojis-pl'),
  pt: () => import('emoji-picker-react/data/emojis-pt'),
  ru: () => import('emoji-picker-react/data/emojis-ru'),
  sv: () => import('emoji-picker-react/data/emojis-sv'),
  th: () => import('emoji-picker-react/data/emojis-th'),
  vi: () => import('emoji-picker-react/data/emojis-vi'),
  zh: () => import('emoji-picker-react/data/emojis-zh'),
  zh_TW: () => import('emoji-picker-react/data/emojis-zh-hant'),
};

/**
 * The full locale goes first: `es_419` and `zh_TW` have names of their own that a bare prefix
 * would miss. A language without an entry gives undefined.
 */
export const findEmojiNames = (locale: string) => NAMES[locale] ?? NAMES[languagePrefix(locale)];
