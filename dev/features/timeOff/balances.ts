/*
 * Holds the kinds of time off and the balance of each, in two views. Ledgers and types are tied by
 * ids built from the same short name. The plain view has one ledger per type; the grouped one
 * splits vacation into buckets and attaches the type to each entry.
 */
import type {
  AccruedLedger,
  CashOutRequestType,
  TimeOffReasonType,
  TimeOffUnit,
} from '../../../src/features/timeOff/api/timeOffRecords';

/**
 * A cast from text, because `TimeOffUnit` is imported as a type and has no value here at runtime.
 */
const HOURS = 'Hours' as TimeOffUnit;
const DAYS = 'Days' as TimeOffUnit;

/**
 * The overrides come after the spread, or the defaults would win: bereavement doesn't track
 * accruals, and jury duty can't be requested.
 */
export const reasonTypes = [
  reasonType('vacation', 'Vacation', HOURS),
  reasonType('sick', 'Sick leave', HOURS),
  reasonType('personal', 'Personal day', DAYS),
  { ...reasonType('bereavement', 'Bereavement', DAYS), timeOffReasonTrackAccruals: false },
  { ...reasonType('jury', 'Jury duty', DAYS), canRequest: false },
];

/**
 * The first argument must match a name in `reasonTypes`, since "sick" becomes "type-sick" on both
 * sides.
 */
export const ledgers = [
  {
    ...ledger('vacation', HOURS, 62.5),
    cashOutRequestTypes: ['StandAlone', 'WithTimeoffRequest'] as CashOutRequestType[],
  },
  ledger('sick', HOURS, 24),
  ledger('personal', DAYS, 1.5),
  ledger('bereavement', DAYS, 5),
  ledger('jury', DAYS, 5),
];

/** Where balances come in groups, the hours of last year are used up before those of this year. */
const VACATION_BUCKETS = [
  { accrualTypeId: 'last-year', name: 'From last year', balanceInUnit: 20 },
  { accrualTypeId: 'this-year', name: 'This year', balanceInUnit: 42.5 },
];

export function listGroupedLedgers(): AccruedLedger[] {
  return ledgers.flatMap((ledger) => {
    const type = reasonTypes.find(({ objectId }) => ledger.timeOffTypeIds.includes(objectId));
    // Compares with the display name, not the id, so renaming "Vacation" above would end the
    // split.
    if (type?.name !== 'Vacation') return [{ ...ledger, timeOffReasonType: type }];
    const cascadingInfo = {
      objectId: type.objectId,
      balanceInUnit: ledger.availableBalanceByUnit,
      cascadingBalanceInUnit: VACATION_BUCKETS,
    };
    // Each bucket copies the ledger but has its own reason id and balance: "reason-last-year" with
    // 20 and "reason-this-year" with 42.5. Together they make the 62.5 hours of the plain ledger,
    // a sum to keep when changing either.
    return VACATION_BUCKETS.map(({ accrualTypeId, name, balanceInUnit }) => ({
      ...ledger,
      timeOffReasonId: `reason-${accrualTypeId}`,
      accrualTypeId,
      bucketName: name,
      availableBalanceByUnit: balanceInUnit,
      timeOffReasonType: { ...type, cascadingInfo },
    }));
  });
}

function reasonType(name: string, displayName: string, unit: TimeOffUnit): TimeOffReasonType {
  return {
    objectId: `type-${name}`,
    name: displayName,
    unit,
    defaultAllDayTimeOffHours: 8,
    canRequest: true,
    timeOffReasonTrackAccruals: true,
  };
}

function ledger(name: string, accrualUnit: TimeOffUnit, availableBalanceByUnit: number): AccruedLedger {
  return {
    timeOffReasonId: `reason-${name}`,
    timeOffTypeIds: [`type-${name}`],
    accrualTypeId: name,
    accrualUnit,
    availableBalanceByUnit,
    cashOutRequestTypes: [],
  };
}
