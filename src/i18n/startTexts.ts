import { getCurrentLanguage, setCurrentLanguage } from './currentLanguage';
import { loadRuntime } from './loadRuntime';
import { loadTextPart } from './loadTextPart';

/** The parts of the program that are on the page. */
const parts = new Set<string>();
let shownLanguage: string | undefined;

/**
 * Makes the host's language current and resolves when screens can show its texts. Call it as early as the language
 * is known; calling it again costs nothing. Fails when texts can't be fetched; the next call tries again.
 */
export async function startTexts(language = getCurrentLanguage()): Promise<void> {
  setCurrentLanguage(language);
  const texts = [...parts].map((part) => loadTextPart(part, language));
  const [{ i18n }] = await Promise.all([loadRuntime(), ...texts]);
  // A later call has named another language: that one counts.
  if (language !== getCurrentLanguage()) return startTexts();
  if (language !== shownLanguage) await i18n.changeLanguage(language);
  shownLanguage = language;
}

/**
 * Resolves with a part of the program when its texts are there, too. The build puts this around every import on
 * demand whose code asks for texts.
 */
export async function loadWithTexts<Part>(name: string, load: () => Promise<Part>) {
  // Asked for before the code: texts are small, and would wait behind it where a server answers few calls at a time.
  const texts = loadTextPart(name, getCurrentLanguage());
  const [part] = await Promise.all([load(), texts]);
  parts.add(name);
  // The language may have changed in the meantime.
  await startTexts();
  return part;
}
