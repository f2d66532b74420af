import { getCurrentLanguage, setCurrentLanguage } from './currentLanguage';
import { listLookupOrder } from './languages';
import { loadLocaleTables } from './loadLocaleTables';
import { NAMESPACES } from './localeFiles';

let started: { language: string; isWhole: boolean; isReady: Promise<void> } | undefined;

/**
 * Makes the host's language current and resolves when screens can show its texts: all of them, or those that come
 * first. Call it as early as the language is known: tables and translation runtime load at the same time. Calling it
 * again costs nothing. Fails when not even English can be fetched.
 */
export function startTexts(language = getCurrentLanguage(), { isWhole = true } = {}) {
  setCurrentLanguage(language);
  if (started?.language !== language || (isWhole && !started.isWhole)) {
    started = { language, isWhole, isReady: loadTexts(language, isWhole ? ['first', 'rest'] : ['first']) };
  }
  return started.isReady;
}

async function loadTexts(language: string, parts: ('first' | 'rest')[]) {
  // A locale that can't be fetched shows where the runtime reads it: its texts come from the fallbacks.
  for (const part of parts) {
    for (const code of listLookupOrder(language)) loadLocaleTables(code, part).catch(() => {});
  }
  try {
    const { i18n } = await import('./i18n');
    await i18n.changeLanguage(getCurrentLanguage());
    if (parts.includes('rest')) await i18n.loadNamespaces(NAMESPACES);
    await Promise.all(parts.map((part) => loadLocaleTables('en', part)));
  } catch (error) {
    started = undefined;
    throw error;
  }
}
