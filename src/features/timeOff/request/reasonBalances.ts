import { i18n } from '../../../i18n/i18n';
import { roundToTwoDecimals, UNKNOWN } from '../../../i18n/numberFormats';
import { findBucket } from '../api/joinBalances';
import { type AccruedLedger, CashOutRequestType, TimeOffUnit } from '../api/timeOffRecords';

/**
 * What a worker can ask for, with its balance. `isCascading`: reasons whose balances are used up one after the other
 * are one option, and a request names their type.
 */
export function buildReasonOptions(ledgers: AccruedLedger[], isCascading: boolean, isCashOut: boolean) {
  const offered = (isCascading ? keepOnePerGroup(ledgers) : ledgers)
    .filter(({ timeOffReasonType }) => timeOffReasonType?.canRequest)
    .filter((ledger) => !isCashOut || allowsCashOut(ledger, CashOutRequestType.STAND_ALONE));
  const options = offered.map((ledger) => ({
    label: describeReason(ledger),
    value: findReasonValue(ledger, isCascading),
  }));
  // Two options with the same value would both look chosen: the later one takes the place of the earlier.
  return [...new Map(options.map((option) => [option.value, option])).values()];
}

const findReasonValue = ({ timeOffReasonType, timeOffReasonId }: AccruedLedger, isCascading: boolean) =>
  (isCascading && timeOffReasonType?.objectId) || timeOffReasonId;

const allowsCashOut = ({ cashOutRequestTypes }: AccruedLedger, type: CashOutRequestType) =>
  cashOutRequestTypes.includes(type);

function keepOnePerGroup(ledgers: AccruedLedger[]) {
  const groupIds = new Set<string>();
  return ledgers.filter((ledger) => {
    const group = findGroup(ledger);
    if (!group) return true;
    const isFirst = !groupIds.has(group.objectId);
    groupIds.add(group.objectId);
    return isFirst;
  });
}

/** The group that a balance belongs to. One that lists no balances doesn't count. */
function findGroup({ timeOffReasonType }: AccruedLedger) {
  const group = timeOffReasonType?.cascadingInfo;
  return group?.cascadingBalanceInUnit?.length ? group : undefined;
}

function describeReason({ timeOffReasonType, accrualUnit, availableBalanceByUnit }: AccruedLedger) {
  const { name: type = '', timeOffReasonTrackAccruals, cascadingInfo } = timeOffReasonType ?? {};
  if (!timeOffReasonTrackAccruals) return type;
  const balance = cascadingInfo?.balanceInUnit ?? availableBalanceByUnit;
  if (balance === undefined) return `${type} (${UNKNOWN})`;
  const count = roundToTwoDecimals(balance);
  return accrualUnit === TimeOffUnit.DAYS
    ? i18n.t('timeOff:new-request-type-option-label-day', { count, type })
    : i18n.t('timeOff:new-request-type-option-label-hour', { count, type });
}

/** What a chosen reason offers: whether hours can be cashed out with the time off, and the balances of its group. */
export function findReasonBalances(ledgers: AccruedLedger[], value: string, isCascading: boolean) {
  const chosen = ledgers.find(
    ({ timeOffReasonId, timeOffReasonType }) =>
      timeOffReasonId === value || timeOffReasonType?.objectId === value,
  );
  const group = chosen && findGroup(chosen);
  const members =
    isCascading && group
      ? ledgers.filter(({ timeOffTypeIds }) =>
          timeOffTypeIds.includes(chosen.timeOffReasonType?.objectId ?? ''),
        )
      : [];
  return {
    canCashOut: Boolean(chosen && allowsCashOut(chosen, CashOutRequestType.WITH_TIME_OFF_REQUEST)),
    title: members[0]?.timeOffReasonType?.name,
    total: group?.balanceInUnit,
    buckets: members.map((ledger, index) => ({
      id: ledger.accrualTypeId ?? index,
      name: ledger.bucketName,
      balance: findBucket(ledger, ledger.timeOffReasonType?.cascadingInfo)?.balanceInUnit,
    })),
  };
}
