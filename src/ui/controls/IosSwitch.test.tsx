/*
 * Works two switches with the keyboard alone, one of them disabled, and checks which changes are
 * reported.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { ThemeProviders } from '../theme/ThemeProviders';
import { IosSwitch } from './IosSwitch';

test('the keyboard turns the switch, and passes over one that is disabled', async () => {
  const change = vi.fn();
  await render(
    <ThemeProviders>
      <IosSwitch label="Locked" disabled onChange={change} />
      <IosSwitch label="News" onChange={(_, checked) => change(checked)} />
    </ThemeProviders>,
  );
  // One Tab has to reach "News". Both switches report to the same mock, so a change of "Locked"
  // would show up as well.
  await userEvent.keyboard('{Tab} ');
  await userEvent.keyboard(' ');
  expect(change.mock.calls).toEqual([[true], [false]]);
});
