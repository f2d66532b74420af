import { folder, languages } from 'virtual:text-parts';
import { listLookupOrder } from './languages';
import { loadRuntime } from './loadRuntime';
import type { LocaleTables } from './localeFiles';
import { retryBriefly } from './retryBriefly';

const loads = new Map<string, Promise<void>>();

/**
 * Brings the texts of a part of the program in a language, in one fetch however often they are asked for. English
 * takes the place of a language that can't be fetched.
 */
export async function loadTextPart(part: string, language: string) {
  const code = listLookupOrder(language).find((one) => languages.includes(one)) ?? 'en';
  await loadOnce(part, code).catch((error) => {
    if (code === 'en') throw error;
    return loadOnce(part, 'en');
  });
}

function loadOnce(part: string, code: string) {
  const path = `./${folder}/${code}/${part}.json`;
  const load = loads.get(path) ?? addTexts(path, code);
  loads.set(path, load);
  load.catch(() => loads.delete(path));
  return load;
}

async function addTexts(path: string, code: string) {
  const [tables, { i18n }] = await Promise.all([retryBriefly(() => fetchTables(path)), loadRuntime()]);
  for (const [namespace, table] of Object.entries(tables)) {
    i18n.addResourceBundle(code, namespace, table, true, true, { silent: true, skipCopy: true });
  }
}

async function fetchTables(path: string): Promise<LocaleTables> {
  const answer = await fetch(new URL(path, import.meta.url));
  if (!answer.ok) throw new Error(`No texts: ${answer.status}`);
  return answer.json();
}
