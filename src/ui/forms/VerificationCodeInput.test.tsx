/*
 * Types or pastes codes into `VerificationCodeInput` and compares every code it reports, in order.
 * Keys go to whichever box has the focus, so each case also checks how the focus moves.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { startTexts } from '../../i18n/startTexts';
import { ThemeProviders } from '../theme/ThemeProviders';
import { VerificationCodeInput } from './VerificationCodeInput';

// In the second case the focus stays on the sixth box after 123456. Two arrows lead to the fourth,
// where 0 replaces 4: 123056.
test.each([
  { how: 'typed, with a slip', keys: '12x3456', codes: ['123456'] },
  { how: 'corrected in one place', keys: '123456{ArrowLeft}{ArrowLeft}0', codes: ['123456', '123056'] },
  { how: 'wiped and typed again', keys: '123456{Backspace}{Backspace}78', codes: ['123456', '123478'] },
  { how: 'typed again', keys: `123456${'{ArrowLeft}'.repeat(5)}123456`, codes: ['123456', '123456'] },
  { how: 'sent again with its last digit', keys: '1234566', codes: ['123456', '123456'] },
  { how: 'pasted after a first digit', keys: '1', pasted: ' 123 456 ', codes: ['123456'] },
  { how: 'pasted in part', keys: '12', pasted: '3456', codes: ['123456'] },
])('a code $how', async ({ keys, pasted, codes }) => {
  await startTexts();
  const onComplete = vi.fn();
  const screen = await render(
    <ThemeProviders>
      <VerificationCodeInput onComplete={onComplete} />
    </ThemeProviders>,
  );
  // Keys sent before the first box has the focus would be lost.
  await expect.element(screen.getByRole('textbox', { name: '1/6' })).toHaveFocus();
  await userEvent.keyboard(keys);
  if (pasted) {
    const clipboardData = new DataTransfer();
    clipboardData.setData('text', pasted);
    // Pastes into the box that the typed keys have led to; `bubbles` lets the event reach React's
    // listener at the root.
    document.activeElement?.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true }));
  }
  // Each call has one argument, so `flat` gives a plain list of codes.
  await expect.poll(() => onComplete.mock.calls.flat()).toEqual(codes);
});
