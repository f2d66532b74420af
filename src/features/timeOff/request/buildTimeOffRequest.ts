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

/** Asks for a cash-out without time off. */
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

/** Nothing until the dates are complete. `canCashOut`: the chosen reason allows a cash-out with the time off. */
export function buildTimeOffRequest(
  { explanation, timeOffReasonId, cashOutAmount, isCashOutEnabled }: TimeOffRequestValues,
  dates: TimeOffDates,
  canCashOut: boolean,
): TimeOffRequestPayload | undefined {
  const period = findPeriod(dates);
  if (!period) return undefined;
  // The form keeps the amount while its field is hidden: it must not go out then.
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
