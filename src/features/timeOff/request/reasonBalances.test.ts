/*
 * Follows balances from the server's answer to what a worker reads. `joinBalances` makes ledgers
 * of the answer, `buildReasonOptions` makes the options of them, and `findReasonBalances` finds
 * what belongs to the chosen option. The cases cover single reasons, groups and incomplete
 * answers.
 */
import { beforeAll, expect, test } from 'vitest';
import { ledgers, listGroupedLedgers, reasonTypes } from '../../../../dev/features/timeOff/balances';
import { startTexts } from '../../../i18n/startTexts';
import { joinBalances } from '../api/joinBalances';
import { buildReasonOptions, findReasonBalances } from './reasonBalances';

// The labels contain translated words such as "hours", so the texts have to be loaded first.
beforeAll(() => startTexts());

/**
 * Single reasons come as one `record` with ledgers and reason types in separate lists, groups as a
 * list of `records`; `joinBalances` takes both.
 */
const plainLedgers = joinBalances({
  record: { workerAccrualLedgers: ledgers, timeOffReasonTypes: reasonTypes },
});
const groupedLedgers = joinBalances({ records: listGroupedLedgers() });

test('a worker can ask for each reason that allows it, and is told what is left', () => {
  expect(buildReasonOptions(plainLedgers, false, false)).toEqual([
    { value: 'reason-vacation', label: 'Vacation (62.5 hours)' },
    { value: 'reason-sick', label: 'Sick leave (24 hours)' },
    { value: 'reason-personal', label: 'Personal day (1.5 days)' },
    { value: 'reason-bereavement', label: 'Bereavement' },
  ]);
  // Of the four reasons above, only one allows a cash-out without time off.
  expect(buildReasonOptions(plainLedgers, false, true)).toHaveLength(1);
});

test('the balances of a group stand there as one, and below it one by one', () => {
  const [vacation] = buildReasonOptions(groupedLedgers, true, false);
  expect(vacation).toEqual({ value: 'type-vacation', label: 'Vacation (62.5 hours)' });
  // The total is that of both buckets: 20 + 42.5 = 62.5.
  expect(findReasonBalances(groupedLedgers, 'type-vacation', true)).toMatchObject({
    canCashOut: true,
    title: 'Vacation',
    total: 62.5,
    buckets: [
      { name: 'From last year', balance: 20 },
      { name: 'This year', balance: 42.5 },
    ],
  });
  // No buckets means that `GroupBalances` shows nothing for this reason.
  expect(findReasonBalances(groupedLedgers, 'type-sick', true).buckets).toEqual([]);
  // Two options with the same value would both look chosen.
  const withoutGroup = groupedLedgers.map((ledger) => ({ ...ledger, timeOffReasonType: reasonTypes[0] }));
  expect(buildReasonOptions(withoutGroup, true, false)).toHaveLength(1);
});

test('a balance without a name takes that of its part of the group; one without a type stays out', () => {
  // The empty `accrualType` has no name, so "This year" can only come from the part of the group
  // with the id `this-year`.
  const [vacation] = ledgers.map((ledger) => ({ ...ledger, accrualTypeId: 'this-year', accrualType: {} }));
  const group = listGroupedLedgers()[0]?.timeOffReasonType?.cascadingInfo;
  // The second ledger points to a reason type that is not in the list. It stays among the joined
  // ledgers without a bucket name, but gives no option.
  const joined = joinBalances({
    record: {
      workerAccrualLedgers: vacation && [vacation, { ...vacation, timeOffTypeIds: ['gone'] }],
      timeOffReasonTypes: reasonTypes,
      timeOffReasonTypesBalance: group && [group],
    },
  });
  expect(joined.map(({ bucketName }) => bucketName)).toEqual(['This year', undefined]);
  expect(buildReasonOptions(joined, true, false)).toHaveLength(1);
  // An answer without records gives an empty list and not undefined, so the form can tell it from
  // one that is still loading.
  expect([joinBalances({}), joinBalances({ records: [] })]).toEqual([[], []]);
});
