/*
 * Checks which handler a key press reaches in the confirm dialog, and which buttons it draws. Each
 * test goes through one helper that sets up texts, app context and theme for the phone or the
 * console. The handlers passed in matter twice: they receive the calls, and their presence alone
 * decides on the buttons.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { AppContext, type AppContextValue } from '../../core/session/AppContext';
import { startTexts } from '../../i18n/startTexts';
import { ThemeProviders } from '../theme/ThemeProviders';
import { ConfirmDialog, type ConfirmDialogProps } from './ConfirmDialog';

/**
 * The cast lets a context with nothing but `isConsole` pass, so whatever is rendered here may read
 * no other field of it. The texts are loaded first, for "OK" is looked up by its translated name.
 */
async function renderDialog(props: Partial<ConfirmDialogProps>, isConsole = false) {
  await startTexts();
  return render(
    <AppContext value={{ isConsole } as AppContextValue}>
      <ThemeProviders themeName={isConsole ? 'console' : 'mobile'}>
        <ConfirmDialog isOpen title="Leave?" {...props} />
      </ThemeProviders>
    </AppContext>,
  );
}

test.each([
  { given: 'no way to close', handlers: ['onCancel'], called: 'onCancel' },
  { given: 'a way to close', handlers: ['onCancel', 'onClose'], called: 'onClose' },
])('Escape calls $called in a dialog with $given', async ({ handlers, called }) => {
  // Turns the names into mocks: `['onCancel', 'onClose']` becomes an object with both, ready to
  // spread as props.
  const props = Object.fromEntries(handlers.map((name) => [name, vi.fn()]));
  const screen = await renderDialog(props);
  await expect.element(screen.getByRole('dialog', { name: 'Leave?' })).toBeVisible();
  await userEvent.keyboard('{Escape}');
  for (const [name, handler] of Object.entries(props)) {
    // In the second row this also proves that `onCancel` stays silent once there is an `onClose`.
    expect(handler).toHaveBeenCalledTimes(name === called ? 1 : 0);
  }
});

test('on the console Enter approves at once', async () => {
  const onApprove = vi.fn();
  const screen = await renderDialog({ onApprove, onCancel: vi.fn() }, true);
  // Enter presses the focused button, so the focus has to have arrived first.
  await expect.element(screen.getByRole('button', { name: 'OK' })).toHaveFocus();
  await userEvent.keyboard('{Enter}');
  expect(onApprove).toHaveBeenCalledOnce();
});

test('only the actions that are there have a button', async () => {
  const screen = await renderDialog({ onApprove: vi.fn(), approveText: 'Leave' });
  // The locator accepts a single match, so a cancel button beside it would fail the test.
  await expect.element(screen.getByRole('button')).toHaveTextContent('Leave');
});
