/*
 * Runs the terms page against a simulated server and records the events that it sends to the host.
 * The tests check both sides: which events were heard, and which calls other than GET went out.
 */
import { HttpResponse } from 'msw';
import { expect, onTestFinished, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import { listenToEvents } from '../../../core/bridge/bridge';
import { TermsOfServiceStandalone } from './TermsOfServiceStandalone';

test('nobody agrees to terms that are not there; a retry brings them', async () => {
  const told: string[] = [];
  const stopListening = listenToEvents({
    'termsOfServiceStandalone:unmount': () => told.push('unmount'),
    'termsOfServiceStandalone:logout': () => told.push('logout'),
  });
  onTestFinished(stopListening);
  // While this is a list, the override answers with it. Once it is undefined the handler returns
  // nothing, and msw goes on to the next handler that matches, which has terms.
  let documents: [] | undefined = [];
  const { api, screen } = await renderInApp(<TermsOfServiceStandalone />, 'theo', {}, (standIn) =>
    standIn.override(
      rest.get('legaldocument/', () => documents && HttpResponse.json({ records: documents })),
    ),
  );
  const refresh = screen.getByRole('button', { name: 'Refresh' });
  await expect.element(refresh).toBeVisible();
  // `query()` doesn't wait, so this check has to follow the wait for the Refresh button. Earlier,
  // the button could be missing just because the page was still loading.
  expect(screen.getByRole('button', { name: 'Agree' }).query()).toBeNull();

  documents = undefined;
  await refresh.click();
  await screen.getByRole('button', { name: 'Sign out' }).click();
  expect(told).toEqual(['logout']);
  // Signing out must not count as agreeing, so nothing but reads has gone out so far.
  expect(api.requests.filter(({ method }) => method !== 'GET')).toEqual([]);

  const agree = screen.getByRole('button', { name: 'Agree' });
  // The button is off until the text has been scrolled to its end.
  await expect.element(agree).toBeDisabled();
  const text = screen.getByTestId('tos-text').element();
  text.scrollTo(0, text.scrollHeight);
  // A failed acknowledgement must show an error and leave the page open, hence no `unmount` in
  // `told` yet.
  api.conditions = ['500@acknowledge'];
  await agree.click();
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  expect(told).toEqual(['logout']);

  api.conditions = [];
  await agree.click();
  await expect.poll(() => told).toEqual(['logout', 'unmount']);
  expect(api.requests.at(-1)?.path).toBe('legaldocument/terms-2026/acknowledge');
});

test('terms without an id are agreed to without a call', async () => {
  let isOver = false;
  onTestFinished(
    listenToEvents({
      'termsOfServiceStandalone:unmount': () => {
        isOver = true;
      },
    }),
  );
  const { api, screen } = await renderInApp(<TermsOfServiceStandalone />, 'theo', {}, (standIn) =>
    standIn.override(
      rest.get('legaldocument/', () => HttpResponse.json({ records: [{ content: 'Be kind' }] })),
    ),
  );
  // Nothing scrolls here: terms this short have to enable the button by themselves.
  await screen.getByRole('button', { name: 'Agree' }).click();
  await expect.poll(() => isOver).toBe(true);
  expect(api.requests.filter(({ method }) => method !== 'GET')).toEqual([]);
});
