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
  const pressEnter = (isComposing: boolean) =>
    field.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, isComposing }));
  pressEnter(true);
  expect(search).not.toHaveBeenCalled();
  pressEnter(false);
  expect(search).toHaveBeenCalledOnce();
});
