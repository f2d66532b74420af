import { useTranslation } from 'react-i18next';
import './i18n';

/**
 * The texts of a screen: `const { t } = useTexts('feed')`. Keys of another namespace are written with its
 * name ("global:cancel"). The screen waits until its texts are there.
 */
export function useTexts(namespace: string | string[] = 'global') {
  return useTranslation(namespace);
}
