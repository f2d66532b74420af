import { CashOutSource, type TimeOffRequestPayload } from '../api/timeOffRecords';
import { findPeriod, type TimeOffDates } from '../dates/timeOffDates';

/** What a worker has filled in. */
export interface TimeOffRequestValues {
  explanation: string;
  timeOffReasonId: string;
  /** Hours. */
  cashOutAmount: string;
  isCashOutEnabled: boolean;
}

/** A cash-out by itself. */
export function buildCashOutRequest({
  explanation,
  timeOffReasonId,
  cashOutAmount,
}: TimeOffRequestValues): TimeOffRequestPayload {
  return {
    endDateAllDay: false,
    endDateTime: null,
    explanation,
    startDateAllDay: false,
    startDateTime: null,
    timeOffReasonId,
    cashOutAmount: cashOutAmount || 0,
    isCashOutEnabled: true,
    cashOutSource: CashOutSource.CASH_OUT,
  };
}

/** Nothing until the dates are complete. `canCashOut` says whether the chosen reason allows a cash-out on the way. */
export function buildTimeOffRequest(
  { explanation, timeOffReasonId, cashOutAmount, isCashOutEnabled }: TimeOffRequestValues,
  dates: TimeOffDates,
  canCashOut: boolean,
): TimeOffRequestPayload | undefined {
  const period = findPeriod(dates);
  if (!period) return undefined;
  // The form keeps an amount that it no longer shows. It isn't asked for.
  const hasCashOut = canCashOut && isCashOutEnabled;
  return {
    endDateAllDay: period.isAllDay,
    endDateTime: period.endDateTime,
    explanation,
    startDateAllDay: period.isAllDay,
    startDateTime: period.startDateTime,
    timeOffReasonId,
    cashOutAmount: (hasCashOut && cashOutAmount) || 0,
    isCashOutEnabled: hasCashOut,
    cashOutSource: hasCashOut ? CashOutSource.TIME_OFF : null,
  };
}
