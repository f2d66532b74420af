/*
 * Plays whole shifts on the status widget and on the drawer in which each punch is confirmed. The
 * widget announces by an event which punch a button stands for; `openDrawer` reads that event and
 * opens the drawer as a page of its own, as the app would. The drawer reports its end by another
 * event, after which `ended` closes it and has the status drawn again. The tests then compare the
 * punches in `api.records` and the calls in `api.requests` with what was chosen. Changed settings
 * take effect after a reload of the widget.
 */
import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { openPage } from './openPage';

/** Opens the status widget. `openDrawer` does what the app does when somebody taps a button of it. */
async function openStatus(session: string) {
  const opened = await openPage(`mobile_clocking_widget.html?session=${session}`);
  const { page, events } = opened;
  const tap = (name: string) => page.getByRole('button', { name, exact: true }).tap();

  async function openDrawer(button: string) {
    await tap(button);
    // Earlier drawers have left events of the same name in the list. The last one belongs to the
    // tap just made.
    const request = events.findLast(({ name }) => name === 'clockInStatus:goToConfirmation');
    // A button that names no clock type or destination leads to a plain `null` in the call below,
    // instead of the word undefined.
    const { clockType = null, destination = null } = (request?.detail ?? {}) as Record<string, string>;
    const drawer = await page.context().newPage();
    // Set up before the drawer loads, so that its event can't come too early to be heard. A
    // promise settles once, so a repeated event changes nothing.
    const ended = new Promise<void>((resolve) => {
      drawer.exposeFunction('receiveEvent', (name: string) => {
        if (name === 'clockInConfirmation:goToStatus') resolve();
      });
    });
    const call = `mobileClockInConfirmationRender(${JSON.stringify(clockType)}, ${JSON.stringify(destination)})`;
    // The drawer lives at the widget's own address. Its query is replaced: the session stays, and
    // the call names the punch.
    await drawer.goto(`${page.url().split('?')[0]}?session=${session}&call=${encodeURIComponent(call)}`);
    // `ended` is handed out as a function, so a test that never calls it keeps the drawer open and
    // the status as it is.
    return { drawer, choose: (name: string) => choose(drawer, name), ended: () => close(drawer, ended) };
  }

  async function close(drawer: Page, ended: Promise<void>) {
    // If the drawer never asks to go back, this waits until the test times out. The status is
    // drawn again after the drawer has closed.
    await ended;
    await drawer.close();
    await page.evaluate('mobileClockInStatusReload()');
  }

  return { ...opened, openDrawer };
}

/** Taps a button, a choice or a row of a list. */
const choose = (page: Page, name: string) =>
  page
    .getByRole('button', { name, exact: true })
    .or(page.getByLabel(name, { exact: true }))
    .tap();

test('a worker takes a break, moves on, answers what they are asked, clocks out and rates the shift', async () => {
  const { page, api, errors, openDrawer } = await openStatus('sam');
  // This is the API's live array, so the punches made below appear in it without being fetched
  // again.
  const { records = [] } = api.records.workDays['worker-6'] ?? {};

  const rest = await openDrawer('Break');
  expect(await page.getByRole('button', { name: 'Clock out' }).isDisabled()).toBe(true);
  await rest.choose('Confirm');
  await rest.drawer.getByText('Enjoy your break! See you at').waitFor();
  await rest.ended();
  await page.getByText('Break ends in').waitFor();
  // During a break there is no transfer. The shift has to be resumed first.
  expect(await page.getByRole('button', { name: 'Transfer' }).isDisabled()).toBe(true);

  const back = await openDrawer('Resume shift');
  await back.choose('Confirm');
  await back.ended();

  const transfer = await openDrawer('Transfer');
  await transfer.choose('Select work role');
  await transfer.choose('Barista');
  await transfer.choose('Confirm');
  // Sunset Avenue asks its questions at every clock-out, and a transfer to another role is one, too.
  await transfer.choose('No');
  await transfer.choose('Submit');
  await transfer.choose('Submit');
  await transfer.drawer.getByText('Thank you, Sam!').waitFor();
  await transfer.choose('Close');
  await transfer.ended();
  await page.getByText('Barista').first().waitFor();
  // A transfer makes two punches: the end in the old role and the beginning in the new one.
  const [left, joined] = records.slice(-2);
  expect(left).toMatchObject({ clockType: 'ShiftEnd', workerRole: 'Counter', waiverType: 'NotWaived' });
  expect(joined).toMatchObject({ clockType: 'ShiftBegin', workerRole: 'Barista' });
  // The two must not share a time, or their order would be open. The new beginning is exactly 1
  // later than the end.
  expect(Number(joined?.clockTime) - Number(left?.clockTime)).toBe(1);
  // The answer about the waiver belongs to the end of the old role and must not be copied to the
  // new beginning.
  expect(joined).not.toHaveProperty('waiverType');

  const end = await openDrawer('Clock out');
  await end.choose('Confirm');
  await end.choose('No');
  await end.choose('Submit');
  await end.choose('Enter cash tips');
  // Typed key by key, so that the field deals with each character. The leading zero and the third
  // decimal have to fall away: 012.505 becomes 12.50, which the record holds as 12.5.
  await end.drawer.keyboard.type('012.505');
  await end.choose('Submit');
  // The hours before the transfer count, too. They are rounded to a quarter of an hour, so it may be four or five.
  await end.drawer.getByText(/You worked [45] hours/).waitFor();
  // The second such line is there because the transfer began the shift anew: both beginnings are
  // listed.
  await end.drawer
    .getByText(/^Clocked in at/)
    .nth(1)
    .waitFor();
  await end.choose('Not good');
  await end.choose('It was too busy');
  await end.choose('Submit');
  await end.ended();
  await page.getByText('Current time').waitFor();

  const last = records.at(-1);
  expect(last).toMatchObject({ clockType: 'ShiftEnd', cashTipAmount: 12.5 });
  // The punch goes out first, as the answers and the rating carry the id of its record and can't
  // be sent without it.
  const sent = api.requests.filter(({ method }) => method === 'POST').slice(-3);
  expect(sent).toMatchObject([
    { path: 'v3/clockin/records' },
    { body: { records: [{ answers: [{ value: 'till-no' }], associableId: last?.clockInRecordId }] } },
    { body: { records: [{ good: false, cause: 'TooBusy', clockInRecordId: last?.clockInRecordId }] } },
  ]);
  // The ShiftEnd and ShiftBegin in the middle are the transfer. The last ShiftEnd is the real
  // clock-out.
  expect(records.map(({ clockType }) => clockType)).toEqual(
    'ShiftBegin RestBreakBegin RestBreakEnd ShiftEnd ShiftBegin ShiftEnd'.split(' '),
  );
  expect(errors).toEqual([]);
});

test('a worker who declines a change at clock-out is clocked out, and the answer goes out as it was given', async () => {
  const { page, api, openDrawer } = await openStatus('sam');
  // These settings bring up the question about a changed shift, while the waiver, the tips and the
  // questionnaires are taken out of the way. That leaves the change as the one thing to answer
  // between the confirmation and the rating.
  const rules = {
    scheduleChangeConsentOption: 'Any',
    minThresholdAddShiftMins: 15,
    enableMissMealWaiver: false,
  };
  Object.assign(api.records.taConfigs['loc-sunset'] ?? {}, rules, { promptEmployeeTips: false });
  api.records.questionnaires.length = 0;
  await page.reload();
  const end = await openDrawer('Clock out');
  await end.choose('Confirm');
  await end.choose('Manager requested');
  await end.choose('Decline');
  await end.choose('Submit');
  await end.drawer.getByText('How was your shift?').waitFor();
  // Declining the change doesn't hold back the punch. The answer that goes out refers to the id of
  // this record.
  const punch = api.records.workDays['worker-6']?.records.at(-1);
  expect(punch?.clockType).toBe('ShiftEnd');
  expect(api.requests.findLast(({ path }) => path === 'ta/timesheets/assessViolations')?.body).toMatchObject({
    records: [{ action: 'Decline', type: 'ClockReduce', clockRecordId: punch?.clockInRecordId }],
  });
});

test('an answer that is hidden again does not cancel, and after a failed punch only the last answer counts', async () => {
  const { page, api, openDrawer } = await openStatus('dana');
  const rules = { scheduleChangeConsentOption: 'Any', minThresholdAddShiftMins: 15 };
  Object.assign(api.records.taConfigs['loc-pier'] ?? {}, rules, { enforceClockInsideGeofenceRadius: false });
  await page.reload();
  const begin = await openDrawer('Clock in');
  // The first punch is made to fail, so that the drawer has to be gone through twice with
  // different answers.
  api.conditions = ['500@v3/clockin/records'];
  await begin.choose('Clock in anyway');
  await begin.choose('Manager requested');
  await begin.choose('Decline');
  // This reason hides the question to which Decline was the answer. Submitting must therefore
  // attempt the punch and run into the failure, and not call the whole thing off.
  await begin.choose('Personal reason');
  await begin.choose('Submit');
  await begin.drawer.getByText('Something went wrong').waitFor();
  api.conditions = [];
  await begin.choose('Clock in anyway');
  await begin.choose('Manager requested');
  await begin.choose('Agree');
  await begin.choose('Submit');
  await begin.drawer.getByText('Your shift has started').waitFor();
  // Neither the Decline nor the personal reason of the first round may show up here: the request
  // carries the answers of the second.
  expect(api.requests.findLast(({ path }) => path === 'ta/timesheets/assessViolations')?.body).toMatchObject({
    records: [{ action: 'Confirm', initiatorType: 'EmployerInitiated' }],
  });
});

test('answers that call for a manager go out at once, and not again with the punch that the manager allows', async () => {
  const { api, openDrawer } = await openStatus('eve');
  Object.assign(api.records.workDays['worker-7'] ?? {}, { canClockInOther: true });
  const { drawer, choose: chooseInDrawer } = await openDrawer('Clock in');
  await chooseInDrawer('Confirm');
  await chooseInDrawer('Yes');
  await chooseInDrawer('OK');
  await chooseInDrawer('I have washed my hands');
  await chooseInDrawer('Submit');
  await drawer.getByText('Check your answers').waitFor();
  await chooseInDrawer('Submit');
  await drawer.getByText('Your answers need a review').waitFor();
  // The answers have been sent by now, but no punch has been made.
  expect(api.records.workDays['worker-7']?.records).toEqual([]);
  await chooseInDrawer('Clock in anyway');
  await drawer.getByText('Your shift has started').waitFor();
  const sent = api.requests.filter(
    ({ method, path }) => method === 'POST' && path === 'questionnaires/survey',
  );
  // There was no punch yet to tie the answers to, hence the null. The list must match in length,
  // too, so a second sending along with the allowed punch would fail here.
  expect(sent).toMatchObject([{ body: { records: [{ associableId: null }] } }]);
});

test('a worker without a shift chooses their role and clocks in', async () => {
  const { api, openDrawer } = await openStatus('theo');
  const { drawer, choose: chooseInDrawer } = await openDrawer('Clock in');
  await chooseInDrawer('Clock in anyway');
  await chooseInDrawer('Select work role');
  await chooseInDrawer('Counter');
  await chooseInDrawer('Confirm');
  await drawer.getByText('Your shift has started').waitFor();
  // The location wasn't chosen in the drawer and must be filled in all the same. The list has to
  // hold exactly this one punch.
  expect(api.records.workDays['worker-8']?.records).toMatchObject([
    { clockType: 'ShiftBegin', clockInLocation: 'loc-pier', workerRole: 'Counter' },
  ]);
});

test('a transfer whose answer gets lost is not made again when the drawer opens anew', async () => {
  const { api, openDrawer } = await openStatus('sam');
  const { drawer, choose: chooseInDrawer } = await openDrawer('Transfer');
  await chooseInDrawer('Select work role');
  await chooseInDrawer('Shift lead');
  await chooseInDrawer('Sunset Avenue');
  await chooseInDrawer('Rheinufer');
  // Rheinufer has no shift leads.
  expect(await drawer.getByRole('button', { name: 'Confirm' }).isDisabled()).toBe(true);
  // The change of location has made the chosen role invalid, and Confirm stays locked until a role
  // is picked that exists there.
  await chooseInDrawer('Select work role');
  await chooseInDrawer('Barista');
  // The punch reaches the records but its answer is lost, and the failing `clocks/me` keeps the
  // drawer from finding out what became of it.
  api.conditions = ['lost@v3/clockin/records', '500@clocks/me'];
  await chooseInDrawer('Confirm');
  await drawer.getByText('check your internet connection').first().waitFor();
  api.conditions = [];
  // The address still asks for a transfer. The drawer has to recognize that it was already made,
  // and thank for it instead of offering it again.
  await drawer.reload();
  await drawer.getByText('Thank you, Sam!').waitFor();
  // Opened again after that, the drawer asks for another transfer instead of thanking for the last.
  await drawer.reload();
  await drawer.getByRole('button', { name: 'Confirm' }).waitFor();
  // One beginning from before, plus the end and the beginning of a single transfer. A repeated
  // transfer would make it five.
  expect(api.records.workDays['worker-6']?.records).toHaveLength(3);
});

test('an app that keeps its web view has each punch confirmed, whatever the last one has left', async () => {
  const { page, api, openDrawer } = await openStatus('sam');
  // Shortly after midnight, the clock would ask about the short rest since the last shift.
  for (const config of Object.values(api.records.taConfigs)) config.clopeningConsentEnabled = false;
  await page.reload();
  const { drawer, choose: chooseInDrawer } = await openDrawer('Clock out');
  await chooseInDrawer('Confirm');
  // Waives the break, which the record of the clock-out shows as `Waived`. The punches after it
  // must not inherit this answer.
  await chooseInDrawer('Yes');
  await chooseInDrawer('Submit');
  await chooseInDrawer('Submit');
  await chooseInDrawer('Skip');
  await drawer.getByText('How was your shift?').waitFor();

  // Draws the next punch into the page that is still open, so everything that the last one left in
  // memory is still there. Each of the three has to ask for its own confirmation.
  await drawer.evaluate('mobileClockInConfirmationRender("ShiftBegin", null)');
  await chooseInDrawer('Confirm');
  await drawer.getByText('Your shift has started').waitFor();
  await drawer.evaluate('mobileClockInConfirmationRender("RestBreakBegin", null)');
  await chooseInDrawer('Confirm');
  await drawer.getByText('Enjoy your break!').waitFor();
  await drawer.evaluate('mobileClockInConfirmationRender("RestBreakEnd", null)');
  await chooseInDrawer('Confirm');
  await drawer.getByText('Welcome back!').waitFor();

  // Skips the beginning that was there at the start. Next comes the clock-out, and then the three
  // punches made in the same page.
  const [, ended, ...later] = api.records.workDays['worker-6']?.records ?? [];
  expect(ended).toMatchObject({ clockType: 'ShiftEnd', waiverType: 'Waived' });
  expect(later.map(({ clockType, waiverType }) => [clockType, waiverType])).toEqual([
    ['ShiftBegin', undefined],
    ['RestBreakBegin', undefined],
    ['RestBreakEnd', undefined],
  ]);
});
