import { roundToTwoDecimals } from '../../../i18n/numberFormats';
import {
  addRowValues,
  addUpColumn,
  ComplianceReportCell,
  type KpiReport,
  type Row,
  readHeaders,
  readHours,
  readRows,
  VIOLATION_COLUMNS,
} from './kpiReport';

/** The first column with a figure. Those before it say whose row it is, and when. */
const FIRST_FIGURE = 4;

/** Adds up the week's violations. Undefined for a column that the report lacks. */
export function readViolations(report: KpiReport) {
  const { CELL_EXTRA_HOURS, CELL_TOTAL_VIOLATIONS } = ComplianceReportCell;
  const headerIds = readHeaders(report, report.reportData);
  const addUp = (name: string) => addUpColumn(readRows(report.reportData), headerIds.indexOf(name));
  const overtime = readRows(report.extraData?.weekOvertimeMinutes);
  const extraHours = addUp(CELL_EXTRA_HOURS);
  const overtimeHours = overtime.reduce((sum, [, minutes]) => sum + readHours(minutes) / 60, 0);
  const overtimeLocations = overtime.map(([location]) => String(location));
  const locations = findLocationsWithViolations(report);
  const isCounted = locations || overtime.length > 0;
  return {
    hours: extraHours === undefined ? undefined : roundToTwoDecimals(extraHours + overtimeHours),
    violations: addUp(CELL_TOTAL_VIOLATIONS),
    /** A location with both violations and overtime counts once. */
    locations: isCounted ? new Set([...(locations ?? []), ...overtimeLocations]).size : undefined,
  };
}

/** The locations where any figure, added up, marks a violation. Undefined for a report without such figures. */
function findLocationsWithViolations(report: KpiReport) {
  const headerIds = readHeaders(report, report.reportData);
  const columns = VIOLATION_COLUMNS.map((name) => headerIds.indexOf(name) - FIRST_FIGURE).filter(
    (column) => column >= 0,
  );
  if (columns.length === 0) return undefined;
  return groupBy(readRows(report.reportData), 0)
    .filter((rows) => {
      const figures = addUpRows(
        groupBy(rows, FIRST_FIGURE).map((group) => addUpRows(group.map(readFigures))),
      );
      return columns.some((column) => figures[column] && figures[column] !== 'No');
    })
    .map(([row]) => String(row?.[0]));
}

const addUpRows = (rows: Row[]) =>
  rows.reduce<Row | undefined>((sum, row) => addRowValues(sum, row), undefined) ?? [];

const readFigures = (row: Row) =>
  row.slice(FIRST_FIGURE).map((cell) => (Number.isNaN(Number(cell)) ? cell : Number(cell)));

/**
 * Puts rows with the same cell into a group. The order of the groups counts, for of two different texts in a figure the
 * first one stays: whole numbers go first, as in any record.
 */
function groupBy(rows: Row[], column: number) {
  const groups: Record<string, Row[]> = Object.create(null);
  for (const row of rows) {
    const name = String(row[column]);
    groups[name] = [...(groups[name] ?? []), row];
  }
  return Object.values(groups);
}
