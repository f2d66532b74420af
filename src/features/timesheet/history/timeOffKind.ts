import { type MomentInput, moment } from '../../../core/dates/moment';
import { formatHoursMinutes } from '../../timekeeping/shared/formatHoursMinutes';
import { type HistoryKind, joinTexts, orDash, type TextKeys } from './HistoryKind';
import { formatClockDateTime, minutesToHours } from './useHistoryWriter';

const VERBS: TextKeys = {
  Create: 'timesheet:approved-time-off',
  Edit: 'timesheet:updated-time-off',
  Delete: 'timesheet:deleted-time-off',
};

const SYSTEM_VERBS: TextKeys = {
  Create: 'timesheet:time-off-approved',
  Edit: 'timesheet:time-off-updated',
  Delete: 'timesheet:time-off-deleted',
};

export const timeOffKind: HistoryKind = {
  title({ data }, { t, formatDuration }) {
    const { eventType, fromType, toType } = data;
    const isDeleted = eventType === 'Delete';
    const [start, end, minutes] = isDeleted
      ? [data.fromStartTime, data.fromEndTime, data.fromMinutes]
      : [data.toStartTime, data.toEndTime, data.toMinutes];
    const type = toType || fromType;
    const times = start && end && { start: formatClockDateTime(start), end: formatClockDateTime(end) };
    return joinTexts(
      ' - ',
      ...(type === 'Undefined' ? [t('timesheet:unpaid-time-off-time-off')] : [type, t('timesheet:time-off')]),
      times ? t('timesheet:start-to-end', times) : formatDuration(minutes),
    );
  },

  verb: ({ data, isSystem }, { findText }) => findText(isSystem ? SYSTEM_VERBS : VERBS, data.eventType),

  edits({ data }, { t, isInMinutes }) {
    const { fromType, toType, fromStartTime, toStartTime, fromEndTime, toEndTime, fromMinutes, toMinutes } =
      data;
    const nameType = (type?: string) =>
      type === 'Undefined' ? t('timesheet:unpaid-time-off') : orDash(type);
    const nameHours = (minutes?: number) =>
      isInMinutes ? formatHoursMinutes(minutes) : minutesToHours(minutes);
    const type =
      fromType !== toType &&
      t('timesheet:reason-from-to', { reason1: nameType(fromType), reason2: nameType(toType) });
    if (toStartTime && toEndTime) {
      return [
        type,
        fromStartTime !== toStartTime &&
          t('timesheet:start-time-from-to', {
            time1: formatHour(fromStartTime),
            time2: formatHour(toStartTime),
          }),
        fromEndTime !== toEndTime &&
          t('timesheet:end-time-from-to', { time1: formatHour(fromEndTime), time2: formatHour(toEndTime) }),
      ];
    }
    return [
      type,
      fromMinutes !== toMinutes &&
        t('timesheet:total-hours-from-to', { hours1: nameHours(fromMinutes), hours2: nameHours(toMinutes) }),
    ];
  },
};

const formatHour = (time: MomentInput) => (time ? moment(time).format('LT') : '-');
