import bundles from 'virtual:locale-bundles';
import { expect, test, vi } from 'vitest';
import { startTexts } from './startTexts';

vi.mock('virtual:locale-bundles', () => ({ default: { en: vi.fn() } }));

test('when the signal is back, the next call brings the texts', async () => {
  vi.mocked(bundles.en)?.mockRejectedValue(new Error('offline'));
  await expect(startTexts()).rejects.toThrow('offline');

  vi.mocked(bundles.en)?.mockResolvedValue({ default: { global: { cancel: 'Cancel' } } });
  await startTexts();
  const { i18n } = await import('./i18n');
  expect(i18n.t('cancel')).toBe('Cancel');
});
