let language = 'en';

/** The host's language code as it was given ("de_DE"); every request carries it. */
export const getCurrentLanguage = () => language;

export function setCurrentLanguage(code: string) {
  language = code;
}
