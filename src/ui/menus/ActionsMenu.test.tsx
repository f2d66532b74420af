/*
 * Renders the real menu in a browser, picks its second action and checks that the menu has gone by
 * the time a timer started in that action runs.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { startTexts } from '../../i18n/startTexts';
import { ThemeProviders } from '../theme/ThemeProviders';
import { ActionsMenu } from './ActionsMenu';

test('the menu has gone when its action opens something, and the button has the focus again', async () => {
  await startTexts();
  const menusLeft: number[] = [];
  const items = [
    { text: 'edit', handleClick: () => {} },
    {
      text: 'delete',
      // The count is taken in a later task, as the closing is only requested before the action
      // runs.
      handleClick: () => setTimeout(() => menusLeft.push(screen.getByRole('menu').elements().length)),
    },
  ];
  const screen = await render(
    <ThemeProviders>
      <ActionsMenu small items={items} />
    </ThemeProviders>,
  );
  const button = screen.getByRole('button', { name: 'More options' });
  await button.click();
  await screen.getByRole('menuitem', { name: 'delete' }).click();
  // An empty array differs from [0], so the poll waits for the timer; a menu still there would
  // give [1].
  await expect.poll(() => menusLeft).toEqual([0]);
  await expect.element(button).toHaveFocus();
});
