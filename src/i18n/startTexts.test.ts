/*
 * Runs the real text runtime against a simulated server. The tests share its state, so the second
 * one starts in the language where the first one ended.
 */
import { expect, test, vi } from 'vitest';
import { i18n } from './i18n';
import { loadWithTexts, startTexts } from './startTexts';

vi.mock('virtual:text-parts', () => ({ folder: 'texts', languages: ['en', 'xa'] }));
// Without its pauses, the offline case fails at once.
vi.mock('../loading/retryBriefly', () => ({ retryBriefly: (load: () => unknown) => load() }));

const texts: Record<string, object> = {
  'en/Feed': { feed: { like: 'Like' } },
  'xa/Feed': { feed: { like: 'Ļíķé' } },
  'en/Filter': {},
  'xa/Filter': { feed: { 'filter-labels.title': 'Ƒíļţéŕš' } },
};

let isOnline = true;
vi.stubGlobal('fetch', async (url: string) => {
  // An address ending in "texts/xa/Feed.json" becomes the key "xa/Feed".
  const table = texts[url.replace(/.*texts\/|\.json/g, '')];
  if (!isOnline) throw new Error('offline');
  return table ? Response.json(table) : new Response(null, { status: 404 });
});

const loadScreen = async () => 'the screen';

test('a part of the program comes with its texts, and its language changes once all are there', async () => {
  isOnline = false;
  await expect(loadWithTexts('Feed', loadScreen)).rejects.toThrow('offline');
  isOnline = true;
  expect(await loadWithTexts('Feed', loadScreen)).toBe('the screen');
  expect(i18n.t('feed:like')).toBe('Like');

  const hasChanged = startTexts('xa');
  // English stays until the other language's texts have arrived.
  expect(i18n.t('feed:like')).toBe('Like');
  await hasChanged;
  expect(i18n.t('feed:like')).toBe('Ļíķé');
  await loadWithTexts('Filter', loadScreen);
  expect(i18n.t('feed:filter-labels.title')).toBe('Ƒíļţéŕš');
});

test('a text that no part holds comes from the whole tables, and is then drawn', async () => {
  await startTexts('en');
  // Listens only after `startTexts` is done, as its own language change would otherwise resolve
  // this too early.
  const hasArrived = new Promise((resolve) => i18n.on('languageChanged', resolve));
  // Until its table is there, a text shows as its key.
  expect(i18n.t('kiosk:ok')).toBe('ok');
  await hasArrived;
  expect(i18n.t('kiosk:ok')).toBe('OK');
});
