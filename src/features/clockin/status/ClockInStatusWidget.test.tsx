import { expect, onTestFinished, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { buildPunch } from '../../../../dev/features/clockin/workDays';
import { MobileWidgetClockInStatus } from './MobileWidgetClockInStatus';

test('all times of a shift are those of the place where it is', async () => {
  // The app is set to New York, the shift is in Los Angeles.
  const { screen } = await renderInApp(<MobileWidgetClockInStatus />, 'sam');
  const plannedEnd = screen.getByText(/^Clock out by/);
  await expect.element(plannedEnd).toBeVisible();
  const time = plannedEnd.element().textContent?.replace('Clock out by ', '');
  await expect.element(screen.getByText(`- ${time}`)).toBeVisible();
});

test.each([
  { punches: ['ShiftBegin', 'ShiftEnd'], hoursAgo: 10 },
  { punches: ['ShiftBegin'], hoursAgo: 20 },
] as const)('after $punches at a place that has closed for good, a worker can clock in', async (row) => {
  const { screen } = await renderInApp(<MobileWidgetClockInStatus />, 'luis', {}, ({ records }) => {
    const clockInLocation = 'loc-gone';
    const time = Date.now() - row.hoursAgo * 3_600_000;
    const punches = row.punches.map((clockType) => buildPunch(clockType, time, { clockInLocation }));
    records.workDays['worker-2']?.records.push(...punches);
  });
  await expect.element(screen.getByRole('button', { name: 'Clock in' })).toBeVisible();
});

test('with large letters the way into the shift stays as wide as a thumb', async () => {
  document.documentElement.style.setProperty('font-size', '28px', 'important');
  onTestFinished(() => document.documentElement.removeAttribute('style'));
  const { screen } = await renderInApp(<MobileWidgetClockInStatus />);
  const button = screen.getByRole('button', { name: 'Clock in' });
  await expect.element(button).toBeVisible();
  expect(button.element().getBoundingClientRect().width).toBeGreaterThan(100);
});
