import { formatDateRange } from '../../../core/dates/formatDates';
import { type Moment, moment } from '../../../core/dates/moment';
import { todayIndexInWeek } from '../../../core/dates/weeks';
import { readNumber } from '../../../core/rest/readRecords';

/** What the server says of a widget. It may still be counting. */
export interface ReportAnswer<Report = unknown, Row = unknown> {
  responseStatus?: 'SUCCESS' | 'PROGRESS' | (string & {});
  record?: (Report & { lastUpdatedTime?: number | null }) | null;
  records?: (Row & { timeUpdated?: number | null })[] | null;
}

/** An answer, with the business week it belongs to. */
export interface WidgetPayload<Answer extends ReportAnswer = ReportAnswer> {
  data: Answer;
  /** 0 is Sunday. */
  firstDayOfWeek: number;
  /** Where today stands in that week: 0 to 6. */
  today: number;
  startOfWeek: Moment;
  /** When the figures were counted: 0 when nobody knows. */
  lastUpdatedTime: number;
}

export function buildPayload(data: ReportAnswer, firstDayOfWeek: number, startOfWeek: Moment): WidgetPayload {
  const times = (data.records ?? []).map((row) => readNumber(row?.timeUpdated) ?? 0);
  const lastUpdatedTime = readNumber(data.record?.lastUpdatedTime) || Math.max(0, ...times);
  return { data, firstDayOfWeek, startOfWeek, today: todayIndexInWeek(firstDayOfWeek), lastUpdatedTime };
}

/** "Mar 7 - Mar 13" */
export const formatViewedWeek = (startOfWeek: Moment) =>
  formatDateRange(startOfWeek, moment(startOfWeek).add(6, 'days'));

/** The time and the day where the device is, which may be far from the business. */
export function splitDeviceTime(time: number) {
  const deviceTime = moment(time).local();
  return { time: deviceTime.format('LT'), date: deviceTime.format('ll') };
}
