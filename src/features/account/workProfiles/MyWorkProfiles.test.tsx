/*
 * Plays the list of employers against a simulated server, mostly as `noa`, who has several jobs
 * and a pending engagement. What the page tells the host is collected by `listen` as short lines,
 * so one comparison covers the content, order and number of events. `api.conditions` makes calls
 * fail, and `api.records` changes what later answers hold. Intervals are faked in all tests,
 * timeouts only where a test measures a delay.
 */
import { HttpResponse } from 'msw';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { comeBackAfter } from '../../../../dev/api/comeBackAfter';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import { dispatchIntegrationEvent, listenToEvents } from '../../../core/bridge/bridge';
import { MyWorkProfiles } from './MyWorkProfiles';

// The seconds between two questions to the server pass when a test says so: a busy machine may need them to draw.
beforeEach(() => void vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] }));
// Runs after a failed test too, so no faked clock reaches the next one.
afterEach(() => void vi.useRealTimers());

/** What the host hears, oldest first. */
function listen() {
  const heard: string[] = [];
  const stopListening = listenToEvents({
    'my-work-profiles:open-employment': ({ enterpriseId }) => heard.push(`open ${enterpriseId}`),
    'my-work-profiles:sso-redirect': (address) => heard.push(`sign in at ${address}`),
    'myWorkProfiles:employmentsUpdated': () => heard.push('updated'),
  });
  // Without this, the listeners would outlive the test and go on collecting the events of later
  // ones.
  onTestFinished(stopListening);
  return heard;
}

test('the app switches a second after the tap, so that the person sees where to', async () => {
  const { screen } = await renderInApp(<MyWorkProfiles />, 'noa');
  const heard = listen();
  const mill = screen.getByRole('button', { name: 'Old Mill Coffee' });
  await expect.element(mill).toBeVisible();
  // Timeouts are faked only once the list is drawn, because waiting for it needs real ones.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  // The element's own click takes effect at once. The locator's `click` is asynchronous and would
  // have to finish while the clock stands still.
  (mill.element() as HTMLElement).click();
  // Checks the exact limit: nothing after 999 ms, the switch with one more.
  vi.advanceTimersByTime(999);
  expect(heard).toEqual([]);
  vi.advanceTimersByTime(1);
  expect(heard).toEqual(['open ent-mill']);
  // `expect.element` retries over time, so the real clock has to be back before it.
  vi.useRealTimers();
  await expect.element(screen.getByRole('dialog', { name: 'Old Mill Coffee' })).toBeVisible();
  // An app that couldn't switch shows the same page again.
  comeBackAfter(3_600_000);
  await expect.element(screen.getByRole('dialog')).not.toBeInTheDocument();
});

test('a job that has come since is there for whoever looks again later, and the app switches to a new one by itself only once', async () => {
  const { api, screen } = await renderInApp(<MyWorkProfiles newEmploymentEnterpriseId="ent-mill" />, 'noa');
  const heard = listen();
  // No tap comes before this: the prop alone opens the job.
  await expect.poll(() => heard).toEqual(['open ent-mill']);
  const noa = api.records.people.find(({ userName }) => userName === 'noa');
  noa?.otherJobs?.push({ businessId: 'loc-bar', enterprise: { displayName: 'Harbour Bar' } });
  comeBackAfter(3_600_000);
  await expect.element(screen.getByRole('button', { name: 'Harbour Bar' })).toBeVisible();
  // Longer than the second between a tap and its switch, so a repeated switch would have been
  // heard by now. Only intervals are faked here, so this timeout is real.
  await new Promise((resolve) => setTimeout(resolve, 1100));
  expect(heard).toEqual(['open ent-mill']);
});

test('when the sign-in at an employer leads nowhere, the list says so and is back', async () => {
  const { api, screen } = await renderInApp(<MyWorkProfiles />, 'noa');
  const heard = listen();
  const lighthouse = screen.getByRole('button', { name: 'Lighthouse Hotels' });
  // Plays the host's word that the sign-in at the employer is done.
  const finishSignIn = () => dispatchIntegrationEvent('myWorkProfiles:ssoLoginSuccess');
  await lighthouse.click();
  // This employer wants a sign-in of its own, so an address goes out and no `open` yet.
  expect(heard).toEqual(['sign in at https://lighthouse.example/mobile-sso']);
  // Whoever leaves the employer's sign-in page is back at the list.
  await screen.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  // The second try ends with the page's visibility event instead of the Close button. Both have to
  // take the dialog away.
  await lighthouse.click();
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(screen.getByRole('dialog')).not.toBeInTheDocument();
  // The sign-in itself succeeds, but the call after it fails. No switch may follow, and the same
  // employer can be tapped again.
  api.conditions = ['500@relogin'];
  finishSignIn();
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  await expect.element(lighthouse).toBeVisible();

  api.conditions = [];
  await lighthouse.click();
  finishSignIn();
  await expect.poll(() => heard.at(-1)).toBe('open ent-lighthouse');
});

test('after the sign-in at an employer of two jobs, the one that was tapped opens', async () => {
  const opened = vi.fn();
  onTestFinished(listenToEvents({ 'my-work-profiles:open-employment': opened }));
  const { screen } = await renderInApp(<MyWorkProfiles />, 'noa', {}, ({ records }) => {
    const noa = records.people.find(({ userName }) => userName === 'noa');
    const lighthouse = noa?.otherJobs?.at(-1);
    // A copy of the last job with another `businessId` and name. Looking the job up by its
    // employer alone could open the wrong one.
    const bar = { ...lighthouse, businessId: 'loc-bar', enterprise: { displayName: 'Lighthouse Bar' } };
    noa?.otherJobs?.push(bar);
  });
  await screen.getByRole('button', { name: 'Lighthouse Bar' }).click();
  dispatchIntegrationEvent('myWorkProfiles:ssoLoginSuccess');
  await expect.poll(() => opened.mock.calls[0]?.[0].businessId).toBe('loc-bar');
});

test('a new answer of an employer brings the new job; once none is awaited, nothing asks any more', async () => {
  const { api, screen } = await renderInApp(<MyWorkProfiles />, 'noa');
  const heard = listen();
  await expect.element(screen.getByText('Waiting for manager approval')).toBeVisible();
  const countQuestions = () =>
    api.requests.filter(({ path }) => path.endsWith('tavrinprofileDetails/me')).length;

  // A failed question must leave the list as it was and tell the host nothing.
  api.conditions = ['500@tavrinprofileDetails'];
  vi.advanceTimersByTime(5000);
  // One question from loading the page, one from the five seconds that have just passed.
  await expect.poll(countQuestions).toBe(2);
  await expect.element(screen.getByText('Dockside Diner')).toBeVisible();
  expect(heard).toEqual([]);

  api.conditions = [];
  // The employer has answered: the engagement is gone and a job has taken its place.
  api.records.pendingEngagements = [];
  const noa = api.records.people.find(({ userName }) => userName === 'noa');
  noa?.otherJobs?.push({
    businessId: 'loc-dockside',
    enterprise: { name: 'dockside', displayName: 'Dockside Diner & Bar' },
  });
  await expect
    .poll(() => {
      // Each round moves the clock by another five seconds, so the page asks again until an answer
      // with the new job is in. The comparison also proves that `updated` is told once, not per
      // question.
      vi.advanceTimersByTime(5000);
      return heard;
    })
    .toEqual(['updated']);
  await expect.element(screen.getByText('Dockside Diner & Bar')).toBeVisible();
  const asked = countQuestions();
  // At one question every five seconds, a minute would bring twelve more. With no engagement
  // pending, the count must not move.
  vi.advanceTimersByTime(60_000);
  expect(countQuestions()).toBe(asked);
});

test.each([
  { isAsked: false, shows: 'Add the companies you work for.' },
  { isAsked: true, shows: 'Dockside Diner' },
])('somebody without a job sees "$shows"', async ({ isAsked, shows }) => {
  // Both cases take the employer away from `luis`. With `isAsked` false the profile details are
  // empty too, so no engagement is left and the banner shows; otherwise the pending one is listed.
  const { screen } = await renderInApp(<MyWorkProfiles />, 'luis', {}, (api) => {
    const luis = api.records.people.find(({ userName }) => userName === 'luis');
    if (luis) luis.isWithoutEmployer = true;
    if (!isAsked) api.override(rest.get('user/tavrinprofileDetails/me', () => HttpResponse.json({})));
  });
  await expect.element(screen.getByText(shows)).toBeVisible();
  await expect.element(screen.getByRole('button', { name: 'Add employer' })).toBeVisible();
});
