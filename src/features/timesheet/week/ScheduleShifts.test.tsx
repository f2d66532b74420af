/*
 * Checks in a rendered app what the weekly schedule does when somebody returns to it after a
 * while. One test changes the server's answer and cuts the connection, to see that old figures
 * stay until new ones arrive. The other reads the weeks asked for out of the recorded requests and
 * compares them as day counts.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { comeBackAfter } from '../../../../dev/api/comeBackAfter';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import { ScheduleShifts } from './ScheduleShifts';

const DAY_MS = 24 * 3_600_000;

test('whoever looks again after a night finds the new times, with the old ones in view until then', async () => {
  let hoursScheduled = 31;
  const { screen, api } = await renderInApp(<ScheduleShifts />, 'luis', {}, (server) =>
    server.override(
      rest.get('ta/timesheets/week/:workerId', () =>
        HttpResponse.json({ record: { timesheets: [{ hoursScheduled }] } }),
      ),
    ),
  );
  const old = screen.getByText('31 hrs');
  await expect.element(old).toBeVisible();
  hoursScheduled = 24;
  // A phone that wakes up has no signal yet.
  api.conditions = ['offline'];
  comeBackAfter(0.4 * DAY_MS);
  await expect.element(screen.getByRole('alert')).toBeVisible();
  await expect.element(old).toBeVisible();
  api.conditions = [];
  await expect.element(screen.getByText('24 hrs')).toBeVisible();
});

test.each([
  { who: 'has this week open', steps: 0, weeks: 1 },
  { who: 'has gone to the one after the next', steps: 2, weeks: 2 },
])('whoever $who finds that one a week later', async ({ steps, weeks }) => {
  const { screen, api } = await renderInApp(<ScheduleShifts />);
  // Requests without a week start are passed over, so that only those for a week count.
  const askedDays = () =>
    api.requests.flatMap(({ query }) => (query.weekStartDayOfTheYear ? [query] : [])).map(toDayCount);
  await expect.element(screen.getByText('Schedule summary')).toBeVisible();
  const [firstDay = 0] = askedDays();
  for (let step = 0; step < steps; step += 1) {
    await screen.getByRole('button', { name: 'Next' }).click();
    // The first load made one request and each click adds one: after the click of step 0 there are
    // two.
    await expect.poll(() => askedDays().length).toBe(step + 2);
    await expect.element(screen.getByText('Schedule summary')).toBeVisible();
  }
  const before = askedDays().length;
  comeBackAfter(7 * DAY_MS);
  await expect.poll(() => askedDays().length).toBeGreaterThan(before);
  // An open present week moves on by 7 days; a week reached by two steps stays 14 days after the
  // first.
  await expect.poll(() => askedDays().at(-1)).toBe(firstDay + weeks * 7);
});

/**
 * `Date.UTC` carries days past January into later months, so day 32 is 1 February. Whole days
 * since 1970 also compare across a new year.
 */
const toDayCount = ({ year, weekStartDayOfTheYear }: Record<string, string>) =>
  Date.UTC(Number(year), 0, Number(weekStartDayOfTheYear)) / DAY_MS;
