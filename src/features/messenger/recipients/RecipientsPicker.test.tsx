import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { RecipientsPicker } from './RecipientsPicker';

test('who searches for the same person again isn’t told that there is nobody before the answer has come', async () => {
  const { api, screen } = await renderInApp(
    <RecipientsPicker id="to" displayType="chat" autocompleteValue={[]} onChange={() => {}} />,
    'dana',
  );
  const field = screen.getByRole('combobox');
  await field.fill('Luis');
  await expect.element(screen.getByRole('option', { name: /Luis/ })).toBeVisible();
  await expect.element(screen.getByRole('status').getByText('1 result')).toBeInTheDocument();
  await field.fill('');
  api.conditions = ['silent@users/search'];
  await field.fill('Luis');
  await expect.poll(() => api.requests.filter(({ path }) => path.endsWith('users/search')).length).toBe(2);
  await expect.element(screen.getByText('Loading...').last()).toBeVisible();
});

test('two quick taps on the field open its list', async () => {
  const { screen } = await renderInApp(
    <RecipientsPicker id="to" displayType="chat" autocompleteValue={[]} onChange={() => {}} />,
  );
  await userEvent.dblClick(screen.getByRole('combobox'));
  await expect.element(screen.getByText('Type a name to find people or groups')).toBeVisible();
});
