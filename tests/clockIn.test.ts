import { expect, test } from 'vitest';
import type { Condition } from '../dev/api/conditions';
import { holdBack } from '../dev/api/holdBack';
import { rest } from '../dev/api/rest';
import type { StandInApi } from '../dev/api/standInApi';
import { openPage } from './openPage';

/** Opens the drawer in which somebody clocks in. */
async function openClockIn(address = '') {
  const call = encodeURIComponent('mobileClockInConfirmationRender("ShiftBegin", null)');
  // Further parameters are appended as they are, so they have to begin with "&".
  const opened = await openPage(`mobile_clocking_widget.html?call=${call}${address}`);
  const { page, events } = opened;
  return {
    ...opened,
    confirm: page.getByRole('button', { name: 'Confirm' }),
    hasStarted: page.getByText('Your shift has started'),
    countEnds: () => events.filter(({ name }) => name === 'clockInConfirmation:goToStatus').length,
  };
}

const countPosts = ({ requests }: StandInApi) =>
  requests.filter(({ method, path }) => method === 'POST' && path === 'v3/clockin/records').length;

test.each([
  { who: 'luis', button: 'Confirm', workerId: 'worker-2', role: 'Baker' },
  // Ben forgot to clock out yesterday.
  { who: 'ben', button: 'Confirm', workerId: 'worker-0', role: 'Barista' },
  // Dana is a manager, and two hours early.
  { who: 'dana', button: 'Clock in anyway', workerId: 'worker-1', role: 'ShiftLead' },
])('$who clocks in to their shift, once however often they tap', async (worker) => {
  const { button, workerId, role } = worker;
  const { page, api, events, errors, hasStarted, countEnds } = await openClockIn(`&session=${worker.who}`);
  await page.getByText('Pier Street').waitFor();
  // The drawer is as high as its content, and higher where the worker may have to choose or to type.
  const readHeight = () => events.findLast(({ name }) => name === 'clockInConfirmation:screenChange')?.detail;
  // A precision of -2 allows a difference of less than 50: 380 accepts heights between 330 and
  // 430, 954 those between 904 and 1004.
  const height = { size: button === 'Confirm' ? expect.closeTo(380, -2) : expect.closeTo(954, -2) };
  await expect.poll(readHeight).toEqual(height);
  // Two quick clicks, of which only one may lead to a punch.
  await page.getByRole('button', { name: button }).dblclick();
  await page.evaluate('mobileClockInConfirmationSetLocationEnabled(true, 42.3601, -71.0589, 9)');
  await hasStarted.waitFor();
  await expect.poll(countEnds).toBe(1);

  expect(countPosts(api)).toBe(1);
  // The last record is the new one. Ben already has one from yesterday.
  expect(api.records.workDays[workerId]?.records.at(-1)).toMatchObject({
    clockType: 'ShiftBegin',
    clockInLocation: 'loc-pier',
    workerRole: role,
    workerShiftId: api.records.workDays[workerId]?.shifts[0]?.shiftId,
    lat: 42.3601,
  });
  expect(errors).toEqual([]);
});

test('a worker who is too far away comes nearer and clocks in, however long they take to allow it', async () => {
  // With the answers off, the test itself has to reply each time the page asks for the position.
  const { page, api, events, confirm, hasStarted } = await openClockIn('&answers=off');
  const countChecks = () => api.requests.filter(({ path }) => path === 'clockin/validate').length;
  await page.clock.install();
  const countQuestions = () =>
    events.filter(({ name }) => name === 'clockInConfirmation:setLocationRequired').length;
  const answer = async (position: string) => {
    // Counted before the tap, so that the poll waits for a new question and doesn't take an
    // earlier one for it.
    const asked = countQuestions();
    await confirm.tap();
    await expect.poll(countQuestions).toBe(asked + 1);
    // A minute passes before the reply. The page must still be waiting for it.
    await page.clock.fastForward(60_000);
    await page.evaluate(`mobileClockInConfirmationSetLocationEnabled(${position})`);
  };
  await answer('false');
  await page.getByText("We couldn't find where you are").waitFor();
  await answer('true, 40, -70, 9');
  await page.getByText("You're too far from work").waitFor();
  // The warning has the distance checked once more, and from then on only after the worker has moved.
  await expect.poll(countChecks).toBe(2);
  await page.clock.fastForward(10_000);
  // Ten seconds later there are still two checks, so the page doesn't keep asking while the worker
  // stands still.
  expect(countChecks()).toBe(2);
  expect(countPosts(api)).toBe(0);
  await page.evaluate('mobileClockInConfirmationSetCurrentPosition(42.3601, -71.0589, 9)');
  await answer('true, 42.3601, -71.0589, 9');
  await hasStarted.waitFor();
  expect(countPosts(api)).toBe(1);
});

test('a worker whose position could not be checked clocks in from where they stand', async () => {
  const { page, api, confirm, hasStarted } = await openClockIn();
  // The drawer has to be ready before the fault is set, so that it meets the tap and not the
  // opening.
  await confirm.waitFor();
  api.conditions = ['500@clockin/validate'];
  // A check that fails at the server is shown like a distance that is too great. The next tap has
  // to check again and get through.
  await confirm.tap();
  await page.getByText("You're too far from work").waitFor();
  api.conditions = [];
  await confirm.tap();
  await hasStarted.waitFor();
  expect(countPosts(api)).toBe(1);
});

test('a punch whose answer gets lost counts, and is not sent again', async () => {
  const { api, confirm, hasStarted, countEnds } = await openClockIn();
  // The server records the punch but its answer never arrives. The page must find out by itself
  // that the shift has started.
  api.conditions = ['lost@v3/clockin/records'];
  await confirm.tap();
  await hasStarted.waitFor();
  await expect.poll(countEnds).toBe(1);
  expect(countPosts(api)).toBe(1);
});

test.each<{ trouble: string; conditions: Condition[] }>([
  { trouble: 'has arrived unnoticed', conditions: ['lost@v3/clockin/records', '500@clocks/me'] },
  { trouble: 'has failed at the server', conditions: ['500@v3/clockin/records'] },
  { trouble: 'had no connection', conditions: ['offline'] },
])('a worker whose punch $trouble tries again, and is clocked in once', async ({ conditions }) => {
  const { page, api, confirm, hasStarted, countEnds } = await openClockIn('&session=noa');
  await confirm.waitFor();
  api.conditions = conditions;
  await confirm.tap();
  await page
    .getByText(/Something went wrong|internet connection/)
    .first()
    .waitFor();
  expect(await hasStarted.count()).toBe(0);

  api.conditions = [];
  // Any call that succeeds takes the message away, so there may be no "Refresh" left to tap.
  const refresh = page.getByRole('button', { name: 'Refresh' });
  await refresh.tap({ timeout: 2000 }).catch(() => undefined);
  await confirm.tap();
  await hasStarted.waitFor();
  await expect.poll(countEnds).toBe(1);
  // The records are counted and not the requests, as the second attempt may well be a second
  // request. It must not become a second punch.
  expect(api.records.workDays['worker-5']?.records).toHaveLength(1);
});

test('a worker who opens the drawer again after a lost answer is told that the shift has started', async () => {
  const { page, api, confirm, hasStarted } = await openClockIn('&session=noa');
  await confirm.waitFor();
  api.conditions = ['lost@v3/clockin/records', '500@clocks/me'];
  await confirm.tap();
  // Any call that succeeds takes the first message away.
  await page
    .getByText(/Something went wrong|internet connection/)
    .first()
    .waitFor();
  // Lifted before the reload, so that the new page can read the state of the clock.
  api.conditions = [];
  await page.reload();
  await hasStarted.waitFor();
  expect(countPosts(api)).toBe(1);
});

test('a worker who opens the drawer again while the punch is still on its way is clocked in once', async () => {
  const { page, api, confirm, hasStarted } = await openClockIn('&session=noa');
  await confirm.waitFor();
  const { held, release } = holdBack();
  // The punch stays with the API until it is released. Then the handler gives no response of its
  // own, and the usual one records the punch.
  api.override(rest.post('v3/clockin/records', () => held.then(() => undefined)));
  await confirm.tap();
  await expect.poll(() => countPosts(api)).toBe(1);
  // The reload drops the page that was waiting for the answer. The new one has to know that a
  // punch is under way.
  await page.reload();
  await confirm.tap();
  release();
  await hasStarted.waitFor();
  expect(api.records.workDays['worker-5']?.records).toHaveLength(1);
  // The tap on the new page has led to no request of its own.
  expect(countPosts(api)).toBe(1);
});
