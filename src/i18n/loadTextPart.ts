import { folder, languages } from 'virtual:text-parts';
import { fetchFile } from '../loading/fetchFile';
import { keepLoading } from '../loading/keepLoading';
import { retryBriefly } from '../loading/retryBriefly';
import { listLookupOrder } from './languages';
import { loadRuntime } from './loadRuntime';
import type { LocaleTables } from './localeFiles';
import { redrawTexts } from './redrawTexts';

const loads = new Map<string, Promise<void>>();

/**
 * Brings the texts of a part of the program in a language, in one fetch however often they are asked for. English
 * takes the place of a language that can't be fetched, until that comes.
 */
export async function loadTextPart(part: string, language: string) {
  const code = listLookupOrder(language).find((one) => languages.includes(one)) ?? 'en';
  await loadOnce(part, code).catch(async (error) => {
    if (code === 'en') throw error;
    await loadOnce(part, 'en');
    keepLoading(() => loadOnce(part, code)).then(redrawTexts);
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
  const decoder = new TextDecoder();
  let text = '';
  await fetchFile(new URL(path, import.meta.url).href, (bytes) => {
    text += decoder.decode(bytes, { stream: true });
  });
  return JSON.parse(text);
}
