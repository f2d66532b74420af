import { expect, onTestFinished, test, vi } from 'vitest';
import { holdBack } from '../../../../dev/api/holdBack';
import { Reopened } from '../../../../dev/api/Reopened';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import type { StandInApi } from '../../../../dev/api/standInApi';
import { tap } from '../../../../dev/api/tap';
import { buildPunch } from '../../../../dev/features/clockin/workDays';
import { MobileWidgetClockInConfirmation } from '../confirmation/MobileWidgetClockInConfirmation';

/**
 * Empties the questionnaires and switches role capture and the meal waiver off in each config, so
 * that no further screen or choice holds up Confirm.
 */
function removeQuestions({ records }: StandInApi) {
  records.questionnaires.length = 0;
  const rules = { enableCaptureWorkRole: false, enableMissMealWaiver: false };
  for (const config of Object.values(records.taConfigs)) Object.assign(config, rules);
}

const transfer = <MobileWidgetClockInConfirmation destination="/transfer" />;

test('a transfer that has been sent can get no other place or role, until its summary opens', async () => {
  const { screen } = await renderInApp(transfer, 'sam', {}, removeQuestions);
  const choice = screen.getByRole('group').getByRole('button').first();
  await expect.element(choice).toBeEnabled();
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await expect.element(screen.getByText('Your shift has started')).toBeVisible();
  // The success text is already there, but the choice is still on the screen and must stay locked
  // until the summary with its Close button takes over.
  await expect.element(choice).toBeDisabled();
  await expect.element(screen.getByRole('button', { name: 'Close' })).toBeVisible();
});

test('the way back is no answer to the transfer of the morning, of which nobody has heard', async () => {
  const { api, screen } = await renderInApp(<Reopened>{transfer}</Reopened>, 'sam', {}, removeQuestions);
  const confirm = screen.getByRole('button', { name: 'Confirm' });
  await expect.element(confirm).toBeEnabled();
  // Both the sending and the reading of the clocks fail, so the app cannot find out what became of
  // the transfer.
  api.conditions = ['lost@v3/clockin/records', '500@clocks/me'];
  await confirm.click();
  await expect.element(screen.getByText('check your internet connection').first()).toBeVisible();
  api.conditions = [];
  // Only Date is faked, and set three hours ahead (3 * 3,600,000 ms). Timers stay real, because
  // the expectations that wait and retry depend on them.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 3 * 3_600_000 });
  // Registered at once, so that the real clock comes back even if a later expectation fails.
  onTestFinished(() => void vi.useRealTimers());
  await tap(screen.getByRole('button', { name: 'Reopen' }));
  await expect.element(confirm).toBeEnabled();
  await confirm.click();
  await expect.element(screen.getByRole('button', { name: 'Close' })).toBeVisible();
  expect(api.records.workDays['worker-6']?.records).toHaveLength(5);
});

test('whoever opens the drawer again while their transfer is on its way hears there that it is done', async () => {
  const { api, screen } = await renderInApp(<Reopened>{transfer}</Reopened>, 'sam', {}, removeQuestions);
  const { held, release } = holdBack();
  // The answer waits for held, so the transfer stays on its way until release is called.
  api.override(rest.post('v3/clockin/records', () => held.then(() => undefined)));
  const confirm = screen.getByRole('button', { name: 'Confirm' });
  await confirm.click();
  // The request must have gone out before the drawer is reopened, or there would be no transfer
  // under way to hear about.
  await expect.poll(() => api.requests.at(-1)?.path).toBe('v3/clockin/records');
  await tap(screen.getByRole('button', { name: 'Reopen' }));
  await expect.element(confirm).toBeEnabled();
  // Confirm is not tapped a second time: the success text has to come from the first transfer.
  release();
  await expect.element(screen.getByText('Your shift has started')).toBeVisible();
  await expect.element(screen.getByRole('button', { name: 'Close' })).toBeVisible();
});

test('whoever is on the clock at a place that is gone can only move on to another one', async () => {
  const { screen } = await renderInApp(transfer, 'luis', {}, ({ records }) => {
    // The open shift began one hour ago (3,600,000 ms) at the location that is gone.
    const punch = buildPunch('ShiftBegin', Date.now() - 3_600_000, { clockInLocation: 'loc-gone' });
    records.workDays['worker-2']?.records.push(punch);
  });
  await screen.getByRole('button', { name: 'Refresh' }).click();
  const confirm = screen.getByRole('button', { name: 'Confirm' });
  // Confirm is disabled at first and must be enabled once a location and a role have been picked.
  // The role matters here because this test leaves the configs as they are.
  await expect.element(confirm).toBeDisabled();
  await screen.getByRole('button', { name: 'Select location' }).click();
  await screen.getByRole('button', { name: 'Sunset Avenue' }).click();
  await screen.getByRole('button', { name: 'Select work role' }).click();
  await screen.getByRole('button', { name: 'Counter' }).click();
  await expect.element(confirm).toBeEnabled();
});
