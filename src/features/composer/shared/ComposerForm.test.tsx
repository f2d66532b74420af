/*
 * Checks in a real browser that "Enter" submits the form from its button, but not from a text
 * field.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { ComposerForm } from './ComposerForm';

test('only its button sends a form, and not "Enter" in one of its lines', async () => {
  const submit = vi.fn();
  const { screen } = await renderInApp(
    <ComposerForm submit={submit} isBusy={false}>
      <input aria-label="Option 1" />
      <button type="submit">Post now</button>
    </ComposerForm>,
  );
  // Filling the field also focuses it, so the next key goes there.
  await userEvent.fill(screen.getByLabelText('Option 1'), 'yes');
  await userEvent.keyboard('{Enter}');
  expect(submit).not.toHaveBeenCalled();
  // Tab moves on to the button, where "Enter" counts as a click.
  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  expect(submit).toHaveBeenCalledOnce();
});
