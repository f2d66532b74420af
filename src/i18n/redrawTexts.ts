import { loadRuntime } from './loadRuntime';

/** Has open screens show texts and dates that have come since they were drawn. */
export async function redrawTexts() {
  const { i18n } = await loadRuntime();
  i18n.emit('languageChanged', i18n.language);
}
