/*
 * Checks drafts from two sides: through a form on the screen, and through the storage entry that
 * the form shares with the test.
 */
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { renderInApp } from '../../../dev/api/renderInApp';
import { dispatchIntegrationEvent } from '../../core/bridge/bridge';
import { openDraft } from '../../core/storage/openDraft';
import { useDraftForm } from './useDraftForm';

/**
 * Name and member must match what the form opens, or its field would start empty.
 */
const stored = openDraft('note', 'member-2');

test('a draft goes when the app may close the screen, and is there again when somebody stays', async () => {
  stored.write({ text: 'See you' });
  const { screen } = await renderInApp(<NoteForm />);
  const field = screen.getByRole('textbox');
  await expect.element(field).toHaveValue('See you');
  await field.fill('See you at 5');
  // The form answers this with an unmount event, still within the dispatch, and `useDraft` deletes
  // the entry on that event.
  dispatchIntegrationEvent('global:unmountIfCan');
  expect(stored.read()).toBeUndefined();
  // The key press reaches the document, where `useDraft` waits for it to write its latest value
  // back.
  await userEvent.keyboard('{Tab}');
  expect(stored.read()).toEqual({ text: 'See you at 5' });
});

test('what was typed before a release is there when the page loads anew, and goes for good once it is sent', () => {
  // Spelled out by hand, so that a changed key or encoding in `openDraft` fails here.
  sessionStorage.setItem('draft:member-2:note', '"See you"');
  expect(stored.read()).toBe('See you');
  stored.write();
  expect(stored.read()).toBeUndefined();
});

function NoteForm() {
  const { register } = useDraftForm('note', { defaultValues: { text: '' } });
  return <input {...register('text')} />;
}
