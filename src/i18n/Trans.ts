import { initReactI18next, Trans } from 'react-i18next';
import { i18n } from './i18n';

initReactI18next.init(i18n);

/** Draws a text that holds tags, which become the elements that are passed: `<Trans t={t} i18nKey="consent" … />`. */
export { Trans };
