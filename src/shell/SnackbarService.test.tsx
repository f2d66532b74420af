/*
 * Shows real messages in a browser and checks how they are doubled, queued and read out. The tests
 * call `showSnackbar` directly, which reaches the screen through the `SnackbarService` that is
 * rendered before each of them.
 */
import Dialog from '@mui/material/Dialog';
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { startTexts } from '../i18n/startTexts';
import { closeSnackbar, showSnackbar } from '../ui/feedback/showSnackbar';
import { ThemeProviders } from '../ui/theme/ThemeProviders';
import { SnackbarService } from './SnackbarService';

beforeEach(async () => {
  await startTexts();
  await render(
    <ThemeProviders>
      <SnackbarService />
    </ThemeProviders>,
  );
});

test('a message that shows is not doubled, but one that fades away comes again', async () => {
  showSnackbar('Not saved');
  showSnackbar('Not saved');
  await expect.element(page.getByText('Not saved')).toBeVisible();
  // Without a key, this closes whatever shows. The message is still fading when the same text
  // comes again, and no longer counts as a double.
  closeSnackbar();
  showSnackbar('Not saved');
  // The old one and the new one, until the old one has gone.
  await expect.poll(() => page.getByText('Not saved').elements()).toHaveLength(2);
  await expect.poll(() => page.getByText('Not saved').elements()).toHaveLength(1);
});

test('a sixth message waits until one of five has gone', async () => {
  // The keys let the test close one message from the middle: 3 goes, 6 takes the free place, and 1
  // stays.
  for (const count of [1, 2, 3, 4, 5, 6]) showSnackbar(`Message ${count}`, { key: count });
  await expect.element(page.getByText('Message 5')).toBeVisible();
  expect(page.getByText('Message 6').elements()).toHaveLength(0);
  closeSnackbar(3);
  await expect.element(page.getByText('Message 6')).toBeVisible();
  await expect.element(page.getByText('Message 1')).toBeVisible();
  expect(page.getByText('Message 3').elements()).toHaveLength(0);
});

test('a screen reader hears a message while a dialog covers the page', async () => {
  const dialog = await render(<Dialog open>Password</Dialog>);
  showSnackbar('Not saved', { variant: 'error' });
  // Queries by role skip what is hidden from screen readers, so finding the alert proves that it
  // can be heard.
  await expect.element(page.getByRole('alert')).toHaveTextContent('Not saved');
  // Nor does a dialog that opens while the message shows.
  await dialog.rerender(<Dialog open={false}>Password</Dialog>);
  await dialog.rerender(<Dialog open>Password</Dialog>);
  await expect.element(page.getByRole('alert')).toHaveTextContent('Not saved');
});
