/*
 * Renders the status widget in the app against a mocked API and checks which button and times it
 * offers. Most tests rely on the seeded workers, and several add punches to a worker's day before
 * or after rendering. The cases cover time zones, places that no longer exist, answers that come
 * late, shifts left open too long, and large letters.
 */
import { HttpResponse } from 'msw';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { holdBack } from '../../../../dev/api/holdBack';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import { allAnswered } from '../../../../dev/api/testApi';
import { buildPunch } from '../../../../dev/features/clockin/workDays';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { MobileWidgetClockInConfirmation } from '../confirmation/MobileWidgetClockInConfirmation';
import { MobileWidgetClockInStatus } from './MobileWidgetClockInStatus';

afterEach(() => {
  // Runs after failed tests too; otherwise a faked clock or a hidden document would carry over
  // into the next test.
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('all times of a shift are those of the place where it is', async () => {
  // The app is set to New York, the shift is in Los Angeles.
  const { screen } = await renderInApp(<MobileWidgetClockInStatus />, 'sam');
  const plannedEnd = screen.getByText(/^Clock out by/);
  await expect.element(plannedEnd).toBeVisible();
  // Cuts the time out of the sentence and looks for it again as the end of the shift's range:
  // "Clock out by 5:00 PM" calls for "- 5:00 PM". So the test needs no fixed hour.
  const time = plannedEnd.element().textContent?.replace('Clock out by ', '');
  await expect.element(screen.getByText(`- ${time}`)).toBeVisible();
});

test.each([
  { punches: ['ShiftBegin', 'ShiftEnd'], hoursAgo: 10 },
  { punches: ['ShiftBegin'], hoursAgo: 20 },
] as const)('after $punches at a place that has closed for good, a worker can clock in', async (row) => {
  const { screen } = await renderInApp(<MobileWidgetClockInStatus />, 'luis', {}, ({ records }) => {
    const clockInLocation = 'loc-gone';
    // An hour has 3,600,000 ms, so 10 hours ago is 36,000,000 ms back. Both punches of the first
    // row get this same time. The second row is a shift that was never ended, too old to count as
    // going on.
    const time = Date.now() - row.hoursAgo * 3_600_000;
    const punches = row.punches.map((clockType) => buildPunch(clockType, time, { clockInLocation }));
    records.workDays['worker-2']?.records.push(...punches);
  });
  await expect.element(screen.getByRole('button', { name: 'Clock in' })).toBeVisible();
});

test('whoever is on the clock at a place whose rules are gone can clock out there', async () => {
  const clock = (
    <>
      <MobileWidgetClockInStatus />
      <MobileWidgetClockInConfirmation clockType="ShiftEnd" />
    </>
  );
  const { api, screen } = await renderInApp(clock, 'luis', {}, ({ records }) => {
    const punch = buildPunch('ShiftBegin', Date.now() - 3_600_000, { clockInLocation: 'loc-gone' });
    records.workDays['worker-2']?.records.push(punch);
  });
  await expect.element(screen.getByRole('button', { name: 'Clock out' })).toBeVisible();
  await screen.getByRole('button', { name: 'Refresh' }).click();
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await expect.element(screen.getByText('Your shift has ended')).toBeVisible();
  // For arrays `toMatchObject` also compares the length, so exactly two punches must be stored,
  // the second one at the place of the first.
  expect(api.records.workDays['worker-2']?.records).toMatchObject([
    { clockType: 'ShiftBegin' },
    { clockType: 'ShiftEnd', clockInLocation: 'loc-gone', workerRole: 'Baker' },
  ]);
});

test('a punch shows at once, and stays, while an answer from before it is still on its way', async () => {
  const { api, screen } = await renderInApp(<MobileWidgetClockInStatus />);
  await expect.element(screen.getByRole('button', { name: 'Clock in' })).toBeVisible();
  const { held, release } = holdBack();
  // Holds one answer without punches. Taking it out makes it serve a single request and also shows
  // that this request has come in; later requests get `undefined`, which leaves them to the usual
  // handler.
  const late = [{ records: [], shifts: [], worker: { workerId: 'worker-2' } }];
  const answerLate = async () => {
    const record = late.pop();
    if (!record) return undefined;
    await held;
    return HttpResponse.json({ record });
  };
  api.override(rest.get('ta/timesheets/clocks/me', answerLate));
  dispatchIntegrationEvent('clockInStatus:reload');
  // Without this wait the second reload might be the one to take the held answer, and the order
  // under test would be lost.
  await expect.poll(() => late).toHaveLength(0);
  api.records.workDays['worker-2']?.records.push(buildPunch('ShiftBegin', Date.now()));
  dispatchIntegrationEvent('clockInStatus:reload');
  const clockOut = screen.getByRole('button', { name: 'Clock out' });
  await expect.element(clockOut).toBeVisible();
  // Only now does the older, empty answer arrive. It must not bring the clock-in button back.
  release();
  await allAnswered(api);
  await expect.element(clockOut).toBeVisible();
});

test.each([
  { what: 'goes on in sight', isHidden: false },
  { what: 'is looked at again, at first without a signal', isHidden: true },
])(
  'a widget that $what after the longest time that anybody works offers to clock in',
  async ({ isHidden }) => {
    // `setTimeout` stays real, so that waiting and retrying in the test still work. The clock is
    // faked before rendering, because the punch below is dated by it.
    vi.useFakeTimers({ toFake: ['Date', 'setInterval'] });
    const { api, screen } = await renderInApp(<MobileWidgetClockInStatus />, 'luis', {}, ({ records }) => {
      records.workDays['worker-2']?.records.push(buildPunch('ShiftBegin', Date.now() - 15 * 3_600_000));
    });
    const clockOut = screen.getByRole('button', { name: 'Clock out' });
    await expect.element(clockOut).toBeEnabled();
    if (isHidden) {
      // The drawer that the button opens may have been closed since.
      await clockOut.click();
      lookAway(true);
      api.conditions = ['offline'];
    }
    // 15 hours and 61 minutes make 16 hours and 1 minute since the punch, which the widget must no
    // longer take for a running shift.
    vi.advanceTimersByTime(61 * 60_000);
    if (isHidden) {
      // Coming back while offline still shows the old button; only once the connection is restored
      // may the widget change to clocking in.
      lookAway(false);
      await allAnswered(api);
      await expect.element(clockOut).toBeVisible();
      api.conditions = [];
    }
    await expect.element(screen.getByRole('button', { name: 'Clock in' }), { timeout: 10_000 }).toBeEnabled();
  },
);

/**
 * Changing the getter alone would tell nobody, so the event that a browser sends on such a change
 * is dispatched as well.
 */
function lookAway(isHidden: boolean) {
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(isHidden);
  document.dispatchEvent(new Event('visibilitychange'));
}

// `getTimezoneOffset` is positive west of UTC: New York in winter gives 300 and picks Jonas,
// Berlin gives -60 and picks Noa. UTC itself gives 0 and picks Noa.
test('who is in another time zone than their shift sees both times', async () => {
  // Noa's is in California, Jonas's in Germany: one of them is far from whoever runs this.
  const name = new Date().getTimezoneOffset() > 0 ? 'jonas' : 'noa';
  const { screen } = await renderInApp(<MobileWidgetClockInStatus />, name);
  await expect.element(screen.getByText('Current time')).toBeVisible();
  await expect.element(screen.getByText('Location time')).toBeVisible();
});

test('with large letters the way into the shift stays as wide as a thumb', async () => {
  // `important` lets this size win over ordinary style sheet rules. The style sits on the root
  // element, outside the rendered widget, so it is removed separately when the test ends, passed
  // or not.
  document.documentElement.style.setProperty('font-size', '28px', 'important');
  onTestFinished(() => document.documentElement.removeAttribute('style'));
  const { screen } = await renderInApp(<MobileWidgetClockInStatus />);
  const button = screen.getByRole('button', { name: 'Clock in' });
  await expect.element(button).toBeVisible();
  expect(button.element().getBoundingClientRect().width).toBeGreaterThan(100);
});
