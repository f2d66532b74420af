/*
 * Double-clicks a button whose first click changes its label and adds another action, and checks
 * that the second click is refused while one guard outlives another.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { guardTaps, noteTap } from './guardTaps';

test('a second tap never reaches what has come to light, also after another screen has left the page', async () => {
  const leave = guardTaps();
  onTestFinished(guardTaps());
  leave();
  const close = vi.fn();
  const back = document.body.appendChild(document.createElement('button'));
  back.textContent = 'Back';
  back.addEventListener('click', (event) => {
    // Noted while the label is still "Back", so that the change counts.
    noteTap(event);
    back.textContent = 'Close';
    back.addEventListener('click', close);
  });
  onTestFinished(() => back.remove());
  await userEvent.dblClick(back);
  expect(close).not.toHaveBeenCalled();
});
