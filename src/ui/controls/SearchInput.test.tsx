/*
 * Sends hand-made Enter presses to a rendered search field and counts the searches: the two that
 * belong to character picking must cause none, the plain one exactly one.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ThemeProviders } from '../theme/ThemeProviders';
import { SearchInput } from './SearchInput';

test('Enter searches, but not while it picks the characters of a Japanese word', async () => {
  const search = vi.fn();
  const screen = await render(
    <ThemeProviders>
      <SearchInput value="シフト" onChange={() => {}} onSend={search} />
    </ThemeProviders>,
  );
  await expect.element(screen.getByRole('textbox')).toBeVisible();
  const field = screen.getByRole('textbox').element();
  // The event has to bubble, since React listens at the root and not on the field itself.
  const pressEnter = (how: KeyboardEventInit) =>
    field.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, ...how }));
  pressEnter({ isComposing: true });
  // As WebKit reports it.
  pressEnter({ keyCode: 229 });
  expect(search).not.toHaveBeenCalled();
  // The mock is not reset, so the count below covers all three presses.
  pressEnter({ keyCode: 13 });
  expect(search).toHaveBeenCalledOnce();
});
