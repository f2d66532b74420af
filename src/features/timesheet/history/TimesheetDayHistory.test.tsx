/*
 * Renders a whole timesheet day with a made-up history and compares what the cards say with the
 * expected sentences. Each case pairs an event with its text, and all of them are sent in one
 * answer, so the test also checks their order and that events which can't be shown leave nothing
 * behind. The texts pass through the real components, from the choice of the entry down to the
 * wording.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import { setBusinessCalendar } from '../../../core/dates/moment';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import type { HistoryData, HistoryEvent } from '../api/historyRecords';
import { MobileTimesheetDay } from '../day/MobileTimesheetDay';

// The expected times are written for this zone, so it is set before anything is rendered.
setBusinessCalendar('America/New_York', 0);

/**
 * In early March New York is still five hours behind UTC, so this moment reads as 3:00 PM there.
 */
const actionDate = Date.parse('2026-03-02T15:00-05:00');
const dana = { workerId: 'worker-1', firstName: 'Dana', lastName: 'Whitfield' };
/**
 * Without a last name there is no initial to add: she reads as "Cher", where Dana reads as "Dana
 * W."
 */
const cher = { workerId: 'worker-5', firstName: 'Cher' };
/**
 * Known by the id alone; changes of this actor read as automatic or received, without a name.
 */
const system = { workerId: 'Tavrin' };

/** Some servers send numbers as text. */
function asText(numbers: Record<string, number>): HistoryData {
  // For example, `{ majorVersion: 1 }` becomes `{ majorVersion: '1' }`, which still has to read as
  // "version 1".
  return Object.fromEntries(Object.entries(numbers).map(([name, value]) => [name, String(value)]));
}

/**
 * `reads` leaves out the closing time, which the comparison adds. Minutes become hours: 100 read
 * as 1.67 h and 90 as 1.5. An amount is money only where its side has the type `Currency`, so a
 * change from 60 to 12.5 reads "from 1 h to $12.50". A place that can't be found shows its id, as
 * `loc-gone` does. The order matters, because the test waits for the fifth entry by its position.
 */
const CASES: { event: HistoryEvent; reads: string }[] = [
  {
    event: { type: 'APPROVAL', initiatedBy: system },
    reads: 'Timesheet approved: Automatically approved',
  },
  {
    event: {
      type: 'PTO',
      initiatedBy: system,
      data: { eventType: 'Create', toType: 'Sick', toMinutes: 100 },
    },
    reads: 'Sick - Time off - 1.67 h: Time off approved',
  },
  {
    event: {
      type: 'PTO',
      initiatedBy: dana,
      data: { eventType: 'Delete', fromType: 'Undefined', fromMinutes: 60 },
    },
    reads: 'Unpaid time off - 1 h: Dana W. deleted time off',
  },
  {
    event: {
      type: 'PTO',
      initiatedBy: dana,
      data: {
        eventType: 'Edit',
        fromType: 'Sick',
        toType: 'Undefined',
        fromMinutes: 90,
        toMinutes: 120,
        note: 'As agreed',
      },
    },
    reads:
      'Unpaid time off - 2 h: Dana W. updated time off type from Sick to Unpaid time off, total hours from 1.5 to 2: "As agreed"',
  },
  {
    event: {
      type: 'OTHERPAY',
      initiatedBy: cher,
      data: {
        eventType: 'Edit',
        toType: 'Bonus',
        fromAmount: 60,
        toAmount: 12.5,
        toPenaltyType: 'Currency',
        fromLocationId: 'loc-pier',
        toLocationId: 'loc-gone',
      },
    },
    reads:
      'Bonus - Other pay - 1 h to $12.50: Cher updated other pay type from - to Bonus, amount from 1 h to $12.50, location from Pier Street to loc-gone',
  },
  {
    event: {
      type: 'SCHEDULE',
      initiatedBy: dana,
      data: { editTypes: ['CoverOfferClaim'], majorVersion: 2, fromWorker: dana, toWorker: cher },
    },
    reads: 'Shift accepted in schedule version 2: Cher agreed to cover for Dana W.',
  },
  {
    event: { type: 'CONSENT', initiatedBy: cher, data: { type: 'ClockChange', action: 'Confirm' } },
    reads: 'Timesheet confirmed: Cher confirmed',
  },
  {
    event: { type: 'CONSENT', initiatedBy: cher, data: { type: 'ClockChange', action: 'Decline' } },
    reads: 'Timesheet rejected: Cher rejected',
  },
  {
    event: { type: 'SCHEDULE', initiatedBy: dana, data: asText({ majorVersion: 1 }) },
    reads: 'Shift created in schedule version 1: Dana W.',
  },
  {
    event: {
      type: 'TIP',
      initiatedBy: cher,
      data: { eventType: 'Create', ...asText({ toAmount: 0, cashTipAmount: 12.5 }) },
    },
    reads: 'TIP - Employee tips - $12.50: Cher added a tip',
  },
  {
    event: { type: 'VSL', initiatedBy: cher, data: false },
    reads: 'Employee is no longer on the voluntary standby list: Cher left the list',
  },
  {
    event: {
      type: 'CLOCK',
      initiatedBy: cher,
      data: {
        clockType: 'TransitionOut',
        clockTime: actionDate,
        changeRequestHistory: [
          null as never,
          { changeId: 'one', initiatedBy: system, createdDate: actionDate },
          { changeId: 'two', initiatedBy: dana, eventType: 'Delete', note: 'Twice', createdDate: actionDate },
        ],
      },
    },
    reads: 'Transfer – 3:00 PM: Received at 3:00 PM, 3/2/2026 Dana W. deleted a transfer: "Twice"',
  },
  {
    event: {
      type: 'CLOCK',
      initiatedBy: cher,
      data: { clockType: 'OnCallBegin' as ClockType, clockTime: actionDate, createdDate: actionDate },
    },
    reads: 'Clock – 3:00 PM: Cher added a clock',
  },
  {
    event: {
      type: 'CLOCK',
      initiatedBy: dana,
      data: {
        clockType: 'ShiftEnd',
        clockTime: actionDate,
        managerOverride: true,
        changeRequestHistory: [{ changeId: 'one', note: 'Phone was off', createdDate: actionDate }],
      },
    },
    reads: 'Clock-out – 3:00 PM: Dana W. used a manager override: "Phone was off"',
  },
];

test('each change tells what it was and who made it', async () => {
  // All events share one moment, so a single ending fits every case. Punches repeat it in
  // `createdDate`, from which their lines take the time.
  const history = CASES.map(({ event }) => ({ actionDate, ...event }));
  // The first half of a transfer, which must not show beside the second.
  const hidden = { type: 'CLOCK', data: { clockType: 'TransitionIn' } };
  // The last three must leave no card: since whole lists are compared, even one extra entry would
  // fail the test.
  const timesheetHistory = [...history, hidden, { type: 'UNHEARD_OF' }, null];
  // Day 61 of 2026 is March 2, the date of `actionDate`: 31 days of January, 28 of February and 2
  // more.
  const day = <MobileTimesheetDay workerId="worker-2" year={2026} dayOfTheYear={61} />;
  const { screen } = await renderInApp(day, 'dana', {}, (api) => {
    api.records.attestations.config.enableTimeAttestation = false;
    api.override(
      rest.get('ta/timesheets/timeClock/:id', () => HttpResponse.json({ record: { timesheetHistory } })),
    );
  });
  // The entries are read from this tab, so it has to be opened first.
  await screen.getByRole('tab', { name: 'History' }).click();
  const entries = screen.getByRole('article');
  // `elements()` below reads the page once and doesn't wait. This does, until the name of the
  // place has replaced its id `loc-pier`.
  await expect.element(entries.nth(4)).toHaveTextContent('Pier Street');
  // Takes the title and, from each line, only the span after the picture, so that initials don't
  // get into the text. The platform and place of a punch sit inside the `h2` and count as part of
  // its title. The characters removed are invisible Unicode marks that isolate the direction of
  // inserted text; with them, equal-looking strings would differ.
  const read = entries.elements().map((entry) => {
    const [title, ...lines] = [...entry.querySelectorAll('h2, div > span + span')].map((part) =>
      part.textContent?.replaceAll(/[\u2068\u2069]/g, '').trim(),
    );
    // A card with several lines, such as the transfer, becomes one sentence after another.
    return `${title}: ${lines.join(' ')}`;
  });
  // The ending belongs to the last line of a card; an earlier one, like "Received at 3:00 PM,
  // 3/2/2026", has its time written out in the case.
  expect(read).toEqual(CASES.map(({ reads }) => `${reads} at 3:00 PM, 3/2/2026`));
});
