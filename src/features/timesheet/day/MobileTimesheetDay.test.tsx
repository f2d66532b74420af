import { HttpResponse } from 'msw';
import { useState } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { refuse, rest } from '../../../../dev/api/rest';
import type { StandInApi } from '../../../../dev/api/standInApi';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import type { TimesheetDayRecord } from '../api/dayRecords';
import { MobileTimesheetDay } from './MobileTimesheetDay';

// Day 365 of 2026 is December 31, so with this clock the day under test is yesterday. Only `Date`
// is faked: timers keep running, and with them the polling of the expectations.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-01-01T12:00:00-05:00') }));
afterEach(() => void vi.useRealTimers());

const renderDay = (userName: string, prepare?: (api: StandInApi) => void) =>
  renderInApp(<MobileTimesheetDay year={2026} dayOfTheYear={365} />, userName, {}, prepare);

/**
 * Returns a function that takes the server, so it can be handed to `renderDay` as `prepare` or be
 * called with an `api` directly.
 */
const answerDay = (record: TimesheetDayRecord) => (api: StandInApi) =>
  api.override(rest.get('ta/timesheets/timeClock/:id', () => HttpResponse.json({ record })));

/** Opens the day of one worker, then of the other. */
function Host() {
  // Each click swaps the two ids, so the second click leads back to the worker who was shown
  // first.
  const [workerId, open] = useState('worker-2');
  return (
    <>
      <button type="button" onClick={() => open(workerId === 'worker-2' ? 'worker-5' : 'worker-2')}>
        Open the other one
      </button>
      <MobileTimesheetDay year={2026} dayOfTheYear={365} workerId={workerId} />
    </>
  );
}

test("another worker's day has nothing of the one before, and each is as it stands now", async () => {
  // The handler below reads this object at each request, so a later change to it shows up in the
  // next answer without a new override.
  const hours: Record<string, number> = { 'worker-2': 7.5, 'worker-5': 3.25 };
  const { screen } = await renderInApp(<Host />, 'dana', {}, (api) =>
    api.override(
      rest.get('ta/timesheets/timeClock/:id', ({ params }) =>
        HttpResponse.json({ record: { hoursWorked: hours[String(params.id)] } }),
      ),
    ),
  );
  const openOther = screen.getByRole('button', { name: 'Open the other one' });
  await expect.element(screen.getByText('7.5')).toBeVisible();
  await openOther.click();
  await expect.element(screen.getByText('3.25')).toBeVisible();
  // Changed while the other worker's day is on screen. Coming back must show 8.00, which can come
  // only from a new request and not from the 7.5 that was loaded first.
  hours['worker-2'] = 8;
  await openOther.click();
  await expect.element(screen.getByText('8.00')).toBeVisible();
});

test('whoever looks at the days of others attests their own alone, by whichever id the app names them', async () => {
  // The last two ids both name the signed-in worker, the first one somebody else.
  const shown = ['worker-2', 'worker-1', 'member-1'];
  const days = shown.map((workerId) => (
    <section key={workerId} aria-label={workerId}>
      <MobileTimesheetDay year={2026} dayOfTheYear={365} workerId={workerId} />
    </section>
  ));
  const { screen } = await renderInApp(days, 'dana');
  const buttons = screen.getByRole('button', { name: 'Attest' });
  // The buttons appear only after the days and the attestation settings have loaded, so the count
  // is polled before the elements are read.
  await expect.poll(() => buttons.elements().length).toBe(2);
  // Each button is traced back to the labelled section around it. The elements come in document
  // order, so the expected ids stand in the order of `shown`, without `worker-2`.
  const attested = buttons.elements().map((button) => button.closest('section[aria-label]')?.ariaLabel);
  expect(attested).toEqual(['worker-1', 'member-1']);
});

test('a note stays in its sheet until the server has it, and reaches it once', async () => {
  const { api, screen } = await renderDay('luis');
  // Counts over the histories of all days, so a note that was filed twice or under another day
  // would show as well.
  const countNotes = () =>
    Object.values(api.records.attestations.history)
      .flat()
      .filter((event) => event?.type === 'NOTE').length;
  await screen.getByRole('button', { name: 'Reject' }).click();
  const note = screen.getByRole('textbox', { name: 'Add a note' });
  await note.fill('I stayed until three');

  // First failure: the server refuses the note. The sheet has to stay open with the text still in
  // its field, so that nobody types it again.
  api.conditions = ['500@comment'];
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  await expect.element(note).toHaveValue('I stayed until three');
  // Second failure: the server keeps the note, but its answer gets lost. The count becomes 1
  // although the screen reports a lost connection.
  api.conditions = ['lost@comment'];
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.poll(countNotes).toBe(1);
  await expect
    .element(screen.getByRole('dialog').getByText('Please check your internet connection'))
    .toBeVisible();
  await expect.element(note).toBeVisible();
  // The third attempt has to find out that the note is already there. The sheet closes, and the
  // count is still 1 and not 2.
  api.conditions = [];
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.element(note).not.toBeInTheDocument();
  expect(countNotes()).toBe(1);
});

test('the same words of the day before are no note that arrived', async () => {
  // Puts a note with the same words into the history, dated 24 hours before the faked now.
  // Comparing the text alone would take this old note for the new one.
  const { api, screen } = await renderDay('luis', ({ records }) => {
    const event = { type: 'NOTE' as const, data: { action: 'Comment', note: 'Too few hours' } };
    const actionDate = Date.now() - 24 * 3_600_000;
    records.attestations.history['timesheet-2026-12-31'] = [{ ...event, actionDate }];
  });
  const listNotes = () => api.records.attestations.history['timesheet-2026-12-31']?.filter(isNote);
  const isNote = ({ type }: { type: string }) => type === 'NOTE';
  await screen.getByRole('button', { name: 'Reject' }).click();
  await screen.getByRole('textbox', { name: 'Add a note' }).fill('Too few hours');
  // The failed attempt matters here: only after it is there a reason to ask whether the note has
  // arrived after all.
  api.conditions = ['500@comment'];
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  api.conditions = [];
  await screen.getByRole('button', { name: 'Submit' }).click();
  // Two notes, the old one and the new one. If the old one had passed for the new one, the list
  // would stay at one.
  await expect.poll(listNotes).toHaveLength(2);
});

test('a rejection that failed goes out again with its note', async () => {
  const { api, screen } = await renderDay('luis', (server) => {
    server.conditions = ['500@assessChange'];
  });
  // Choosing Reject sends the rejection at once and opens the sheet, so the error shows up before
  // anything is submitted.
  await screen.getByRole('button', { name: 'Reject' }).click();
  await screen.getByRole('textbox', { name: 'Add a note' }).fill('I stayed until three');
  await expect.element(screen.getByText('Something went wrong').first()).toBeVisible();
  // Submitting repeats the failed rejection first. It fails again, which makes two posts, and the
  // note is held back.
  await screen.getByRole('button', { name: 'Submit' }).click();
  const listSent = () => api.requests.filter(({ method }) => method === 'POST').map(({ path }) => path);
  await expect.poll(listSent).toHaveLength(2);
  api.conditions = [];
  // The button is disabled while a rejection is on its way, so the test waits for it before it
  // submits again.
  await expect.element(screen.getByRole('button', { name: 'Submit' })).toBeEnabled();
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.element(screen.getByText('You rejected this timesheet')).toBeVisible();
  // Three rejections, of which the third succeeds, and only then the note. The order proves that
  // no note went out ahead of its rejection.
  await expect
    .poll(() => listSent().map((path) => path.split('/').at(-1)))
    .toEqual([...Array(3).fill('assessChange'), 'comment']);
});

test('whoever may not reject a day any more reads why', async () => {
  // The server's own wording has to reach the worker inside the open sheet, not a general error
  // text.
  const errorMessage = 'This day has been paid';
  const { screen } = await renderDay('luis', (api) =>
    api.override(rest.post('ta/timesheets/assessChange', () => refuse('Closed', 400, { errorMessage }))),
  );
  await screen.getByRole('button', { name: 'Reject' }).click();
  await expect.element(screen.getByRole('dialog').getByText(errorMessage)).toBeVisible();
});

test.each([
  { employer: 'an employer who has set no end for it', days: undefined, isOpen: true },
  { employer: 'one who gave a day for it', days: 1, isOpen: false },
])('yesterday can be judged anew with $employer: $isOpen', async ({ days, isOpen }) => {
  // The day starts out as rejected, and the employer's setting alone decides whether the menu for
  // changing that is offered.
  const { screen } = await renderDay('luis', ({ records: { attestations } }) => {
    attestations.answers['timesheet-2026-12-31'] = 'Decline';
    attestations.config.timesheetPendingAttestationCutOffPeriod = days;
  });
  await expect.element(screen.getByText('You rejected this timesheet')).toBeVisible();
  // Read only after the status is visible. Before that, zero buttons could simply mean that the
  // day had not loaded yet.
  const change = screen.getByRole('button', { name: 'More options' });
  expect(change.elements()).toHaveLength(isOpen ? 1 : 0);
});

test('an attestation whose answer got lost shows once the connection is back', async () => {
  const { api, screen } = await renderDay('luis', (server) => {
    server.conditions = ['lost@assessChange'];
  });
  await screen.getByRole('button', { name: 'Attest' }).click();
  // The message stands above the day and beside the button.
  const lostConnection = screen.getByText('Please check your internet connection');
  // `nth` counts from zero, so this waits for the second of the two messages.
  await expect.element(lostConnection.nth(1)).toBeVisible();
  api.conditions = [];
  // Attest is not pressed a second time. The server had recorded the answer, so loading the day
  // again is enough to show it, and both messages go away.
  await screen.getByRole('button', { name: 'Refresh' }).click();
  await expect.element(screen.getByText('You attested this timesheet')).toBeVisible();
  await expect.element(lostConnection).not.toBeInTheDocument();
});

test('who is still at work sees the punches so far, in the time of the place', async () => {
  // The expected times lie eight hours behind UTC: 14:00Z shows as 6:00 AM, 18:00Z as 10:00 AM and
  // 19:00Z as 11:00 AM.
  const punch = { clockInLocation: 'loc-sunset', workerRole: 'Baker' };
  const { screen } = await renderDay(
    'luis',
    answerDay({
      clockIns: [
        { in: { ...punch, clockType: 'ShiftBegin', clockTime: Date.parse('2026-12-31T14:00Z') } },
        {
          in: { ...punch, clockType: 'MealBreakBegin', clockTime: Date.parse('2026-12-31T18:00Z') },
          out: {},
        },
        {
          // A server that is newer than this screen may send other types.
          in: { ...punch, clockType: 'OnCall' as ClockType, clockTime: Date.parse('2026-12-31T19:00Z') },
        },
        null,
      ],
    }),
  );
  // The empty `out` of the meal break and the `null` record add no line of their own. The unknown
  // type falls back to a plain "Clock", and the shift without an end still closes with a
  // "Clock-out" that has no time.
  const entries = screen.getByRole('listitem');
  await expect.element(entries.first()).toHaveTextContent('Clock-in - 6:00 AM');
  // The no-break spaces of the page are turned into plain ones, so that the expected lines can be
  // written with normal spaces.
  expect(entries.elements().map((entry) => entry.textContent?.replaceAll('\u00a0', ' '))).toEqual([
    'Clock-in - 6:00 AM',
    'Meal break start - 10:00 AM',
    'Clock - 11:00 AM',
    'Clock-out',
  ]);
});

test('hours are rounded before they are cut, in every language, and what came as text shows as all others', async () => {
  const day = <MobileTimesheetDay year={2026} dayOfTheYear={365} />;
  // The numbers and even the decimal scale arrive as text, which the casts to `object` let past
  // the types.
  const { screen } = await renderInApp(day, 'luis', { locale: 'de_DE' }, (api) => {
    api.records.taConfigs['loc-pier'] = { decimalScale: '2' } as object;
    answerDay({
      hoursScheduled: '8',
      hoursWorked: '5.616666',
      estimatedPay: 'soon',
    } as object as TimesheetDayRecord)(api);
  });
  // 5.616666 rounds to 5.62, where cutting it would give 5.61. The text "8" becomes 8.00, and
  // "soon", which is no number, shows as dashes. The decimal point stays a point in the German
  // locale.
  for (const figure of ['8.00', '5.62', '--']) await expect.element(screen.getByText(figure)).toBeVisible();
});

test.each([
  { says: 'nothing', respond: () => new HttpResponse(null, { status: 204 }) },
  { says: 'no list of punches', respond: () => HttpResponse.json({ record: { clockIns: 'none' } }) },
])('a day of which the server says $says can be loaded again, and shows no zeros', async ({ respond }) => {
  const { screen } = await renderDay('luis', (api) =>
    api.override(rest.get('ta/timesheets/timeClock/:id', respond)),
  );
  // Once Refresh is there, the answer has been handled, so the missing "No time entries" below
  // means that the day counts as failed and not as empty.
  await expect.element(screen.getByRole('button', { name: 'Refresh' })).toBeVisible();
  await expect.element(screen.getByText('No time entries')).not.toBeInTheDocument();
});

test('a day on screen stays when it can not be loaded anew, but nobody attests what may have changed', async () => {
  const { api, screen } = await renderDay('luis');
  const clock = screen.getByText('Clock-in');
  const attest = screen.getByRole('button', { name: 'Attest' });
  await expect.element(attest).toBeVisible();
  // Set only after the day is on screen, so the first load succeeds and the reload fails.
  api.conditions = ['500@timeClock'];
  // Stands for the host app asking for a reload, to which the day screen listens.
  dispatchIntegrationEvent('timesheetDay:reload');
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  await expect.element(clock).toBeVisible();
  await expect.element(attest).not.toBeInTheDocument();
  api.conditions = [];
  await screen.getByText('Refresh').click();
  await expect.element(attest).toBeVisible();
});

test('a day that failed to load comes back with what the worker has to say to it', async () => {
  const { api, screen } = await renderDay('luis', (server) => {
    server.conditions = ['500@ta/'];
  });
  // The Reject button needs the attestation settings as well as the day, so a single press on
  // Refresh has to end with both of them loaded.
  const refresh = screen.getByRole('button', { name: 'Refresh' });
  await expect.element(refresh).toBeVisible();
  api.conditions = [];
  await refresh.click();
  await expect.element(screen.getByRole('button', { name: 'Reject' })).toBeVisible();
});

test.each([
  { answer: { record: {} }, fetches: 2 },
  { answer: '', fetches: 1 },
])('after the answer "$answer" to an attestation the day was fetched $fetches times', async (given) => {
  const { api, screen } = await renderDay('luis', (server) => {
    server.records.attestations.config.attestButtonText = '<b>Yes</b>';
    server.override(
      rest.post('ta/timesheets/assessChange', () =>
        given.answer ? HttpResponse.json(given.answer) : new HttpResponse(),
      ),
    );
  });
  const findFetches = () => api.requests.filter(({ path }) => path.includes('timeClock')).length;
  // The configured button text contains tags, and they have to appear as written instead of
  // turning the word bold.
  await expect.element(screen.getByText('By choosing "<b>Yes</b>"')).toBeVisible();
  // The expected difference is `fetches - 1`, because the first load is already counted here: 2
  // fetches leave a difference of 1, and 1 leaves 0.
  const before = findFetches();
  await screen.getByRole('button', { name: '<b>Yes</b>' }).click();
  // The request must have gone out before the fetches are counted, or a count of 0 would prove
  // nothing.
  await expect.poll(() => api.requests.some(({ path }) => path.includes('assessChange'))).toBe(true);
  await expect.element(screen.getByRole('button', { name: '<b>Yes</b>' })).toBeVisible();
  expect(findFetches() - before).toBe(given.fetches - 1);
});
