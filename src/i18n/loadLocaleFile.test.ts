/*
 * Checks how a table is found by its path: many files of a locale share one fetch, a known path
 * without texts gives an empty table, and an unknown path is refused.
 */
import bundles from 'virtual:locale-bundles';
import { expect, test, vi } from 'vitest';
import { loadLocaleFile } from './loadLocaleFile';
import { listNamespaces } from './localeFiles';

// Only this locale has a bundle here, so others come out empty without a fetch.
vi.mock('virtual:locale-bundles', () => ({ default: { fr_FR: vi.fn() } }));

test('a locale is fetched once, and again only while the signal fails', async () => {
  vi.mocked(bundles.fr_FR)
    ?.mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ default: { feed: { like: "J'aime" } } });
  const paths = listNamespaces('fr_FR').map((namespace) => `../locale/fr_FR/${namespace}.json`);
  const files = await Promise.all(paths.map(loadLocaleFile));
  expect(files).toHaveLength(49);
  expect(files[paths.indexOf('../locale/fr_FR/feed.json')]).toEqual({ default: { like: "J'aime" } });
  // One failed attempt and one retry serve all 49 files, as they wait for the same promise.
  expect(bundles.fr_FR).toHaveBeenCalledTimes(2);
});

test.each(['en_IE/global', 'ru/feed', 'de/auth'])('%s has no texts yet', async (name) => {
  expect(await loadLocaleFile(`../locale/${name}.json`)).toEqual({ default: {} });
});

// A wrong namespace, a hyphen, capitals and another folder each make a path unknown.
test.each([
  '../locale/de/feeds.json',
  '../locale/de-DE/feed.json',
  '../locale/EN/feed.json',
  './locale/en/feed.json',
])('%s is unknown', async (path) => {
  await expect(loadLocaleFile(path)).rejects.toThrow(`Unknown variable dynamic import: ${path}`);
});
