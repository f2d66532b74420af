/*
 * Plays whole punches through the confirmation widget against a fake server, and checks what the
 * worker sees and what the server has stored. Each test draws the widget for one worker, with a
 * callback that adapts the server's records and rules. Entries in `conditions` make requests fail
 * or stay unanswered, by path where they name one, and a test that empties the list lets the next
 * try succeed. The order of taps matters, as each step appears only after the one before it.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { allAnswered } from '../../../../dev/api/testApi';
import { buildPunch } from '../../../../dev/features/clockin/workDays';
import { listenToEvents } from '../../../core/bridge/bridge';
import { formatTime } from '../../../core/dates/formatDates';
import { moment } from '../../../core/dates/moment';
import { MobileWidgetClockInConfirmation } from './MobileWidgetClockInConfirmation';

test('a consent lets the punch go out by itself, once, and follows it; the punch stands without it', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftBegin" />;
  const { api, screen } = await renderInApp(widget, 'priya', {}, ({ records }) => {
    Object.assign(records.taConfigs['loc-pier'] ?? {}, { enforceClockInsideGeofenceRadius: false });
  });
  // Only the call that carries the consent fails. The punch has a path of its own and is stored
  // all the same.
  api.conditions = ['offline@assessViolations'];
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await screen.getByLabelText('Agree').click();
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.element(screen.getByText('Your shift has started')).toBeVisible();
  // The first two records are passed over. What follows must be the new punch alone, since
  // `others` has to be empty.
  const [punch, ...others] = api.records.workDays['worker-3']?.records.slice(2) ?? [];
  expect(others).toEqual([]);
  const sent = api.requests.filter(({ path }) => path === 'ta/timesheets/assessViolations');
  // Matching an array also compares its length, so a second request would fail the test. The id
  // ties the consent to the very punch that was stored.
  expect(sent).toMatchObject([
    { body: { records: [{ type: 'Clopening', action: 'Confirm', clockRecordId: punch?.clockInRecordId }] } },
  ]);
});

test('all that a clock-in needs is asked for at the same time, so that silence ends for all of it at once', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftBegin" />;
  const { api } = await renderInApp(widget, 'luis', {}, ({ conditions }) =>
    conditions.push('silent@workerRoles'),
  );
  // Gives the level of each request for roles, and nothing for other requests.
  const listLevels = () =>
    api.requests.flatMap(({ path, query }) => (/workerRoles/.test(path) ? query.level : []));
  // No request for roles is answered here. If one level were asked for only after the answer to
  // the other, the second would never show up in the list.
  await expect.poll(listLevels).toEqual(expect.arrayContaining(['Enterprise', 'Location']));
});

test('a worker clocks out of a shift of which the server tells next to nothing, by the rules of their location', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftEnd" />;
  const { screen } = await renderInApp(widget, 'sam', {}, ({ records }) => {
    const day = records.workDays['worker-6'];
    Object.assign(day?.shifts[0] ?? {}, { breaks: null, businessId: null, role: null });
    // The empty record goes to the front, so the last punch stays what it was and the worker is
    // still on the clock.
    day?.records.unshift({} as never);
  });
  await screen.getByRole('button', { name: 'Confirm' }).click();
  // They are asked whether they did without a meal, and whether the till is locked.
  await screen.getByLabelText('No').click();
  await screen.getByRole('button', { name: 'Submit' }).click();
  await screen.getByText('Is the till locked?').click();
  await screen.getByRole('button', { name: 'Submit' }).click();
  // Their punch names the role, whose workers get tips.
  await screen.getByRole('button', { name: 'Skip' }).click();
  await expect.element(screen.getByText('Your shift has ended')).toBeVisible();
});

test('another choice after a failed punch is sent only when the worker confirms it', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftBegin" />;
  const { api, screen } = await renderInApp(widget, 'theo', {}, ({ conditions, records }) => {
    // Only storing the punch fails. The worker's day still loads, so the widget gets as far as the
    // last step.
    conditions.push('500@v3/clockin/records');
    const rules = { scheduleChangeConsentOption: 'Any', enforceClockInsideGeofenceRadius: false };
    Object.assign(records.taConfigs['loc-pier'] ?? {}, rules);
  });
  const tap = (name: string | RegExp) => screen.getByRole('button', { name }).click();
  // Walks from the choice of a role to the last button. The second call has to go through the
  // confirmation and the reason again, which shows that the new choice isn't sent by itself.
  const clockInAs = async (role: string) => {
    await tap('Select work role');
    await tap(role);
    await tap('Confirm');
    await screen.getByLabelText('Personal reason').click();
    await tap('Submit');
  };
  await tap('Clock in anyway');
  await clockInAs('Baker');
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  api.conditions = [];
  await tap('Pier Street');
  // Whoever chooses a location chooses the role again: another one may have other roles.
  await tap('Pier Street (Home)');
  await clockInAs('Counter');
  await expect.element(screen.getByText('Your shift has started')).toBeVisible();
  // One record and no more: the attempt as Baker was neither stored nor sent again later.
  expect(api.records.workDays['worker-8']?.records).toMatchObject([{ workerRole: 'Counter' }]);
});

test('a break that has just begun is as long as planned, whatever breaks there were in earlier shifts', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="RestBreakBegin" />;
  const { api, screen } = await renderInApp(widget, 'sam', {}, ({ conditions, records }) => {
    // No location asks anything before a break.
    conditions.push('500@questionnaire/associations');
    const day = records.workDays['worker-6'];
    Object.assign(day?.shifts[0] ?? {}, { breaks: [{ type: 'Rest', startMin: 600, endMin: 640 }] });
    const yesterday = Date.now() - 24 * 3_600_000;
    // If yesterday's rest counted too, the new one would be the second of its type. The shift
    // plans only one, so the timer would fall back to the shortest time.
    day?.records.unshift(buildPunch('RestBreakBegin', yesterday), buildPunch('ShiftEnd', yesterday + 1));
  });
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await expect.element(screen.getByText('Enjoy your break!')).toBeVisible();
  const begin = Number(api.records.workDays['worker-6']?.records.at(-1)?.clockTime);
  // The plan from 600 to 640 lasts 40 minutes, and the timer adds one because the last minute
  // counts whole.
  const end = formatTime(begin + 41 * 60_000, 'America/Los_Angeles');
  await expect.element(screen.getByText(`See you at ${end}.`)).toBeVisible();
});

test('a break that nobody has planned takes the shortest time, also where the server sends it as text', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="RestBreakBegin" />;
  const { api, screen } = await renderInApp(widget, 'sam', {}, ({ records }) => {
    Object.assign(records.taConfigs['loc-sunset'] ?? {}, { minRestDurationMins: '15' });
  });
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await expect.element(screen.getByText('Enjoy your break!')).toBeVisible();
  const begin = Number(api.records.workDays['worker-6']?.records.at(-1)?.clockTime);
  // 15 minutes and the one that is added make 16. The text has to become a number before that, as
  // '15' + 1 would give '151'.
  const end = formatTime(begin + 16 * 60_000, 'America/Los_Angeles');
  await expect.element(screen.getByText(`See you at ${end}.`)).toBeVisible();
});

test('nobody is asked to clock in to a shift that has been deleted', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftBegin" />;
  const { screen } = await renderInApp(widget, 'luis', {}, ({ records }) => {
    // The shift stays in the worker's day and only its status changes, so the status alone must
    // keep it from being offered.
    Object.assign(records.workDays['worker-2']?.shifts[0] ?? {}, { status: 'Deleted' });
  });
  await expect.element(screen.getByRole('button', { name: 'Clock in anyway' })).toBeVisible();
});

test('a clock-out waits for the roles that say whether there are tips to enter', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftEnd" />;
  const { api, screen } = await renderInApp(widget, 'sam', {}, ({ conditions, records }) => {
    conditions.push('500@workerRoles');
    // Without questionnaires and the question about the meal, the tips are all that can come
    // between Confirm and the end.
    records.questionnaires.length = 0;
    Object.assign(records.taConfigs['loc-sunset'] ?? {}, { enableMissMealWaiver: false });
  });
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  api.conditions = [];
  await screen.getByRole('button', { name: 'Refresh' }).click();
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await expect.element(screen.getByRole('textbox')).toBeVisible();
});

test('who is on the clock where the questions can’t be had clocks out without them, and sees that they have', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftEnd" />;
  const { screen } = await renderInApp(widget, 'sam', {}, ({ conditions, records }) => {
    conditions.push('500@questionnaire/associations');
    Object.assign(records.taConfigs['loc-sunset'] ?? {}, { promptEmployeeTips: false });
  });
  // The condition still holds, so the questions are missing after this try as well, and Confirm
  // appears nevertheless.
  await screen.getByRole('button', { name: 'Refresh' }).click();
  await screen.getByRole('button', { name: 'Confirm' }).click();
  // They are asked whether they did without a meal. Then the screen loads anew to which they come back.
  await screen.getByLabelText('No').click();
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.element(screen.getByText('Your shift has ended')).toBeVisible();
});

test('nobody clocks in without the questions that decide whether they may, not even after a forgotten clock-out', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftBegin" />;
  const { api, screen } = await renderInApp(widget, 'eve', {}, ({ conditions, records }) => {
    conditions.push('500@questionnaire/associations');
    // They came a minute before closing time, and can still clock out.
    const came = moment().tz('Europe/Berlin').subtract(1, 'hour').startOf('day').subtract(121, 'minutes');
    const place = { clockInLocation: 'loc-rhein', workerRole: 'Barista' };
    records.workDays['worker-7']?.records.push(buildPunch('ShiftBegin', came.valueOf(), place));
    const rules = { timeClockMissedClockOutCondition: 'ClosingTime', missedClockoutThresholdMins: 30 };
    // On an ordinary day, they came at 21:59, between 3 and about 27 hours ago. 1680 minutes are
    // 28 hours, so the longest work time hasn't run out yet, while the 30 minutes after closing
    // time have. The hour taken off above matters just after midnight: at 00:30 on the 5th, it
    // leads to 21:59 on the 3rd.
    Object.assign(records.taConfigs['loc-rhein'] ?? {}, rules, { maxWorkDurationMinutes: 1680 });
  });
  const refresh = screen.getByRole('button', { name: 'Refresh' });
  await refresh.click();
  // Unlike before a clock-out, a second failure doesn't open the way: the button to try again is
  // still all there is.
  await expect.element(refresh).toBeVisible();
  api.conditions = [];
  await refresh.click();
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await expect.element(screen.getByText('Health check')).toBeVisible();
});

test('the questions before a clock-out that a weak signal has kept away are asked once they can be had', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftEnd" />;
  const { api, screen } = await renderInApp(widget, 'sam', {}, ({ conditions, records }) => {
    conditions.push('500@questionnaire/associations');
    Object.assign(records.taConfigs['loc-sunset'] ?? {}, { enableMissMealWaiver: false });
  });
  await screen.getByRole('button', { name: 'Refresh' }).click();
  const confirm = screen.getByRole('button', { name: 'Confirm' });
  await expect.element(confirm).toBeVisible();
  // Lets the failing requests come to their end first. Questions that appear later can then only
  // stem from a request made after the conditions were lifted.
  await allAnswered(api);
  api.conditions = [];
  await confirm.click();
  await expect.element(screen.getByText('Is the till locked?')).toBeVisible();
});

test('whoever clocks out goes on without a questionnaire that is gone', async () => {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftEnd" />;
  const { screen } = await renderInApp(widget, 'sam', {}, ({ conditions, records }) => {
    // Only the questionnaire itself is gone. The list that refers to it still loads, so the widget
    // learns of the loss after Confirm.
    conditions.push('404@questionnaires/till');
    const rules = { enableMissMealWaiver: false, promptEmployeeTips: false };
    Object.assign(records.taConfigs['loc-sunset'] ?? {}, rules);
  });
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await screen.getByRole('button', { name: 'Refresh' }).click();
  await expect.element(screen.getByText('Your shift has ended')).toBeVisible();
});

/** Clocks out as far as the question for tips, where nothing else is asked. */
async function openTips() {
  const widget = <MobileWidgetClockInConfirmation clockType="ShiftEnd" />;
  const app = await renderInApp(widget, 'sam', { locationId: 'loc-sunset' }, ({ records }) => {
    records.questionnaires.length = 0;
    Object.assign(records.taConfigs['loc-sunset'] ?? {}, { enableMissMealWaiver: false });
  });
  await app.screen.getByRole('button', { name: 'Confirm' }).click();
  // The clock-out hasn't been sent at this point, so conditions that a caller sets now hit the
  // punch itself.
  return app;
}

test('tips that were typed stay in view when the signal goes, and go out with the next try', async () => {
  const { api, screen } = await openTips();
  const field = screen.getByRole('textbox');
  await field.fill('12.50');
  // Without a path, this applies to all requests, the punch included.
  api.conditions = ['offline'];
  const submit = screen.getByRole('button', { name: 'Submit' });
  await submit.click();
  await expect.element(screen.getByText('check your internet connection').first()).toBeVisible();
  await expect.element(field).toHaveValue('12.50');
  // What has failed loads anew as soon as the signal is back, behind the field.
  api.conditions = ['silent@getBusiness'];
  await submit.click();
  await expect.element(screen.getByText('Your shift has ended'), { timeout: 30_000 }).toBeVisible();
  // The text '12.50' from the field is stored as the number 12.5.
  expect(api.records.workDays['worker-6']?.records.at(-1)).toMatchObject({ cashTipAmount: 12.5 });
});

test('whoever corrects their tips after a clock-out that has arrived unnoticed hears which ones count', async () => {
  const { api, screen } = await openTips();
  await screen.getByRole('textbox').fill('10');
  // The first clock-out is stored with 10 but its answer gets lost, and loading the day fails too,
  // so the app can't find out that it has arrived.
  api.conditions = ['lost@v3/clockin/records', '500@clocks/me'];
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.element(screen.getByText('check your internet connection').first()).toBeVisible();
  api.conditions = [];
  await screen.getByRole('textbox').fill('12');
  await screen.getByRole('button', { name: 'Submit' }).click();
  // The stored 10 stands against the 12 typed later, and the worker is told whom to turn to.
  await expect.element(screen.getByText(/\$10.00 in cash tips. .* contact your manager/)).toBeVisible();
});

test('a punch that does not exist leaves no empty drawer, and the host hears why', async () => {
  const report = vi.fn();
  // Listening starts before the widget is drawn, as the error may be reported with the first
  // drawing. The function that `listenToEvents` returns ends it after the test, also when that
  // fails.
  onTestFinished(listenToEvents({ 'global:onError': report }));
  const { screen } = await renderInApp(<MobileWidgetClockInConfirmation clockType="LunchBegin" />, 'luis');
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  const error = expect.objectContaining({ message: 'The host has named no known clock type' });
  expect(report).toHaveBeenCalledWith({ event: 'api.error', error });
});
