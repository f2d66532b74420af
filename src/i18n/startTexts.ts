import { getCurrentLanguage, setCurrentLanguage } from './currentLanguage';
import { listLookupOrder } from './languages';
import { forgetLocaleTables, loadLocaleTables } from './loadLocaleTables';

let started: { language: string; isReady: Promise<void> } | undefined;

/**
 * Makes the host's language current and resolves when screens can show its texts. Call it as early as the language
 * is known: tables and translation runtime load at the same time. Calling it again costs nothing. Fails when not even
 * English can be fetched; the next call tries again.
 */
export function startTexts(language = getCurrentLanguage()) {
  setCurrentLanguage(language);
  if (started?.language !== language) started = { language, isReady: loadTexts(language) };
  return started.isReady;
}

async function loadTexts(language: string) {
  // A locale that can't be fetched shows where the runtime reads it: its texts come from the fallbacks.
  for (const code of listLookupOrder(language)) loadLocaleTables(code).catch(() => {});
  try {
    const { i18n } = await import('./i18n');
    await i18n.changeLanguage(getCurrentLanguage());
    await loadLocaleTables('en');
    // The runtime never asks again by itself for a table that has failed.
    if (!i18n.hasResourceBundle('en', 'global')) await i18n.reloadResources();
  } catch (error) {
    started = undefined;
    forgetLocaleTables();
    throw error;
  }
}
