import { loadLocaleTables } from './loadLocaleTables';
import { listNamespaces } from './localeFiles';

/**
 * Finds one table by its path, "../locale/de_DE/feed.json". Fails for a path that doesn't exist, and when the
 * locale can't be fetched.
 */
export async function loadLocaleFile(path: string) {
  const [, code = '', namespace = ''] = /^\.\.\/locale\/([^/]+)\/([^/]+)\.json$/.exec(path) ?? [];
  if (!listNamespaces(code).includes(namespace)) throw new Error(`Unknown variable dynamic import: ${path}`);
  const tables = await loadLocaleTables(code);
  return { default: tables[namespace] ?? {} };
}
