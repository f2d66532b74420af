import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { MobileWidgetClockInConfirmation } from './MobileWidgetClockInConfirmation';

test('a consent lets the punch go out by itself, once, and follows it; the punch stands without it', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftBegin" />;
  const { api, screen } = await renderInApp(widget, 'priya', {}, ({ records }) => {
    Object.assign(records.taConfigs['loc-pier'] ?? {}, { enforceClockInsideGeofenceRadius: false });
  });
  api.conditions = ['500@assessViolations'];
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await screen.getByLabelText('Agree').click();
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.element(screen.getByText('Your shift has started')).toBeVisible();
  const [punch, ...others] = api.records.workDays['worker-3']?.records.slice(2) ?? [];
  expect(others).toEqual([]);
  const sent = api.requests.filter(({ path }) => path === 'ta/timesheets/assessViolations');
  expect(sent).toMatchObject([
    { body: { records: [{ type: 'Clopening', action: 'Confirm', clockRecordId: punch?.clockInRecordId }] } },
  ]);
});

test('a worker clocks out of a shift of which the server tells next to nothing', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftEnd" />;
  const { screen } = await renderInApp(widget, 'sam', {}, ({ records }) => {
    const day = records.workDays['worker-6'];
    Object.assign(day?.shifts[0] ?? {}, { breaks: null, businessId: null, role: null });
    day?.records.unshift({} as never);
  });
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await expect.element(screen.getByText('Your shift has ended')).toBeVisible();
});

test('a clock-out waits for the roles that say whether there are tips to enter', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftEnd" />;
  const { api, screen } = await renderInApp(widget, 'sam', {}, ({ conditions, records }) => {
    conditions.push('500@workerRoles');
    records.questionnaires.length = 0;
    Object.assign(records.taConfigs['loc-sunset'] ?? {}, { enableMissMealWaiver: false });
  });
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  api.conditions = [];
  await screen.getByRole('button', { name: 'Refresh' }).click();
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await expect.element(screen.getByRole('textbox')).toBeVisible();
});
