import { formatIsoDate } from '../../../core/dates/formatDates';
import { moment } from '../../../core/dates/moment';
import type { AssessmentPeriod } from '../api/rewardsRecords';

/**
 * The weeks of rolling periods, in order. Each long period is cut backwards from its end, so the first week may begin
 * before it. Where periods overlap, each week is there once.
 */
export function cutIntoWeeks(periods: AssessmentPeriod[]) {
  const weeks: AssessmentPeriod[] = [];
  for (const period of periods) {
    const lastStart = weeks.at(-1)?.startDate ?? '';
    const isNew = ({ startDate, endDate }: AssessmentPeriod) =>
      !weeks.some((week) => week.startDate === startDate && week.endDate === endDate);
    const ownWeeks = listWeeks(period).filter((week) => week === period || week.startDate > lastStart);
    weeks.push(...ownWeeks.filter(isNew));
  }
  return weeks;
}

function listWeeks(period: AssessmentPeriod) {
  const { startDate, endDate } = period;
  const days = moment(endDate).diff(startDate, 'days');
  if (days <= 6) return [period];
  return Array.from({ length: Math.floor(days / 6) }, (_, index) => {
    const end = moment(endDate).subtract(index, 'weeks');
    return {
      ...period,
      startDate: formatIsoDate(end.clone().subtract(6, 'days')),
      endDate: formatIsoDate(end),
      originalStartDate: startDate,
      originalEndDate: endDate,
    };
  }).reverse();
}
