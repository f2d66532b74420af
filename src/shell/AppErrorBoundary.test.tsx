import Dialog from '@mui/material/Dialog';
import { useCallback, useEffect, useState } from 'react';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { renderInApp } from '../../dev/api/renderInApp';
import { allAnswered } from '../../dev/api/testApi';
import { useAppContext } from '../core/session/AppContext';
import { useAppErrorWhile } from '../core/session/useAppErrorWhile';
import { ConnectionNotice } from '../ui/feedback/ConnectionNotice';

const offline = page.getByText('Please check your internet connection and try again.');
const refresh = page.getByRole('button', { name: 'Refresh' });

function Poll({ isQuiet = false }) {
  const { api, quietApi } = useAppContext();
  const poll = () => (isQuiet ? quietApi : api).get('v1/newsfeed').catch(() => {});
  return (
    <button type="button" onClick={poll}>
      {isQuiet ? 'Poll quietly' : 'Poll'}
    </button>
  );
}

test('an error covers an open dialog, and both come back as they were', async () => {
  const { api } = await renderInApp(
    <Dialog open>
      <input aria-label="Note" />
      <Poll />
    </Dialog>,
  );
  await userEvent.fill(page.getByLabelText('Note'), 'Order more flour');
  await allAnswered(api);
  api.conditions = ['offline'];
  await userEvent.click(page.getByRole('button', { name: 'Poll' }));
  await expect.element(offline).toBeVisible();
  await expect.element(page.getByLabelText('Note')).not.toBeVisible();

  api.conditions = [];
  await userEvent.click(refresh);
  await expect.element(page.getByLabelText('Note')).toBeVisible();
  await expect.element(page.getByLabelText('Note')).toHaveValue('Order more flour');
});

test('content stays readable below a notice, which goes when a call succeeds again', async () => {
  const { api } = await renderInApp(
    <>
      <ConnectionNotice />
      <p>Bread of the day</p>
      <Poll />
      <Poll isQuiet />
    </>,
  );
  await expect.element(page.getByText('Bread of the day')).toBeVisible();
  await allAnswered(api);
  api.conditions = ['offline'];
  await userEvent.click(page.getByRole('button', { name: 'Poll quietly' }));
  await expect.element(offline).not.toBeInTheDocument();
  await userEvent.click(page.getByRole('button', { name: 'Poll', exact: true }));
  await expect.element(offline).toBeVisible();
  await expect.element(page.getByText('Bread of the day')).toBeVisible();
  api.conditions = [];
  await userEvent.click(page.getByRole('button', { name: 'Poll quietly' }));
  await expect.element(offline).not.toBeInTheDocument();
});

function Devices() {
  const { api } = useAppContext();
  const [state, setState] = useState<'loading' | 'failed' | 'loaded'>('loading');
  const load = useCallback(
    () =>
      api.get('business/switches').then(
        () => setState('loaded'),
        () => setState('failed'),
      ),
    [api],
  );
  useEffect(() => void load(), [load]);
  useAppErrorWhile(state === 'failed', load);
  return (
    <label>
      {state}
      <input />
    </label>
  );
}

test('a screen that can’t do without its data says so until a refresh brings them', async () => {
  const { api } = await renderInApp(<Devices />, 'luis', { needsSwitches: false }, (api) => {
    api.conditions = ['500@switches'];
  });
  const message = page.getByText('Something went wrong. Please try again.');
  await expect.element(message).toBeVisible();
  await userEvent.click(refresh);
  await allAnswered(api);
  await expect.element(message).toBeVisible();
  api.conditions = [];
  await userEvent.click(refresh);
  await expect.element(page.getByLabelText('loaded')).toBeVisible();
});
