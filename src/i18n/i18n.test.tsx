import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { i18n } from './i18n';
import { startTexts } from './startTexts';
import { useTexts } from './useTexts';

function FileSize() {
  const { t } = useTexts('feed');
  return <p>{t('fileErrors.mb')}</p>;
}

test('a screen waits for its texts', async () => {
  const screen = await render(<FileSize />);
  await expect.element(screen.getByText('MB', { exact: true })).toBeVisible();
});

test.each([
  { language: 'en', order: ['en'] },
  { language: 'en_GB', order: ['en_GB', 'en'] },
  { language: 'en_IE', order: ['en_IE', 'en', 'en_GB', 'en_ZA'] },
  { language: 'en_US', order: ['en_US', 'en', 'en_GB', 'en_IE', 'en_ZA'] },
  { language: 'de_DE', order: ['de_DE', 'de', 'en'] },
  { language: 'DE_de', order: ['DE_de', 'de', 'de_DE', 'en'] },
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
