import { formatIsoDate } from '../../../core/dates/formatDates';
import { type Moment, moment } from '../../../core/dates/moment';
import { type KpiReport, readHours, readRows } from './kpiReport';

/** The column of the report with the day, as "2027-03-09". */
const DAY_COLUMN = 2;

/** Adds up the hours of each day of a week, in each of the given columns. Rows of other days are left out. */
export function addUpHoursByDay({ reportData }: KpiReport, columns: number[], startOfWeek: Moment) {
  return Array.from({ length: 7 }, (_, index) => {
    const day = moment(startOfWeek).add(index, 'days');
    const date = formatIsoDate(day);
    const rows = readRows(reportData).filter((row) => row[DAY_COLUMN] === date);
    const values = columns.map((column) => rows.reduce((sum, row) => sum + readHours(row[column]), 0));
    return { label: day.format('ddd'), values };
  });
}
