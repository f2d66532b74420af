/*
 * Checks how a manager corrects the clocks of one day, and what the page reports to the app around
 * it. openDay renders the day and returns helpers bound to that page; they address fields by their
 * present index, so an added clock shifts those after it. The page tells through events whether it
 * has changes and can be saved, and takes commands through dispatchIntegrationEvent. Tests set
 * api.conditions or an override before a save to make it fail, and then compare the page with the
 * requests or records of the server.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { refuse, rest } from '../dev/api/rest';
import type { ClockRecord } from '../src/features/timekeeping/shared/clockRecords';
import { openPage } from './openPage';

/**
 * Day 61 of 2026 is 2 March: 31 days of January, 28 of February and 2 more.
 */
const MONDAY = { timesheetId: 'timesheet-2026-03-02', dayOfYear: 61, year: 2026 };

/** Opens the clocks of a day of Luis, for a manager. */
async function openDay(props: object = MONDAY) {
  const call = `renderIntoContainer("#app", "DayClocks", ${JSON.stringify(props)})`;
  const opened = await openPage(`mobile-timesheet.html?session=dana&call=${encodeURIComponent(call)}`);
  const { page, api, events } = opened;
  const times = page.getByRole('textbox', { name: 'Time' });
  await page.getByRole('button', { name: 'Add clock', exact: true }).waitFor();
  // The index counts the lists of that name, not the rows: the first reason list has index 0
  // although it belongs to the second clock.
  const choose = async (list: string, index: number, option: string) => {
    await page.getByRole('combobox', { name: list }).nth(index).tap();
    await page.getByRole('option', { name: option, exact: true }).tap();
  };
  return {
    ...opened,
    times,
    choose,
    async act(index: number, action: string) {
      await page.getByRole('button', { name: 'More options' }).nth(index).tap();
      await page.getByRole('menuitem', { name: action }).tap();
    },
    // Tab leaves the field, upon which a short entry such as 3:05p is taken over and shown as 3:05
    // PM.
    async enterTime(index: number, time: string) {
      await times.nth(index).fill(time);
      await times.nth(index).press('Tab');
    },
    /** Does what the app does, and waits for the end. */
    async save() {
      // Events pile up over the test, so the end of this save is one more "saved" than before. The
      // event also comes after a save that failed, so it does not mean that the clocks were
      // stored.
      const count = () => events.filter(({ name }) => name === 'dayClocks:saved').length;
      const before = count();
      await page.evaluate('dispatchIntegrationEvent("dayClocks:save")');
      await expect.poll(count).toBe(before + 1);
    },
    // Gives undefined as long as no such event has come, which is why the tests mostly poll it.
    readLast: (name: string) => events.findLast((event) => event.name === `dayClocks:${name}`)?.detail,
    listPosts: () => api.requests.filter(({ path }) => path === 'v2/clockin/records'),
  };
}

test('a manager corrects a day, with a failure on the way, and it stands in the pay period', async () => {
  const { page, api, times, choose, act, enterTime, save, readLast, listPosts } = await openDay();
  // Nothing has been changed yet, so there is nothing to save.
  await expect.poll(() => readLast('handleSavingStatusChange')).toEqual({ canSave: false });
  await enterTime(3, '3:05p');
  // The new clock gets index 3 and pushes the one of 3:05 PM to index 4.
  await act(2, 'Add clock after');
  // Screen readers hear of the new row.
  await page.getByRole('status').filter({ hasText: 'Clock-out 2:00 PM' }).waitFor();
  await page.getByText('The clocks are out of order').waitFor();
  await expect.poll(() => readLast('handleSavingStatusChange')).toEqual({ canSave: false });
  await choose('Clock type', 3, 'Break start');
  // Another row at index 4 moves 3:05 PM on to index 5, where it is looked for after the first
  // save.
  await act(3, 'Add clock after');
  await enterTime(3, '12:00p');
  await enterTime(4, '12:10p');
  // A stored clock that is deleted keeps its row until the day is saved, so the indexes after it
  // stay as they are.
  await act(1, 'Delete clock');
  // The focus has to move to the list of reasons, because the deletion cannot be saved without
  // one.
  await page.locator(':focus', { hasText: 'Select a reason' }).waitFor();
  // One deletion is not enough: the clock at index 2 still stands before the break at noon and is
  // out of order.
  await page.getByText('The clocks are out of order').waitFor();
  await choose('Select a reason', 0, 'Forgot to clock out');
  await act(2, 'Delete clock');
  await choose('Select a reason', 1, 'Wrong location');
  await expect.poll(() => readLast('handleSavingStatusChange')).toEqual({ canSave: true });

  // The request reaches the server and is carried out, but its answer never arrives. The page
  // cannot know that and has to keep the entries for another attempt.
  api.conditions = ['lost@v2/clockin/records'];
  await save();
  await page.getByText('Please check your internet connection').waitFor();
  expect(await times.nth(5).inputValue()).toBe('3:05 PM');
  // The server stores the clocks, but fails to count the hours anew.
  api.conditions = ['500@ta/timesheets/aggregate'];
  await save();
  expect(await times.last().inputValue()).toBe('3:05 PM');
  api.conditions = [];
  await save();
  // Of six rows, the two deleted ones are gone. The clocks that were sent repeatedly, after the
  // lost answer and after the failed count, must each appear once.
  await expect
    .poll(() => times.evaluateAll((fields) => fields.map((field) => (field as HTMLInputElement).value)))
    .toEqual(['5:58 AM', '12:00 PM', '12:10 PM', '3:05 PM']);

  // Saving an unchanged day still has its hours counted anew.
  await save();
  expect(listPosts().at(-1)).toMatchObject({
    query: { year: '2026', dayOfTheYear: '61' },
    body: { records: [] },
  });
  // Another view draws the same day from the server and has to show the new break.
  await page.evaluate('mobileTimesheetDayRender(2026, 61, 60, "worker-2")');
  await page.getByText('Break start - 12:00 PM').waitFor();
});

test('whoever cancels gets the day as it was, and whoever may not correct it only sees it', async () => {
  const { page, events, times, act, readLast } = await openDay();
  await act(3, 'Delete clock');
  await expect.poll(() => readLast('handleIsDirty')).toEqual({ isDirty: true });
  await page.evaluate('unmountIfCan()');
  await expect.poll(() => events).toContainEqual({ name: 'global:unmount', detail: true });
  await page.evaluate('dispatchIntegrationEvent("dayClocks:cancelEditing")');
  await expect.poll(() => readLast('handleIsDirty')).toEqual({ isDirty: false });
  // The deleted clock can be edited again, so cancelling has taken back its deletion.
  expect(await times.nth(3).isEnabled()).toBe(true);
  await page.evaluate('renderDayClocks({ timesheetId: "timesheet-2026-03-05", dayOfYear: 64, year: 2026 })');
  await page.getByText('12:15 PM').waitFor();
  // Counted once the day is on the screen; before that, zero fields would prove nothing.
  expect(await times.count()).toBe(0);
});

test('whoever cancels after a save whose answer got lost sees the day that the server has', async () => {
  const { page, api, times, enterTime, save, readLast } = await openDay();
  await enterTime(3, '3:05p');
  api.conditions = ['lost@v2/clockin/records'];
  await save();
  api.conditions = [];
  await page.evaluate('dispatchIntegrationEvent("dayClocks:cancelEditing")');
  await expect.poll(() => readLast('handleIsDirty')).toEqual({ isDirty: false });
  // The server did store the clocks, so their hours have to be counted anew although the manager
  // cancels.
  await expect.poll(() => api.requests.some(({ path }) => path === 'ta/timesheets/aggregate')).toBe(true);
  // The field must show the stored 3:05 PM and not the time from before the edit, so the day has
  // to come from the server.
  await expect.poll(() => times.nth(3).inputValue()).toBe('3:05 PM');
});

test('the first clock of a day is stored once, though an answer gets lost and its time is corrected since', async () => {
  // This day is named by its worker instead of a timesheet. Day 63 is 4 March, the date of the
  // timesheet checked at the end.
  const { page, api, times, choose, act, enterTime, save, readLast } = await openDay({
    workerId: 'worker-2',
    dayOfYear: 63,
    year: 2026,
  });
  await page.getByRole('button', { name: 'Add clock' }).tap();
  await expect.poll(() => readLast('handleIsDirty')).toEqual({ isDirty: true });
  // A clock that was never stored vanishes without a trace, and the day counts as unchanged again.
  // Deleting a stored clock would make it dirty.
  await act(0, 'Delete clock');
  await expect.poll(() => readLast('handleIsDirty')).toEqual({ isDirty: false });
  await page.getByRole('button', { name: 'Add clock' }).tap();
  await choose('Work role', 0, 'Baker');
  // Filled without leaving the field, unlike enterTime, so saving has to take over a time that is
  // still being entered.
  await times.fill('9:00a');
  api.conditions = ['lost@v2/clockin/records'];
  await save();
  await page.getByText('Please check your internet connection').waitFor();
  api.conditions = [];
  // The server already has the clock with 9:00, which the page does not know. The next save must
  // correct that clock instead of adding a second one.
  await enterTime(0, '9:05a');
  await save();
  await page.getByRole('cell', { name: '9:05 AM' }).waitFor();
  await save();
  // Compares the whole list: after three saves there is one clock, with the corrected time.
  expect(api.records.correctedDays['timesheet-2026-03-04']).toEqual([
    expect.objectContaining({ clockType: 'ShiftBegin', clockTime: Date.parse('2026-03-04T09:05-05:00') }),
  ]);
});

test('a manager without arrow keys can tell that somebody stayed past midnight', async () => {
  const { page, enterTime, save, readLast, listPosts } = await openDay();
  // Without a further hint, 12:30a means the first hour of the same Monday, which lies before the
  // clock-in.
  await enterTime(3, '12:30a');
  await page.getByText('Invalid clock times').waitFor();
  await page.getByRole('button', { name: 'Next day' }).nth(3).tap();
  await expect.poll(() => readLast('handleSavingStatusChange')).toEqual({ canSave: true });
  await save();
  // Half past midnight on Tuesday 3 March, the day after the one that is open.
  const clockTime = Date.parse('2026-03-03T00:30-05:00');
  expect(listPosts()[0]?.body).toMatchObject({ records: [{ clockType: 'ShiftEnd', clockTime }] });
});

test('whoever worked at another place gets one of its roles', async () => {
  const { page, api, choose, readLast } = await openDay();
  // Registered after the day was opened, so the roles of the first place are loaded already and
  // only later requests get "Counter".
  api.override(
    rest.get('schedule/queryScheduleRoleConfig', () =>
      HttpResponse.json({ scheduleRoleConfig: [{ workerRole: 'Counter' }] }),
    ),
  );
  await page.getByRole('combobox', { name: 'Location' }).tap();
  await page.getByPlaceholder('Search').fill('Rhein');
  await page.getByRole('button', { name: 'Rheinufer' }).tap();
  await expect.poll(() => readLast('handleIsDirty')).toEqual({ isDirty: true });
  // The former role does not exist at the new place, so its list has to be marked invalid until
  // another one is chosen.
  await page.getByRole('combobox', { name: 'Work role' }).and(page.locator('[aria-invalid=true]')).waitFor();
  await expect.poll(() => readLast('handleSavingStatusChange')).toEqual({ canSave: false });
  await choose('Work role', 0, 'Counter');
  await expect.poll(() => readLast('handleSavingStatusChange')).toEqual({ canSave: true });
});

test('without reasons and work roles to choose from, nobody is asked for them', async () => {
  const { page, api, act, save, readLast, listPosts } = await openDay();
  api.override(
    rest.get('ta/config/', () => HttpResponse.json({ record: { changeReasonTemplatesList: null } })),
    rest.get('schedule/queryScheduleRoleConfig', () => HttpResponse.json({ scheduleRoleConfig: [] })),
  );
  // The page has loaded reasons and roles already, so it has to start again to meet the empty
  // answers.
  await page.reload();
  await act(3, 'Delete clock');
  await page.getByRole('button', { name: 'Add clock', exact: true }).tap();
  await expect.poll(() => readLast('handleSavingStatusChange')).toEqual({ canSave: true });
  await save();
  // The added clock is a clock-out without anybody choosing its type, as it follows a day whose
  // own clock-out was deleted.
  expect(listPosts()[0]?.body).toMatchObject({ records: [{ deleted: true }, { clockType: 'ShiftEnd' }] });
});

test('whoever cancels after a refusal sees what somebody else has made of the day', async () => {
  const { page, api, times, enterTime, save } = await openDay();
  await enterTime(3, '3:05p');
  const errorMessage = 'Somebody else has changed this day';
  // The server refuses and names its reason, which has to appear on the page word for word.
  api.override(rest.post('v2/clockin/records', () => refuse('Conflict', 409, { errorMessage })));
  await save();
  await page.getByText(errorMessage).waitFor();
  // The day changes on the server only after the refusal, so cancelling must fetch it anew;
  // neither the former clocks nor the edit may come back.
  api.records.correctedDays['timesheet-2026-03-02'] = [
    { clockType: 'ShiftBegin', clockTime: Date.parse('2026-03-02T07:00-05:00') } as ClockRecord,
  ];
  await page.evaluate('dispatchIntegrationEvent("dayClocks:cancelEditing")');
  await expect.poll(() => times.count()).toBe(1);
  expect(await times.inputValue()).toBe('7:00 AM');
});

test('a clock-out that the worker makes while a manager enters one is no second one', async () => {
  const { page, api, times, act, save, readLast, listPosts } = await openDay();
  const punch = (clockType: ClockRecord['clockType'], time: string) =>
    ({ clockInRecordId: time, clockType, clockTime: Date.parse(`2026-03-02T${time}-05:00`) }) as ClockRecord;
  // The server answers from this very array, so the push further down changes the day while the
  // page is open.
  const clocks = [punch('ShiftBegin', '06:00')];
  api.records.correctedDays['timesheet-2026-03-02'] = clocks;
  await page.reload();
  await expect.poll(() => times.count()).toBe(1);
  await page.getByRole('button', { name: 'Add clock' }).tap();
  await page.getByRole('combobox', { name: 'Clock type' }).last().tap();
  await page.getByRole('option', { name: 'Clock-out' }).tap();
  clocks.push(punch('ShiftEnd', '14:04'));
  // The save has to notice the clock that came in between. It shows the changed day and sends no
  // records, as the empty list of posts below confirms.
  await save();
  await page.getByText('The time entries have changed since you opened this day').waitFor();
  expect(await times.last().inputValue()).toBe('2:04 PM');
  await expect.poll(() => readLast('handleSavingStatusChange')).toEqual({ canSave: false });
  expect(listPosts()).toEqual([]);
  // Index 1 is the clock that the manager entered and never stored. Once it is gone, the day
  // equals that of the server.
  await act(1, 'Delete clock');
  await expect.poll(() => readLast('handleIsDirty')).toEqual({ isDirty: false });
});

test('work roles that failed to load come when somebody opens their list', async () => {
  const { page, api, events } = await openDay();
  api.conditions = ['500@queryScheduleRoleConfig'];
  // Empties the array that openPage goes on filling. Events of the first load would otherwise
  // satisfy the poll below.
  events.length = 0;
  await page.reload();
  const roles = page.getByRole('combobox', { name: 'Work role' });
  await roles.waitFor();
  // On a busy machine, the call may fail only after the list has opened.
  await expect.poll(() => JSON.stringify(events)).toContain('queryScheduleRoleConfig');
  // Cleared before the list is opened, because opening it has to send the request again and this
  // one must succeed.
  api.conditions = [];
  await roles.tap();
  await page.getByRole('option', { name: 'Baker', exact: true }).tap();
  await page.getByText('Baker').first().waitFor();
});
