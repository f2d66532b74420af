import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';

/** The one translation instance of the page. `language` is the host's code as it was given ("de_DE"). */
export const i18n = createInstance();

i18n.use(initReactI18next).init({ lng: 'en', defaultNS: 'global', resources: {} });
