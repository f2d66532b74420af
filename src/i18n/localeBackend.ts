import type { BackendModule } from 'i18next';

/** Brings the tables to the translation runtime. One that fails counts as empty: its texts come from the fallbacks. */
export const localeBackend: BackendModule = {
  type: 'backend',
  callbackApi: true,
  init: () => {},
  read: (language, namespace, answer) => {
    // Built pages rarely need whole tables.
    import('./loadLocaleFile')
      .then(({ loadLocaleFile }) => loadLocaleFile(`../locale/${language}/${namespace}.json`))
      .then(
        (file) => answer(null, file.default),
        (error) => answer(error, null),
      );
  },
};
