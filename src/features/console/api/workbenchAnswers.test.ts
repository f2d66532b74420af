/*
 * Checks how answers of the server become what the workbench shows: rows, page texts, failure
 * messages and the milestones of a pay period. The functions are called directly with small
 * answers, without a store or a request. The texts have to be started first, since the failure
 * messages are compared word for word.
 */
import { beforeAll, expect, test } from 'vitest';
import { setBusinessCalendar } from '../../../core/dates/moment';
import { startTexts } from '../../../i18n/startTexts';
import { buildPayPeriodTimeline } from './buildPayPeriodTimeline';
import { toWorkbenchResult } from './toWorkbenchResult';
import { transformWorkbenchTimesheets } from './transformWorkbenchTimesheets';

beforeAll(() => startTexts());

test('a timesheet becomes a row: kinds of pay are summed up, and what is missing is nothing', () => {
  // Extra pay adds up to 1.5 + 2 = 3.5 hours, and its missing second amount counts as 0. The 99
  // hours must not show up, because hours are taken from an entry named `OtherPayHours`.
  const timesheet = {
    time: [{ type: 'OT', hours: 1.5, minutes: 90 }],
    ExtraPay: [{ hours: 1.5, amount: 10 }, { hours: 2 }],
    OtherPays: [{ name: 'OtherPayAmount', amount: 7, hours: 99 }],
  };
  const answer = { timesheetWorkbenchApis: [{ timesheet }] };
  const [row] = transformWorkbenchTimesheets(answer, { page: 1, size: 50 }).timesheets;
  expect(row).toMatchObject({
    tableData: {
      overtimeHours: 1.5,
      overtimeMinutes: 90,
      extraPayHours: 3.5,
      extraPayAmount: 10,
      otherPayAmount: 7,
      otherPayHours: 0,
      holidayDTMinutes: 0,
    },
    location: { locationName: '', locationId: '' },
  });
});

test.each([
  { page: 3, totalPages: 3, totalRecords: 120, shownItems: '101-120', hasNextPage: false },
  { page: 1, totalPages: 3, totalRecords: 120, shownItems: '1-50', hasNextPage: true },
  { page: 1, totalPages: 0, totalRecords: 0, shownItems: '1-0', hasNextPage: false },
])(
  'page $page of $totalRecords timesheets shows $shownItems',
  ({ page, shownItems, hasNextPage, ...answer }) => {
    // What is left in `answer` are the two totals; there are no timesheets in it, which has to
    // work too.
    const { paginationData } = transformWorkbenchTimesheets(answer, { page, size: 50 });
    expect(paginationData).toMatchObject({ shownItems, hasNextPage, hasPreviousPage: page > 1 });
  },
);

// In turn: no data at all, a record that says nothing, and a record whose own error wins over the
// message beside it.
test.each([
  { data: undefined, errorMessage: "We couldn't load the timesheets. Please try again." },
  { data: { record: {} }, errorMessage: 'Something went wrong. Please reload and try again.' },
  { data: { record: { error: 'No such field' }, errorMessage: 'Bad' }, errorMessage: 'No such field' },
])('a failed search says "$errorMessage"', ({ data, errorMessage }) => {
  expect(toWorkbenchResult({ data })).toEqual({ errorMessage });
});

test('of milestones at the same moment the last one stays, and each comes by the clocks of the business', () => {
  // New York moves its clocks forward on 2027-03-14, within the period. So the first day starts at
  // 05:00 UTC, while the last one ends just before 04:00 UTC.
  setBusinessCalendar('America/New_York', 0);
  const payPeriodDetails = { startDate: '2027-03-07', endDate: '2027-03-20' };
  const listMilestones = (details: object) =>
    buildPayPeriodTimeline({ payPeriodDetails, ...details }).milestones.map(
      ({ id, date }) => `${id} ${date.toISOString()}`,
    );
  expect(listMilestones({})).toEqual(['Open 2027-03-07T05:00:00.000Z', 'Close 2027-03-21T03:59:59.999Z']);
  // A review that ends 0 minutes after the period falls on the moment of `Close` and takes its
  // place; the payroll, 60 minutes later, stays separate.
  expect(
    listMilestones({
      managerReviewPeriodDetails: { endMinutes: 0 },
      payrollDuePeriodDetails: { endMinutes: 60 },
    }),
  ).toEqual([
    'Open 2027-03-07T05:00:00.000Z',
    'ManagerReview 2027-03-21T03:59:59.999Z',
    'PayrollDue 2027-03-21T04:59:59.999Z',
  ]);
});
