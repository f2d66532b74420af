import { roundToTwoDecimals } from '../../../i18n/numberFormats';
import {
  addUpColumn,
  findHoursColumns,
  type KpiReport,
  type Row,
  readHours,
  readRows,
  sumColumn,
} from './kpiReport';

/** The week's hours, and how many locations keep within their budget. Undefined for a column that the report lacks. */
export function summarizeHours(report: KpiReport) {
  const rows = readRows(report.reportWeekData);
  const columns = findHoursColumns(report, 'reportWeekData');
  const variances = addUpByLocation(rows, columns.budgetVarianceIndex);
  const hasVariance = columns.budgetVarianceIndex >= 0;
  const over = variances.filter((variance) => variance > 0).length;
  return {
    budgeted: addUpColumn(rows, columns.budgetedHrsIndex),
    scheduled: addUpColumn(rows, columns.publishedHrsIndex),
    projected: addUpColumn(rows, columns.clockedHrsIndex),
    /** Hours left in the budget; negative when it is spent. */
    variance: sumColumn(rows, columns.budgetVarianceIndex),
    locations: variances.length,
    over: hasVariance ? over : undefined,
    within: hasVariance ? variances.length - over : undefined,
  };
}

function addUpByLocation(rows: Row[], column: number) {
  const sums = new Map<unknown, number>();
  for (const row of rows) sums.set(row[0], (sums.get(row[0]) ?? 0) + readHours(row[column]));
  // Unrounded, 0.1, 0.2 and -0.3 would be over a budget that they just reach.
  return [...sums.values()].map(roundToTwoDecimals);
}
