/*
 * Checks when the snackbar reports a deletion as final and when as taken back. Each case deletes
 * Ada, presses the listed buttons, and looks at the events just before and just after the time to
 * undo ends. The page is gone by the second look, so the pending action has to outlive its
 * component.
 */
import { StrictMode, useState } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { startTexts } from '../../i18n/startTexts';
import { ThemeProviders } from '../theme/ThemeProviders';
import { UNDO_TIME_TO_THINK_MS, UndoSnackbar } from './UndoSnackbar';

beforeEach(async () => {
  await startTexts();
  // The clock stands still unless the test moves it, so slow clicks use up none of the 3500 ms.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => void vi.useRealTimers());

test.each([
  { after: 'no answer', press: [], happened: ['Ada is gone'] },
  { after: '"Undo"', press: ['Undo'], happened: ['Ada is back'] },
  { after: 'a tap elsewhere', press: ['Elsewhere'], happened: ['Ada is gone'] },
  {
    after: 'a second deletion',
    press: ['Elsewhere', 'Delete Bo'],
    happened: ['Ada is gone', 'Bo is gone'],
  },
])('after $after: $happened', async ({ press, happened }) => {
  const events: string[] = [];
  const screen = await render(<People report={(event) => events.push(event)} />);
  await screen.getByRole('button', { name: 'Delete Ada' }).click();
  await expect.element(screen.getByRole('alert')).toHaveTextContent('Deleted');
  for (const name of press) await screen.getByRole('button', { name }).click();
  // At 3499 ms only an undo may have reported: `Ada is back` passes the filter, and the other
  // cases expect an empty list.
  vi.advanceTimersByTime(UNDO_TIME_TO_THINK_MS - 1);
  expect(events).toEqual(happened.filter((event) => event.includes('back')));
  await screen.unmount();
  // After a second deletion both timers end in this millisecond, since no time passed between the
  // clicks. They run in the order they were set: Ada, then Bo.
  vi.advanceTimersByTime(1);
  expect(events).toEqual(happened);
});

/**
 * `action` keeps the name from its own render, so Ada is still reported once `deleted` is empty or
 * Bo. `StrictMode` runs effects twice on mounting.
 */
function People({ report }: { report: (event: string) => void }) {
  const [deleted, setDeleted] = useState('');
  return (
    <StrictMode>
      <ThemeProviders>
        {['Ada', 'Bo'].map((name) => (
          <button key={name} type="button" onClick={() => setDeleted(name)}>
            Delete {name}
          </button>
        ))}
        <button type="button">Elsewhere</button>
        <UndoSnackbar
          isShown={Boolean(deleted)}
          label="Deleted"
          action={() => report(`${deleted} is gone`)}
          onActionUndone={() => report(`${deleted} is back`)}
          close={() => setDeleted('')}
        />
      </ThemeProviders>
    </StrictMode>
  );
}
