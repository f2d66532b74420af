import { HttpResponse } from 'msw';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { comeBackAfter } from '../../../../dev/api/comeBackAfter';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { refuse, rest } from '../../../../dev/api/rest';
import { dispatchIntegrationEvent, listenToEvents } from '../../../core/bridge/bridge';
import { MobileTimesheet } from './MobileTimesheet';

// In the pay period from December 20 to January 2.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-01-01T12:00:00-05:00') }));
afterEach(() => void vi.useRealTimers());

test('figures never stand under the dates of another pay period', async () => {
  const { api, screen } = await renderInApp(<MobileTimesheet />);
  await expect.element(screen.getByText('56.45')).toBeVisible();
  await expect.element(screen.getByRole('heading', { name: 'Dec 20, 2026 – Jan 2, 2027' })).toBeVisible();

  api.conditions = ['500@ta/timesheets/me'];
  await screen.getByRole('button', { name: 'Previous' }).click();
  await expect.element(screen.getByRole('heading', { name: 'Dec 6, 2026 – Dec 19, 2026' })).toBeVisible();
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  expect(screen.getByText('56.45').query()).toBeNull();

  api.conditions = [];
  await screen.getByText('Refresh').click();
  await expect.element(screen.getByText('60.53')).toBeVisible();
});

test.each([
  { trouble: 'does not load', answer: () => refuse('Down', 500) },
  { trouble: 'comes without its dates', answer: () => HttpResponse.json({ _metadata: { total: 1 } }) },
])('from a pay period that $trouble there is a way back, and none further on', async ({ answer }) => {
  const { api, screen } = await renderInApp(<MobileTimesheet />);
  await expect.element(screen.getByText('56.45')).toBeVisible();
  let isBroken = true;
  api.override(rest.get('ta/payPeriods', () => (isBroken ? answer() : undefined)));
  await screen.getByRole('button', { name: 'Previous' }).click();
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  await expect.element(screen.getByRole('button', { name: 'Previous' })).toBeDisabled();
  isBroken = false;
  await screen.getByRole('button', { name: 'Next' }).click();
  await expect.element(screen.getByText('56.45')).toBeVisible();
});

test('whoever has the present pay period open finds the next one there once it has begun', async () => {
  const { screen } = await renderInApp(<MobileTimesheet />);
  await expect.element(screen.getByRole('heading', { name: 'Dec 20, 2026 – Jan 2, 2027' })).toBeVisible();
  await expect.element(screen.getByText('56.45')).toBeVisible();
  comeBackAfter(2 * 24 * 3_600_000);
  await expect.element(screen.getByRole('heading', { name: 'Jan 3, 2027 – Jan 16, 2027' })).toBeVisible();
});

test('an invitation to instant pay that can not be drawn leaves the figures alone', async () => {
  const qellMessaging = [null, { messageType: 'TIMESHEET_BANNER', header: { text: 'no text' } }];
  const { screen } = await renderInApp(<MobileTimesheet />, 'luis', {}, (api) =>
    api.override(
      rest.get('tavrinpay/getQellWorkerInfo', () =>
        HttpResponse.json({ isWorkerEligible: true, qellMessaging }),
      ),
    ),
  );
  await expect.element(screen.getByText('Not available')).toBeVisible();
  await expect.element(screen.getByText('56.45')).toBeVisible();
});

test.each([
  {
    who: 'a worker',
    userName: 'luis',
    asked: { path: 'ta/timesheets/me', query: { payPeriodType: 'BiWeekly' } },
    payGroupOf: 'member-2',
  },
  {
    who: 'a manager who looks at a worker',
    userName: 'dana',
    workerId: 'worker-2',
    asked: { path: 'ta/timesheets', query: { workerId: 'worker-2' } },
    payGroupOf: 'member-1',
  },
])(
  '$who asks for the right timesheets and opens a day',
  async ({ userName, workerId, asked, payGroupOf }) => {
    const openDay = vi.fn();
    onTestFinished(listenToEvents({ 'timesheet:goToTimesheetDay': openDay }));
    const { api, screen } = await renderInApp(
      <MobileTimesheet workerId={workerId} />,
      userName,
      {},
      (server) =>
        server.records.switches.switches.push({
          name: 'EnablePayGroupTA',
          resource: 'System',
          enabled: true,
        }),
    );
    await screen.getByRole('button', { name: 'Thu, Dec 31' }).dblClick();
    expect(openDay.mock.calls).toEqual([
      [{ year: 2026, dayOfTheYear: 365, weekStartDayOfTheYear: 354, workerId }],
    ]);
    const period = { startYear: '2026', startDayOfTheYear: '354', endYear: '2027', endDayOfTheYear: '2' };
    const findLast = (path: string) => api.requests.findLast((request) => request.path === path)?.query;
    expect(findLast(asked.path)).toEqual({ ...period, ...asked.query, sort: 'status,DESC' });
    expect(findLast('ta/payPeriods')).toEqual({ year: '2027', dayOfTheYear: '1', workerId: payGroupOf });
  },
);

test('at another location the pay is that of the location, and not the old one in another currency', async () => {
  const { screen } = await renderInApp(<MobileTimesheet />, 'luis', {}, (api) =>
    api.override(
      rest.get('ta/timesheets/me', ({ request }) => {
        const estimatedPay = request.headers.get('locationId') === 'loc-rhein' ? 70 : 80;
        return HttpResponse.json({ _metadata: { total: 1 }, records: [{ estimatedPay }] });
      }),
    ),
  );
  await expect.element(screen.getByText('$80')).toBeVisible();
  dispatchIntegrationEvent('global:businessChanged', { businessId: 'loc-rhein' });
  await expect.element(screen.getByText('70,00\u00a0€')).toBeVisible();
});

test('where a location hides pay none shows, not even for a moment', async () => {
  const { screen } = await renderInApp(<MobileTimesheet />, 'luis', {}, (api) =>
    api.override(
      rest.get('business/getShiftOfferPreference', ({ request }) => {
        const showEstimatedPay = request.headers.get('locationId') !== 'loc-sunset';
        return HttpResponse.json({ shiftOfferPreference: { showEstimatedPay } });
      }),
    ),
  );
  await expect.element(screen.getByText('$1,213.68')).toBeVisible();
  const shown: string[] = [];
  const observer = new MutationObserver(() => shown.push(document.body.textContent));
  onTestFinished(() => observer.disconnect());
  dispatchIntegrationEvent('global:businessChanged', { businessId: 'loc-sunset' });
  observer.observe(document.body, { childList: true, subtree: true, characterData: true });
  await expect.poll(() => shown.at(-1)).toContain('56.45');
  expect(shown.filter((text) => text.includes('$'))).toEqual([]);
});

test('an empty pay period says so, and the app hears when the next one is not', async () => {
  const tellNotEmpty = vi.fn();
  onTestFinished(listenToEvents({ 'timesheet:isNotEmpty': tellNotEmpty }));
  const { screen } = await renderInApp(<MobileTimesheet />, 'luis', {}, (api) =>
    api.override(
      rest.get('ta/timesheets/me', ({ request }) =>
        request.url.includes('startDayOfTheYear=354')
          ? HttpResponse.json({ _metadata: { total: 0 }, records: [] })
          : undefined,
      ),
    ),
  );
  await expect.element(screen.getByText('No time entries in this pay period')).toBeVisible();
  await expect.element(screen.getByText('$0.00')).toBeVisible();
  tellNotEmpty.mockClear();
  await screen.getByRole('button', { name: 'Previous' }).click();
  await expect.element(screen.getByText('60.53')).toBeVisible();
  await expect.poll(() => tellNotEmpty).toHaveBeenCalledOnce();
});

test('hours on screen stay when they can not be loaded anew, and say so', async () => {
  const { api, screen } = await renderInApp(<MobileTimesheet />);
  const hours = screen.getByText('56.45');
  await expect.element(hours).toBeVisible();
  api.conditions = ['500@ta/timesheets/me'];
  dispatchIntegrationEvent('timesheet:reload');
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  await expect.element(hours).toBeVisible();
  api.conditions = ['offline'];
  await screen.getByText('Refresh').click();
  await expect.element(screen.getByText('Please check your internet connection')).toBeVisible();
  await expect.element(hours).toBeVisible();
  api.conditions = [];
  await screen.getByRole('button', { name: 'Refresh' }).click();
  await expect.element(screen.getByRole('alert')).not.toBeInTheDocument();
  await expect.element(hours).toBeVisible();
});

test('whoever can not attest reads why, and gets to the timesheets all the same', async () => {
  const { api, screen } = await renderInApp(<MobileTimesheet />, 'priya', {}, ({ records }) => {
    // An employer may leave the button its usual name.
    records.attestations.configs['member-3'] = { enableAutoAttestation: true };
  });
  const attest = screen.getByRole('button', { name: 'Attest' });
  await expect.element(attest).toBeVisible();
  const errorMessage = 'These days have been paid';
  api.override(rest.post('ta/timesheets/autoAttest', () => refuse('Closed', 400, { errorMessage })));
  await attest.click();
  await expect.element(screen.getByText(errorMessage)).toBeVisible();
  await screen.getByRole('button', { name: 'Close' }).click();
  await expect.element(screen.getByText('56.45')).toBeVisible();
});

test('days whose attestation got no answer no longer show as due once the server can be asked', async () => {
  const { api, screen } = await renderInApp(<MobileTimesheet />, 'priya');
  const attest = screen.getByRole('button', { name: 'Attest all' });
  await expect.element(attest).toBeVisible();
  api.conditions = ['lost@autoAttest'];
  await attest.click();
  await expect.element(screen.getByText(/check your internet connection/)).toBeVisible();
  api.conditions = [];
  await screen.getByText('Refresh').click();
  await expect.element(screen.getByText('56.45')).toBeVisible();
  expect(api.requests.filter(({ path }) => path === 'ta/timesheets/autoAttest')).toHaveLength(1);
});

test('days stay to be attested until the server has the word, which goes out once, and for no other day', async () => {
  const { api, screen } = await renderInApp(<MobileTimesheet />, 'priya', {}, ({ records }) => {
    records.attestations.answers['timesheet-2026-12-22'] = 'Confirm';
  });
  await expect
    .element(screen.getByText('Days to attest: 2, starting Saturday, December 19, 2026'))
    .toBeVisible();
  const attest = screen.getByRole('button', { name: 'Attest all' });
  api.conditions = ['500@autoAttest'];
  await attest.click();
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();

  // Somebody has changed its clocks, and the worker hasn't seen them yet.
  delete api.records.attestations.answers['timesheet-2026-12-22'];
  api.conditions = ['delay:300@autoAttest'];
  await attest.dblClick();
  await expect.element(screen.getByText('56.45')).toBeVisible();
  const sent = api.requests.filter(({ path }) => path === 'ta/timesheets/autoAttest');
  expect(sent).toHaveLength(2);
  expect(sent[1]?.body).toEqual({
    records: [
      { timesheetId: 'timesheet-2026-12-19', action: 'AutoAttested' },
      { timesheetId: 'timesheet-2026-12-24', action: 'AutoAttested' },
    ],
  });
});

test('whoever has attested all days is asked for those that have come since', async () => {
  const { api, screen } = await renderInApp(<MobileTimesheet />, 'priya');
  const attest = screen.getByRole('button', { name: 'Attest all' });
  await attest.click();
  await expect.element(screen.getByText('56.45')).toBeVisible();
  // Somebody has changed the clocks of this day.
  delete api.records.attestations.answers['timesheet-2026-12-22'];
  dispatchIntegrationEvent('timesheet:reload');
  await expect
    .element(screen.getByText('Days to attest: 1, starting Tuesday, December 22, 2026'))
    .toBeVisible();
  await attest.click();
  await expect.element(screen.getByText('56.45')).toBeVisible();
});
