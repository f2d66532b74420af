import { expect, test } from 'vitest';
import { renderInApp } from '../../../dev/api/renderInApp';
import { ConfirmDialog } from './ConfirmDialog';
import { type DialogProps, openDialog } from './openDialog';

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
  const answer = openDialog(async () => LeaveDialog, { name: 'Bakers' });
  await screen.getByRole('button', { name: 'Leave' }).click();
  expect(await answer).toBe('left');
  await expect.element(screen.getByRole('dialog')).not.toBeInTheDocument();
});

test('a dialog whose code does not arrive says so', async () => {
  const { screen } = await renderInApp(<p>Chat</p>);
  await expect.element(screen.getByText('Chat')).toBeVisible();
  expect(await openDialog(() => Promise.reject(new Error('No signal')), {})).toBeUndefined();
  await expect.element(screen.getByRole('alert')).toHaveTextContent('Something went wrong');
});
