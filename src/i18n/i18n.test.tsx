/*
 * Checks the shared i18n instance: which language lends a text, how keys, counts and values are
 * read, and that open screens follow a change. The instance lives on between tests, so bundles
 * added under "test" and the last language remain; most tests therefore start their language
 * first. The expected orders and texts pin down the rules for fallbacks, plurals and formats
 * together.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { i18n } from './i18n';
import { startTexts } from './startTexts';
import { useTexts } from './useTexts';

function CancelButton() {
  const { t } = useTexts('feed');
  return <button type="button">{t('global:cancel')}</button>;
}

test('a screen waits for its texts, and an open one follows a change of language', async () => {
  const screen = await render(<CancelButton />);
  await expect.element(screen.getByRole('button', { name: 'Cancel' })).toBeVisible();
  await startTexts('xa');
  await expect.element(screen.getByRole('button', { name: 'Çáñçéļ' })).toBeVisible();
});

/**
 * Covers ordinary keys, a group, a nested key, empty and unknown texts, and words with a colon, so
 * that the hook and i18n.t can be compared on each.
 */
const TEST_KEYS = ['worked', 'linked', 'a', 'a.b', 'empty', 'none', '', '8:00', 'global:ok', 'kiosk:ok'];

function TestTexts() {
  const { t } = useTexts('test');
  return TEST_KEYS.map((key) => <li key={key}>{t(key)}</li>);
}

test('a screen reads each text as everybody else does', async () => {
  await startTexts('en_GB');
  // Added under "en" while the language is "en_GB", so these texts are reached through the
  // fallback.
  i18n.addResourceBundle('en', 'test', {
    empty: '',
    worked: '{{hours}} h',
    linked: '$t(global:ok)!',
    a: { b: 'c' },
  });
  const { container } = await render(<TestTexts />);
  const shown = [...container.querySelectorAll('li')].map((item) => item.textContent);
  expect(shown).toEqual(TEST_KEYS.map((key) => i18n.t(key, { ns: 'test' })));
  // The missing hours become nothing, the nested key is resolved, the group "a" shows its own
  // name, and "a.b" reaches into it.
  expect(shown.slice(0, 4)).toEqual([' h', 'OK!', 'a', 'c']);
});

// The code comes first as it was given. "DE_de" is then respelled as "de_DE" and takes over its
// whole order, while "De" has no region, isn't respelled and matches no prefix, which leaves
// English.
test.each([
  { language: 'en', order: ['en'] },
  { language: 'en_GB', order: ['en_GB', 'en'] },
  { language: 'en_IE', order: ['en_IE', 'en', 'en_GB', 'en_ZA'] },
  { language: 'en_US', order: ['en_US', 'en', 'en_GB', 'en_IE', 'en_ZA'] },
  { language: 'de_DE', order: ['de_DE', 'de', 'en'] },
  { language: 'DE_de', order: ['DE_de', 'de_DE', 'de', 'en'] },
  { language: 'zh-TW', order: ['zh-TW', 'zh_TW', 'zh_CN', 'en'] },
  { language: 'De', order: ['De', 'en'] },
  { language: 'es_ES', order: ['es_ES', 'es_419', 'en'] },
  { language: 'fr_CA', order: ['fr_CA', 'fr_FR', 'en'] },
  { language: 'he', order: ['he', 'he_IL', 'en'] },
  { language: '_', order: ['_', 'en'] },
])('$language looks for texts in $order', async ({ language, order }) => {
  await startTexts(language);
  expect(i18n.languages).toEqual(order);
  expect(i18n.language).toBe(language);
});

// "en_GB" reads its own "Ok" first, but "en_IE" asks "en" before "en_GB" and gets "OK". "Error"
// and "8" are no namespaces, so those texts stay whole; "feedbackForm" is one and is cut off.
test.each([
  { language: 'en_GB', key: 'kiosk:ok', text: 'Ok' },
  { language: 'en_GB', key: 'global:ok', text: 'OK' },
  { language: 'en_IE', key: 'kiosk:ok', text: 'OK' },
  { language: 'en_IE', key: 'kiosk:worked', text: ' worked' },
  { language: 'de_DE', key: 'global:Yes', text: 'Yes' },
  { language: 'en', key: '', text: '' },
  { language: 'en', key: 'Error: no user. Try again', text: 'Error: no user. Try again' },
  { language: 'en', key: '8:00', text: '8:00' },
  { language: 'en', key: 'feedbackForm:Time & Attendance', text: 'Time & Attendance' },
])('$key in $language is "$text"', async ({ language, key, text }) => {
  await startTexts(language);
  expect(i18n.t(key)).toBe(text);
});

// By their own plural rules, Czech and Polish have several forms and Japanese has one; here they
// all have to follow the same simple rule.
test.each(['cs', 'pl', 'ja', '_'])(
  'in %s one thing takes the key and any other count its twin',
  async (language) => {
    await startTexts(language);
    // The numbered keys are decoys: no count may pick them as a plural form.
    i18n.addResourceBundle(language, 'test', {
      bid: 'one',
      bid_plural: 'many',
      bid_1: 'x',
      bid_2: 'x',
      day: 'den',
    });
    i18n.addResourceBundle('en', 'test', { day: 'day', day_plural: 'days' });
    const read = (key: string, count: unknown) => i18n.t(key, { ns: 'test', count });
    expect([0, 1, 2, 2.5, 5].map((count) => read('bid', count))).toEqual([
      'many',
      'one',
      'many',
      'many',
      'many',
    ]);
    // The form comes first, then the language that has it.
    expect([1, 2].map((count) => read('day', count))).toEqual(['den', 'days']);
    // Asked for by name, such a key is an ordinary one; it has no "_plural" twin, so a count of 3
    // changes nothing.
    expect(read('bid_1', 3)).toBe('x');
    // Counts may be texts. "1" converts to 1, while "1,200" converts to NaN, which isn't 1 and so
    // takes the twin.
    expect(['1', '1,200'].map((count) => read('bid', count))).toEqual(['one', 'many']);
  },
);

test('values are inserted as they are', async () => {
  await startTexts('en');
  i18n.addResourceBundle('en', 'test', {
    worked: '{{- name}} worked {{count, limitPrecision}} h{{missing}}',
  });
  const write = (name: string, count: unknown) => i18n.t('worked', { ns: 'test', name, count });
  // Braces and $t(…) inside a value are not worked out again, and markup isn't escaped. The count
  // is cut to two decimals in the device's notation.
  expect(write('<b>Ann</b> & {{count}} $t(global:ok)', 1234.567)).toBe(
    `<b>Ann</b> & {{count}} $t(global:ok) worked ${(1234.57).toLocaleString()} h`,
  );
  // A text is no number, so it keeps its three decimals in spite of the format.
  expect(write('Bo', '2.345')).toBe('Bo worked 2.345 h');
});

test('a fraction reads as the device writes it, also where its text does not say so, and no text says "NaN"', () => {
  i18n.addResourceBundle('en', 'test', { change: 'from {{from}} to {{to}} since {{year}}' });
  const values = { ns: 'test', from: 1234.567, to: Number.NaN, year: 2027 };
  // None of the three names a format: the fraction is rounded anyway, NaN turns into dashes, and
  // the whole number stays without a thousands separator.
  expect(i18n.t('change', values)).toBe(`from ${(1234.57).toLocaleString()} to -- since 2027`);
});
