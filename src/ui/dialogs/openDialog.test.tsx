/*
 * Opens small confirm dialogs inside a rendered app and checks both what the caller gets back and
 * what is left on the screen. Two tests call `openDialog` directly, one with a loader that
 * succeeds and one with a loader that rejects. The last goes through `useOwnDialog`, where the
 * component that opened the dialog also decides how long it lives.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { renderInApp } from '../../../dev/api/renderInApp';
import { Button } from '../buttons/Button';
import { ConfirmDialog } from './ConfirmDialog';
import { type DialogProps, openDialog } from './openDialog';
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

test('a dialog answers', async () => {
  const { screen } = await renderInApp(<p>Chat</p>);
  await expect.element(screen.getByText('Chat')).toBeVisible();
  // Not awaited yet: the promise settles only when the dialog closes, so waiting here would hang
  // before the click.
  const answer = openDialog(async () => LeaveDialog, { name: 'Bakers' });
  await screen.getByRole('button', { name: 'Leave' }).click();
  expect(await answer).toBe('left');
  // The answer comes before the dialog is gone: `close` resolves, hides, and removes the host 300
  // ms later, so this check has to keep trying.
  await expect.element(screen.getByRole('dialog')).not.toBeInTheDocument();
});

test('a dialog whose code does not arrive says so', async () => {
  const { screen } = await renderInApp(<p>Chat</p>);
  await expect.element(screen.getByText('Chat')).toBeVisible();
  // `openDialog` catches the rejected load, so the caller gets undefined and needs no `catch`.
  expect(await openDialog(() => Promise.reject(new Error('No signal')), {})).toBeUndefined();
  await expect.element(screen.getByRole('alert')).toHaveTextContent('Please check your internet connection');
});

function LeaveButton({ leave }: { leave: () => void }) {
  const open = useOwnDialog();
  return <Button label="Leave chat" onClick={() => open(async () => ExitDialog, { leave })} />;
}

/**
 * It never calls `close`. Approving only makes `Chat` drop the button, and the abort signal from
 * that unmount has to end the dialog.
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
  const element = button.element() as HTMLElement;
  // Both clicks run in one go, before a dialog can show. The second finds `isBusy` set; with two
  // dialogs, the locator for "Yes" would match twice and fail.
  element.click();
  element.click();
  await screen.getByRole('button', { name: 'Yes' }).click();
  await expect.element(screen.getByText('All chats')).toBeVisible();
  await expect.element(screen.getByRole('dialog')).not.toBeInTheDocument();
});
