/*
 * Plays the host that asks a form whether it may close the screen, and reads the form's answer
 * from the unmount event.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { dispatchIntegrationEvent, listenToEvents } from '../../core/bridge/bridge';
import { useUnmountAwareForm } from './useUnmountAwareForm';

test('the host learns whether closing the screen would lose input', async () => {
  const unmount = vi.fn();
  const stopListening = listenToEvents({ 'global:unmount': unmount });
  const askForAnswer = () => {
    dispatchIntegrationEvent('global:unmountIfCan');
    // Dispatching is synchronous, so the last call already holds the answer to this question.
    return unmount.mock.lastCall?.[0];
  };
  const screen = await render(<NameForm />);
  const field = screen.getByRole('textbox');

  expect(askForAnswer()).toBe(false);
  await field.fill('Joe');
  expect(askForAnswer()).toBe(true);
  // Dirty means different from the defaults, not touched: "Jo" is the default again.
  await field.fill('Jo');
  expect(askForAnswer()).toBe(false);
  await field.fill('Joe');
  await screen.getByRole('button', { name: 'Save' }).click();
  // Saving resets the form to the saved values, so "Joe" is now the default.
  expect(askForAnswer()).toBe(false);

  await screen.unmount();
  askForAnswer();
  // Four questions came while the form was mounted. The fifth gets no answer, which only the count
  // can show, as `lastCall` would still hold the fourth.
  expect(unmount).toHaveBeenCalledTimes(4);
  stopListening();
});

function NameForm() {
  const { register, handleSubmit, reset } = useUnmountAwareForm({ defaultValues: { name: 'Jo' } });
  return (
    <form onSubmit={handleSubmit((saved) => reset(saved))}>
      <input {...register('name')} />
      <button type="submit">Save</button>
    </form>
  );
}
