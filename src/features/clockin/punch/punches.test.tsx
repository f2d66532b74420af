/*
 * Plays the clock-in confirmation against a pretend server and checks which punches and consents
 * reach it when calls fail, answers get lost or a terminal is used meanwhile. Each test changes
 * the server's records before the first render, presses the drawer's buttons as a worker would,
 * and then reads `api.records` for what is stored and `api.requests` for what was sent. Trouble is
 * switched on through `api.conditions` or `api.override` just before the tap that it should hit,
 * and conditions are cleared again before the next try.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { Reopened } from '../../../../dev/api/Reopened';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { refuse, rest } from '../../../../dev/api/rest';
import { tap } from '../../../../dev/api/tap';
import { buildPunch } from '../../../../dev/features/clockin/workDays';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import { MobileWidgetClockInConfirmation } from '../confirmation/MobileWidgetClockInConfirmation';

// In the first row the call for the clocks fails along with the punch, so `sendPlan` can't find
// out that the punch has arrived, and throws. In the second the punch is stored, and only its
// consent is left behind.
test.each([
  {
    trouble: 'whose punch lost its answer',
    conditions: ['lost@v3/clockin/records', '500@clocks/me'] as const,
  },
  { trouble: 'which failed after the punch', conditions: ['500@assessViolations'] as const },
])('a consent $trouble goes out when the clock opens again, once', async ({ conditions }) => {
  const widgets = (
    <Reopened>
      <MobileWidgetClockInConfirmation clockType="ShiftBegin" />
    </Reopened>
  );
  const { api, screen } = await renderInApp(widgets, 'priya', {}, ({ records }) => {
    // No position is dispatched in this test, so the rule about the radius is switched off. Were
    // the location missing, `?? {}` would take the change and nothing would be switched.
    Object.assign(records.taConfigs['loc-pier'] ?? {}, { enforceClockInsideGeofenceRadius: false });
  });
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await screen.getByLabelText('Agree').click();
  // Set only after the drawer has loaded and the question is answered, so that the trouble meets
  // just the calls that Submit starts.
  api.conditions = [...conditions];
  await screen.getByRole('button', { name: 'Submit' }).click();
  // Either text will do, as the rows differ: a lost answer ends in an error, a failed consent
  // still in success.
  await expect.element(screen.getByText(/internet connection|Your shift has started/).first()).toBeVisible();
  api.conditions = [];
  // From here on the list holds only what the reopened drawer sends.
  api.requests.length = 0;
  await tap(screen.getByRole('button', { name: 'Reopen' }));
  await expect.element(screen.getByText('Your shift has started')).toBeVisible();
  // The second reopening is what tests "once": a consent that is still kept as unsent would go out
  // again here, and the list below would hold two.
  await tap(screen.getByRole('button', { name: 'Reopen' }));
  await expect.element(screen.getByText('Your shift has started')).toBeVisible();

  // The worker's day starts with two punches, so the slice leaves those that the test has added.
  // `others` must be empty, or the punch was stored twice.
  const [punch, ...others] = api.records.workDays['worker-3']?.records.slice(2) ?? [];
  expect(others).toEqual([]);
  expect(api.requests.filter(({ path }) => path === 'ta/timesheets/assessViolations')).toMatchObject([
    { body: { records: [{ type: 'Clopening', clockRecordId: punch?.clockInRecordId }] } },
  ]);
});

test('a clock-in that arrives after a gateway gave up counts once, with its consent, and nobody is asked again', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftBegin" />;
  const { api, screen } = await renderInApp(widget, 'priya', {}, ({ records }) => {
    Object.assign(records.taConfigs['loc-pier'] ?? {}, { enforceClockInsideGeofenceRadius: false });
  });
  // This is the server's own list, not a copy: the handler below adds to it later, and the last
  // check counts it. Its length is therefore noted now.
  const { records = [] } = api.records.workDays['worker-3'] ?? {};
  const known = records.length;
  api.override(
    rest.post<{ records: ClockRecord[] }>('v3/clockin/records', async ({ request }) => {
      const punches = (await request.json()).records;
      // The punch arrives 4 s after the 504. For that status `sendPunches` keeps it as on its way
      // for 10 s, so the next Confirm falls into that time and has to wait, asking every second,
      // instead of sending again.
      setTimeout(
        () => records.push(...punches.map((punch) => ({ ...punch, clockInRecordId: 'late' }))),
        4000,
      );
      return refuse('GatewayTimeout', 504);
    }),
  );
  const confirm = screen.getByRole('button', { name: 'Confirm' });
  await confirm.click();
  await screen.getByLabelText('Agree').click();
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.element(confirm).toBeVisible();
  // The message stays: somebody who has looked away must not take the punch for stored.
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  // No tap on Agree follows: `lookAgain` finds the arrived punch before any question would come
  // up.
  await confirm.click();
  await expect.element(screen.getByText('Your shift has started')).toBeVisible();
  expect(records).toHaveLength(known + 1);
  const sent = api.requests.filter(({ path }) => path === 'ta/timesheets/assessViolations');
  expect(sent).toMatchObject([{ body: { records: [{ type: 'Clopening', clockRecordId: 'late' }] } }]);
});

test('a consent for a punch that was refused does not go out with one that needs none', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftBegin" />;
  const { api, screen } = await renderInApp(widget, 'priya', {}, ({ records }) => {
    Object.assign(records.taConfigs['loc-pier'] ?? {}, { enforceClockInsideGeofenceRadius: false });
  });
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await screen.getByLabelText('Agree').click();
  // A refusal settles the matter: `sendPunches` forgets the punch together with the consent given
  // before it.
  api.conditions = ['400@v3/clockin/records'];
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  api.conditions = [];
  // With the rule off, the second Confirm leads straight to the punch, and a consent that was
  // still kept would have a punch to go out with.
  Object.assign(api.records.taConfigs['loc-pier'] ?? {}, { clopeningConsentEnabled: false });
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await expect.element(screen.getByText('Your shift has started')).toBeVisible();
  expect(api.requests.filter(({ path }) => path === 'ta/timesheets/assessViolations')).toEqual([]);
});

/**
 * The key changes from undefined to '/transfer', which mounts a new drawer. What the failed
 * clock-out has left in storage is still there, but nothing of the old drawer's state.
 */
function ClockOutAndTransfer() {
  const [destination, setDestination] = useState<string>();
  return (
    <>
      <button type="button" onClick={() => setDestination('/transfer')}>
        Open the transfer
      </button>
      <MobileWidgetClockInConfirmation key={destination} clockType="ShiftEnd" destination={destination} />
    </>
  );
}

test('a transfer is not reported as done because a clock-out failed and a terminal was used since', async () => {
  const { api, screen } = await renderInApp(<ClockOutAndTransfer />, 'sam', {}, ({ records }) => {
    // Without questionnaires and these rules, nothing is asked between Confirm and the punch.
    records.questionnaires.length = 0;
    const rules = { enableMissMealWaiver: false, promptEmployeeTips: false, enableCaptureWorkRole: false };
    Object.assign(records.taConfigs['loc-sunset'] ?? {}, rules);
  });
  api.conditions = ['500@v3/clockin/records'];
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  api.conditions = [];
  const { records = [] } = api.records.workDays['worker-6'] ?? {};
  // The first record lends the fields that `buildPunch` doesn't set.
  const use = (clockType: 'ShiftEnd' | 'ShiftBegin', ms: number) =>
    records.push({ ...records[0], ...buildPunch(clockType, ms, { clockInLocation: 'loc-sunset' }) });
  use('ShiftEnd', Date.now());
  // One millisecond later, so that the two have an order. Together they look just like the punches
  // of a transfer, while the unsettled punch is a lone ShiftEnd, which `tellArrived` must not take
  // for one.
  use('ShiftBegin', Date.now() + 1);
  await tap(screen.getByRole('button', { name: 'Open the transfer' }));
  await expect.element(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled();
});

test.each([
  { clockType: 'MealBreakBegin', terminal: 'ShiftEnd', message: /Clocked out at/ },
  { clockType: 'ShiftEnd', terminal: 'MealBreakBegin', message: /Started meal break at/ },
  { destination: '/transfer', terminal: 'RestBreakBegin', message: /Started break at/ },
] as const)('after $terminal at a terminal no $clockType $destination is sent', async (row) => {
  // What remains is `clockType` or `destination`, whichever the row has, and goes to the drawer as
  // it is.
  const { terminal, message, ...props } = row;
  const widget = <MobileWidgetClockInConfirmation {...props} />;
  const { api, screen } = await renderInApp(widget, 'sam', {}, ({ records }) => {
    const { records: punches = [] } = records.workDays['worker-6'] ?? {};
    punches.push({ ...punches[0], ...buildPunch(terminal, Date.now() - 60_000) });
    Object.assign(records.taConfigs['loc-pier'] ?? {}, { enableCaptureWorkRole: false });
  });
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await expect.element(screen.getByText(message)).toBeVisible();
  // Looks at every POST, not just punches: a consent must not go out for a punch that can't
  // follow.
  expect(api.requests.filter(({ method }) => method === 'POST')).toEqual([]);
});

test('two quick taps end the drawer once', async () => {
  let ends = 0;
  const count = () => ends++;
  document.addEventListener('clockInConfirmation:goToStatus', count);
  const widget = <MobileWidgetClockInConfirmation destination="/transfer/summary" />;
  const { screen } = await renderInApp(widget, 'sam');
  await screen.getByRole('button', { name: 'Close' }).dblClick();
  // Removed before the check, so that a failure leaves no listener on the document.
  document.removeEventListener('clockInConfirmation:goToStatus', count);
  expect(ends).toBe(1);
});

test('a punch counts from when the worker has confirmed it, however long their phone looks for its position', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftBegin" />;
  const { api, screen } = await renderInApp(widget, 'luis');
  await screen.getByRole('button', { name: 'Confirm' }).click();
  // Read after the click, so it is the latest time that may count. A punch dated once the position
  // is known would lie about 300 ms beyond it.
  const confirmedAt = Date.now();
  await new Promise((resolve) => setTimeout(resolve, 300));
  const position = { isEnabled: true, lat: 42.3601, lng: -71.0589, precision: 9 };
  dispatchIntegrationEvent('clockInConfirmation:setLocationEnabled', position);
  await expect.element(screen.getByText('Your shift has started')).toBeVisible();
  const [punch] = api.records.workDays['worker-2']?.records ?? [];
  // A missing punch fails here too, as `Number(undefined)` is NaN.
  expect(Number(punch?.clockTime)).toBeLessThanOrEqual(confirmedAt);
});
