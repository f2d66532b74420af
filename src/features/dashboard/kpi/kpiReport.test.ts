/*
 * Pins down how rows become totals: columns are found by their headers, locations are counted
 * once, and what the report lacks stays undefined.
 */
import { expect, test } from 'vitest';
import { summarizeHours } from './hoursSummary';
import { readViolations } from './violations';

test('hours add up by location, and a column that the report lacks stays open', () => {
  // A dash and null add nothing, so 12 and 8 make 20 scheduled hours. Pier's variances cancel out
  // after rounding, which puts it within the budget.
  const report = {
    headerIds: ['Location', 'Guidance Hrs', 'Published Hrs', 'Guidance Variance'],
    reportWeekData: [
      ['Pier', 0.1, 12, 0.1],
      ['Pier', 0.2, '-', 0.2],
      ['Pier', 0, '-', -0.3],
      ['Rhein', null, 8, 0.5],
    ],
  };
  // The variance column adds up to 0.5 over the budget, which comes back as -0.5 left in it.
  expect(summarizeHours(report)).toEqual({
    budgeted: 0.3,
    scheduled: 20,
    projected: undefined,
    variance: -0.5,
    locations: 2,
    over: 1,
    within: 1,
  });
  // The rows keep their fourth value. Taking away its header is enough to leave the variance open.
  const unmeasured = { ...report, headerIds: ['Location', 'Guidance Hrs', 'Published Hrs'] };
  expect(summarizeHours(unmeasured)).toMatchObject({
    variance: undefined,
    over: undefined,
    within: undefined,
  });
});

// The third and the last case differ only in the Worker column, which holds names in one and
// digits in the other.
test.each([
  { name: 'all is well', rows: [['Pier', '', '', '', 'Luis', 'No', 0, 0]], locations: 0 },
  { name: 'a figure marks it', rows: [['Pier', '', '', '', 'Luis', 'No', 2, 1]], locations: 1 },
  {
    name: 'one of its workers has a word for it',
    rows: [
      ['Pier', '', '', '', 'Luis', 'Yes', 0, 1],
      ['Pier', '', '', '', 'Noa', 'No', 0, 0],
    ],
    locations: 1,
  },
  {
    name: 'the first word says there is nothing',
    rows: [
      ['Pier', '', '', '', '7', 'Yes', 0, 1],
      ['Pier', '', '', '', '3', 'No', 0, 0],
    ],
    locations: 0,
  },
])('$locations locations have violations when $name', ({ rows, locations }) => {
  const headerIds = ['Location', '', '', '', 'Worker', 'Overtime', 'Missed Meal', 'Total Violations'];
  expect(readViolations({ headerIds, reportData: rows })).toMatchObject({ hours: undefined, locations });
});

test('overtime of the week adds its hours, and each of its locations once, also where it has violations', () => {
  const weekOvertimeMinutes: [string, number][] = [
    ['Pier', 20],
    ['Pier', 60],
    ['Rhein', 0],
  ];
  const extraData = { weekOvertimeMinutes };
  const report = { headerIds: ['Extra Hours'], reportData: [[2]], extraData };
  // 20 and 60 minutes are 1.33 hours, and the 2 extra hours make 3.33. Rhein counts as a location
  // even with 0 minutes.
  expect(readViolations(report)).toMatchObject({ hours: 3.33, violations: undefined, locations: 2 });
  const headerIds = ['Location', '', '', '', 'Overtime'];
  const reportData = ['Pier', 'Sunset'].map((name) => [name, '', '', '', 'Yes']);
  // Pier is in both lists but counts once: with Rhein and Sunset that makes 3.
  expect(readViolations({ headerIds, reportData, extraData })).toMatchObject({ locations: 3 });
});
