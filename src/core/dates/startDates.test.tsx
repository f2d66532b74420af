/*
 * Renders a text and a date side by side and checks that both change language while the screen
 * stays open.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { startTexts } from '../../i18n/startTexts';
import { useTexts } from '../../i18n/useTexts';
import { formatDateRange } from './formatDates';
import { startDates } from './startDates';

function Day() {
  const { t } = useTexts();
  return <p>{`${t('cancel')} ${formatDateRange('2025-03-05')}`}</p>;
}

test('an open screen shows its dates in another language as soon as its texts', async () => {
  const screen = await render(<Day />);
  await expect.element(screen.getByText('Cancel Mar 5')).toBeVisible();
  await startTexts('de_DE');
  // The German texts may be drawn already with the English date, so this call has to draw the
  // screen again.
  await startDates('de_DE');
  await expect.element(screen.getByText('Abbrechen 5. März')).toBeVisible();
});
