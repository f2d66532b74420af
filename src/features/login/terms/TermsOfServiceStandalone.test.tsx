import { HttpResponse } from 'msw';
import { expect, onTestFinished, test, vi } from 'vitest';
import { comeBackAfter } from '../../../../dev/api/comeBackAfter';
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
  const { api, screen } = await renderInApp(<TermsOfServiceStandalone />, 'theo', {}, (standIn) =>
    standIn.conditions.push('500@legaldocument'),
  );
  const refresh = screen.getByRole('button', { name: 'Refresh' });
  await expect.element(refresh).toBeVisible();
  // The view with its Agree button is rendered only when there are terms, so a failed load leaves
  // just the retry.
  expect(screen.getByRole('button', { name: 'Agree' }).query()).toBeNull();

  api.conditions = [];
  await refresh.click();
  await screen.getByRole('button', { name: 'Sign out' }).click();
  // Signing out only dispatches an event, and nobody unmounts the page here, so the test can go on
  // with the same view.
  expect(told).toEqual(['logout']);
  expect(api.requests.filter(({ method }) => method !== 'GET')).toEqual([]);

  const agree = screen.getByRole('button', { name: 'Agree' });
  await expect.element(agree).toBeDisabled();
  const text = screen.getByTestId('tos-text').element();
  // Scrolling to the bottom brings the end marker of the text into view, which is what enables
  // Agree.
  text.scrollTo(0, text.scrollHeight);
  // A failed acknowledgement has to keep the person on the page: a message appears, no unmount is
  // told, and the button works again for the next try.
  api.conditions = ['500@acknowledge'];
  await agree.click();
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  expect(told).toEqual(['logout']);

  api.conditions = [];
  await agree.click();
  await expect.poll(() => told).toEqual(['logout', 'unmount']);
  expect(api.requests.at(-1)?.path).toBe('legaldocument/terms-2026/acknowledge');
});

test('whoever has agreed can do so again when the app shows the page for newer terms', async () => {
  const goOn = vi.fn();
  onTestFinished(listenToEvents({ 'termsOfServiceStandalone:unmount': goOn }));
  const { api, screen } = await renderInApp(<TermsOfServiceStandalone />, 'theo');
  const showTerms = (...records: object[]) =>
    api.override(rest.get('legaldocument/', () => HttpResponse.json({ records })));
  const agree = async () => {
    await expect.element(screen.getByTestId('tos-text')).toBeVisible();
    const text = screen.getByTestId('tos-text').element();
    text.scrollTo(0, text.scrollHeight);
    await screen.getByRole('button', { name: 'Agree' }).click();
  };
  await agree();
  await expect.poll(() => goOn).toHaveBeenCalledOnce();

  // The new id gives the view another key, so it mounts afresh: the text has to be read again, and
  // the busy state left by the first agreement is gone.
  showTerms({ objectId: 'terms-2028', content: '<p>Be kinder</p>' });
  comeBackAfter(10 * 60_000);
  await expect.element(screen.getByText('Be kinder')).toBeVisible();
  await agree();
  await expect.poll(() => goOn).toHaveBeenCalledTimes(2);
  expect(api.requests.at(-1)?.path).toBe('legaldocument/terms-2028/acknowledge');

  // An empty list leaves no terms to show, so the page reports unmount by itself: the third call
  // comes without a click.
  showTerms();
  comeBackAfter(20 * 60_000);
  await expect.poll(() => goOn).toHaveBeenCalledTimes(3);
});

test.each([
  { case: 'terms without an id', records: [{ content: 'Be kind' }] },
  { case: 'nothing to accept', records: null },
])('$case: the person goes on without a call', async ({ records }) => {
  const goOn = vi.fn();
  onTestFinished(listenToEvents({ 'termsOfServiceStandalone:unmount': goOn }));
  const { api, screen } = await renderInApp(<TermsOfServiceStandalone />, 'theo', {}, (standIn) =>
    standIn.override(rest.get('legaldocument/', () => HttpResponse.json({ records }))),
  );
  // Terms without an id are still shown and need the click; with null there is no button, and the
  // event comes from the effect.
  if (records) await screen.getByRole('button', { name: 'Agree' }).click();
  await expect.poll(() => goOn).toHaveBeenCalledOnce();
  expect(api.requests.filter(({ method }) => method !== 'GET')).toEqual([]);
});
