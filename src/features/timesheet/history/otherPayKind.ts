import type { HistoryData } from '../api/historyRecords';
import { type HistoryKind, joinTexts, orDash, type TextKeys } from './HistoryKind';
import type { HistoryWriter } from './useHistoryWriter';

const VERBS: TextKeys = {
  Create: 'timesheet:approved-other-pay',
  Edit: 'timesheet:updated-other-pay',
  Delete: 'timesheet:deleted-other-pay',
  Note: 'timesheet:added-comment',
};

/** Pay beside the hours: an amount of money or of time. */
export const otherPayKind: HistoryKind = {
  title({ data }, writer) {
    const { t } = writer;
    const { from, to } = describeAmounts(data, writer);
    const isGiven = data.eventType === 'Create' || data.eventType === 'Edit';
    const isChanged = isGiven && data.fromAmount && data.toAmount;
    return joinTexts(
      ' - ',
      data.toType || data.fromType,
      t('timesheet:other-pay'),
      isChanged ? t('timesheet:start-to-end', { start: from, end: to }) : isGiven ? to : from,
    );
  },

  verb: ({ data }, { findText }) => findText(VERBS, data.eventType),

  edits({ data }, writer) {
    const { t, findLocationName } = writer;
    const { from, to } = describeAmounts(data, writer);
    return [
      data.fromType !== data.toType &&
        t('timesheet:type-from-to', { type1: orDash(data.fromType), type2: orDash(data.toType) }),
      data.fromAmount !== data.toAmount && t('timesheet:amount-from-to', { amount1: from, amount2: to }),
      data.fromLocationId !== data.toLocationId &&
        t('timesheet:location-from-to', {
          location1: orDash(findLocationName(data.fromLocationId)),
          location2: orDash(findLocationName(data.toLocationId)),
        }),
    ];
  },
};

function describeAmounts(data: HistoryData, { formatCurrency, formatDuration }: HistoryWriter) {
  const describe = (amount = 0, penaltyType?: string) =>
    penaltyType === 'Currency' ? formatCurrency(amount) : formatDuration(amount);
  return {
    from: describe(data.fromAmount, data.fromPenaltyType),
    to: describe(data.toAmount, data.toPenaltyType),
  };
}
