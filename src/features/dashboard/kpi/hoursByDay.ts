import { formatIsoDate } from '../../../core/dates/formatDates';
import { type Moment, moment } from '../../../core/dates/moment';
import { findHoursColumns, type KpiReport, readHours, readRows } from './kpiReport';

/** In a row of the report: its day, as "2027-03-09". */
const DAY_COLUMN = 2;

/** The budgeted, scheduled and clocked hours of each day of a week. What belongs to other days is left out. */
export function addUpHoursByDay({ headerIds, reportData }: KpiReport, startOfWeek: Moment) {
  const { budgetedHrsIndex, publishedHrsIndex, clockedHrsIndex } = findHoursColumns(headerIds ?? []);
  return Array.from({ length: 7 }, (_, index) => {
    const day = moment(startOfWeek).add(index, 'days');
    const date = formatIsoDate(day);
    const rows = readRows(reportData).filter((row) => row[DAY_COLUMN] === date);
    const values = [budgetedHrsIndex, publishedHrsIndex, clockedHrsIndex].map((column) =>
      rows.reduce((sum, row) => sum + readHours(row[column]), 0),
    );
    return { label: day.format('ddd'), values };
  });
}
