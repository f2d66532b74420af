import { readNumbers, readRecords } from '../../../core/rest/readRecords';
import type { AccruedLedger, TimeOffReasonType, TimeOffTypeBalance } from './timeOffRecords';

export interface LedgersAnswer {
  /** Complete balances: an answer has these or `record`. */
  records?: AccruedLedger[] | null;
  /** The parts of the balances, which `joinBalances` puts together. */
  record?: {
    workerAccrualLedgers?: AccruedLedger[] | null;
    timeOffReasonTypes?: TimeOffReasonType[] | null;
    timeOffReasonTypesBalance?: TimeOffTypeBalance[] | null;
  } | null;
}

/** The balances of an answer, each with its reason type, the balance of its group and a name. */
export function joinBalances({ records, record }: LedgersAnswer): AccruedLedger[] {
  if (records) return readLedgers(records);
  const reasonTypes = readRecords(record?.timeOffReasonTypes);
  const groups = readRecords(record?.timeOffReasonTypesBalance);
  return readLedgers(record?.workerAccrualLedgers).map((ledger) => {
    const reasonType = reasonTypes.find(({ objectId }) => ledger.timeOffTypeIds.includes(objectId));
    const group = groups.find(({ objectId }) => objectId === reasonType?.objectId);
    return {
      ...ledger,
      timeOffReasonType: readReasonType(reasonType && { ...reasonType, cascadingInfo: group }),
      bucketName: ledger.accrualType?.name || findBucket(ledger, group)?.name,
    };
  });
}

/** The part of a group's balance that stands in this ledger. */
export const findBucket = ({ accrualTypeId }: AccruedLedger, group?: TimeOffTypeBalance) =>
  readRecords(group?.cascadingBalanceInUnit).find((bucket) => bucket.accrualTypeId === accrualTypeId);

const readLedgers = (records: LedgersAnswer['records']) =>
  readRecords(records, { timeOffTypeIds: [], cashOutRequestTypes: [] }).map((ledger) => ({
    ...readNumbers(ledger, 'availableBalanceByUnit'),
    timeOffReasonType: readReasonType(ledger.timeOffReasonType),
  }));

export function readReasonType(type?: TimeOffReasonType | null): TimeOffReasonType | undefined {
  if (!type) return undefined;
  const { cascadingInfo: group } = type;
  return {
    ...readNumbers(type, 'defaultAllDayTimeOffHours'),
    cascadingInfo: group && {
      ...readNumbers(group, 'balanceInUnit'),
      cascadingBalanceInUnit: readRecords(group.cascadingBalanceInUnit).map((bucket) =>
        readNumbers(bucket, 'balanceInUnit'),
      ),
    },
  };
}
