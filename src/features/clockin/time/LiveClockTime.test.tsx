/*
 * Renders the live clock in three locales and checks the form of its text, as the time itself
 * differs from run to run.
 */
import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { startDates } from '../../../core/dates/startDates';
import { LiveClockTime } from './LiveClockTime';

test.each([
  { locale: 'en', shown: /^\d\d:\d\d[ap]m$/ },
  { locale: 'th_TH', shown: /^\d{1,2}:\d\d$/ },
  { locale: 'ko', shown: /^오[전후] \d{1,2}:\d\d$/ },
])('the clock shows the time as people write it in $locale', async ({ locale, shown }) => {
  // Awaited first, so that the clock is drawn with this locale's dates.
  await startDates(locale);
  const { screen } = await renderInApp(<LiveClockTime isSystemTime />);
  await expect.element(screen.getByText(shown)).toBeVisible();
});
