import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import './i18n';
import type { TextKey } from './textKeys';

/** The editor offers the English keys. Others may come from a server; `npm run check` finds misspelt ones. */
type FindText<Own extends string> = TFunction &
  ((key: TextKey<Own> | (string & {}), options?: Record<string, unknown>) => string);

/**
 * The texts of a screen: `const { t } = useTexts('feed')`. Keys of another namespace are written with its
 * name ("global:cancel"). The screen waits until its texts are there.
 */
export function useTexts<Own extends string = 'global'>(namespace?: Own | Own[]) {
  const texts = useTranslation(namespace ?? 'global');
  return { ...texts, t: texts.t as FindText<Own> };
}
