/*
 * Tests the two hooks that open dialogs from code, with small dialogs and buttons made for it. A
 * button opens a dialog through a loader, and the awaited answer lands in a mock. Covered are an
 * answer, a loader that fails, a double tap, and a dialog whose opener disappears.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { renderInApp } from '../../../dev/api/renderInApp';
import { Button } from '../buttons/Button';
import { ConfirmDialog } from './ConfirmDialog';
import { type DialogProps, useOpenDialog } from './useOpenDialog';
import { useOwnDialog } from './useOwnDialog';

const LeaveDialog = ({ name, isOpen, close }: { name: string } & DialogProps<'left'>) => (
  <ConfirmDialog
    isOpen={isOpen}
    title={`Leave ${name}?`}
    approveText="Leave"
    onApprove={() => close('left')}
    onCancel={() => close()}
  />
);

interface AskButtonProps {
  load: () => Promise<typeof LeaveDialog>;
  note: (answer?: 'left') => void;
}

function AskButton({ load, note }: AskButtonProps) {
  const openDialog = useOpenDialog();
  // Notes whatever the promise brings, including the `undefined` of a cancelled or failed dialog.
  return <Button label="Ask" onClick={async () => note(await openDialog(load, { name: 'Bakers' }))} />;
}

test('a dialog answers, also after another screen has left the page', async () => {
  const note = vi.fn();
  const { screen } = await renderInApp(<AskButton load={async () => LeaveDialog} note={note} />);
  const other = await renderInApp(<p>All chats</p>);
  await expect.element(other.screen.getByText('All chats')).toBeVisible();
  // Taking the second screen away must leave the first one able to open and close dialogs of its
  // own.
  await other.screen.unmount();
  await screen.getByRole('button', { name: 'Ask' }).click();
  await screen.getByRole('button', { name: 'Leave' }).click();
  // Polls, because the answer passes through a promise and may come after the click has returned.
  await expect.poll(() => note).toHaveBeenCalledExactlyOnceWith('left');
  await expect.element(screen.getByRole('dialog')).not.toBeInTheDocument();
});

test('a dialog whose code does not arrive says so', async () => {
  const note = vi.fn();
  const fail = () => Promise.reject(new Error('No signal'));
  const { screen } = await renderInApp(<AskButton load={fail} note={note} />);
  await screen.getByRole('button', { name: 'Ask' }).click();
  await expect.element(screen.getByRole('alert')).toHaveTextContent('Please check your internet connection');
  // A failed load resolves like a cancel instead of throwing, so callers need no `catch`.
  expect(note).toHaveBeenCalledWith(undefined);
});

function LeaveButton({ leave }: { leave: () => void }) {
  const open = useOwnDialog();
  return <Button label="Leave chat" onClick={() => open(async () => ExitDialog, { leave })} />;
}

/**
 * Never calls `close`. It can only go when the button that opened it leaves the page, which is
 * what the test relies on.
 */
const ExitDialog = ({ leave, isOpen }: { leave: () => void } & DialogProps<void>) => (
  <ConfirmDialog isOpen={isOpen} title="Sure?" approveText="Yes" onApprove={leave} />
);

function Chat() {
  const [hasLeft, setHasLeft] = useState(false);
  return hasLeft ? <p>All chats</p> : <LeaveButton leave={() => setHasLeft(true)} />;
}

test('two quick taps open one dialog, which goes with what opened it', async () => {
  const { screen } = await renderInApp(<Chat />);
  const button = screen.getByRole('button', { name: 'Leave chat' });
  await expect.element(button).toBeVisible();
  // Clicks the bare element, since the locator's click would wait for a button that the first
  // dialog may already cover.
  const element = button.element() as HTMLElement;
  element.click();
  element.click();
  // This also proves there is one dialog: two would offer two "Yes" buttons, and the locator would
  // refuse.
  await screen.getByRole('button', { name: 'Yes' }).click();
  await expect.element(screen.getByText('All chats')).toBeVisible();
  await expect.element(screen.getByRole('dialog')).not.toBeInTheDocument();
});
