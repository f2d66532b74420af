import { i18n } from '../../../i18n/i18n';
import { roundToTwoDecimals } from '../../../i18n/numberFormats';
import { CashOutSource, type TimeOffRequest, TimeOffUnit } from '../api/timeOffRecords';
import { readPeriod } from './readPeriod';

/** What a request asks for: the time off, the cash-out, or both. */
export function formatRequestAmounts(request: TimeOffRequest) {
  const { cashOutAmount = 0 } = request;
  return {
    timeOff: formatTimeOffAmount(request),
    // An amount that can't be read still means that there is a cash-out.
    cashOut: cashOutAmount === 0 ? undefined : formatHours(cashOutAmount / 60),
  };
}

export function formatTimeOffAmount(request: TimeOffRequest) {
  const { cashOutSource, cashOutAmount, startDateAllDay, timeOffReasonType } = request;
  const period = readPeriod(request);
  if (!period || cashOutSource === CashOutSource.CASH_OUT) return undefined;
  const { start, end } = period;
  const isFromDayToDay =
    start.isSame(start.clone().startOf('day')) && end.isSame(end.clone().endOf('day'), 'minute');
  // Counted by the calendar: a day on which the clocks change is one day, too.
  if (startDateAllDay ?? isFromDayToDay) return formatDays(end.diff(start, 'days', true));

  const hours = end.diff(start, 'hours', true);
  const { unit, defaultAllDayTimeOffHours: hoursPerDay } = timeOffReasonType ?? {};
  if (hoursPerDay && (unit === TimeOffUnit.DAYS || hours >= hoursPerDay))
    return formatDays(hours / hoursPerDay);
  if (cashOutAmount) return formatHours(hours);
  return `${start.format('ddd, LT')} - ${end.format('LT')}`;
}

const formatDays = (days: number) =>
  i18n.t('timeOff:request-amount-day', { count: roundToTwoDecimals(days) });

const formatHours = (hours: number) =>
  i18n.t('timeOff:request-amount-hour', { count: roundToTwoDecimals(hours) });
