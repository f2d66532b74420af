import { roundToTwoDecimals } from '../../../i18n/numberFormats';

/** What the server calls the columns of the compliance report. */
export enum ComplianceReportCell {
  CELL_OVERTIME = 'Overtime',
  CELL_CLOPENING = 'Clopening',
  CELL_MISSED_MEAL = 'Missed Meal',
  CELL_DOUBLE_TIME = 'Double Time',
  CELL_SCHEDULE_PUBLISHED_ON_TIME = 'Schedule Published On Time',
  CELL_SCHEDULE_CHANGE_AFTER_FINALIZE = 'Schedule Change After Finalized',
  CELL_SCHEDULE_CHANGE_PREMIUM = 'Schedule Changed Premium',
  CELL_SCHEDULE_CHANGE_AFTER_PUBLISH = 'Schedule Change After Published',
  CELL_HAS_WEEK_VIOLATION = 'Has Week Violation',
  CELL_EXTRA_HOURS = 'Extra Hours',
  CELL_TOTAL_VIOLATIONS = 'Total Violations',
  CELL_LOCATION = 'Location',
}

/** What the server calls the columns of the hours report. */
export enum HoursReportCell {
  CELL_BUDGET_HOURS = 'Budget Hrs',
  CELL_GUIDANCE_HOURS = 'Guidance Hrs',
  CELL_PUBLISHED_HOURS = 'Published Hrs',
  CELL_CLOCKED_HOURS = 'Clocked Hrs',
  CELL_BUDGET_VARIANCE = 'Budget Variance',
  CELL_GUIDANCE_VARIANCE = 'Guidance Variance',
}

export const VIOLATION_COLUMNS = [
  ComplianceReportCell.CELL_CLOPENING,
  ComplianceReportCell.CELL_MISSED_MEAL,
  ComplianceReportCell.CELL_OVERTIME,
  ComplianceReportCell.CELL_DOUBLE_TIME,
  ComplianceReportCell.CELL_SCHEDULE_CHANGE_PREMIUM,
  ComplianceReportCell.CELL_SCHEDULE_CHANGE_AFTER_PUBLISH,
  ComplianceReportCell.CELL_SCHEDULE_PUBLISHED_ON_TIME,
];

export type Cell = string | number | null | undefined;
export type Row = Cell[];

/** The table of a report, and the same summed up for the whole week. The first cell of a row is the location. */
export interface KpiReport {
  headerIds?: string[] | null;
  reportData?: Row[] | null;
  reportWeekData?: Row[] | null;
  extraData?: { weekOvertimeMinutes?: [location: string, minutes: number][] | null } | null;
}

/** What the columns of a table of the report are called. Where the table itself is missing, it has none. */
export const readHeaders = ({ headerIds }: KpiReport, table?: Row[] | null) => (table && headerIds) || [];

/** Where the columns of an hours report stand: -1 for one that it lacks. */
export function findHoursColumns(report: KpiReport, table: 'reportData' | 'reportWeekData') {
  const headerIds = readHeaders(report, report[table]);
  const find = (...cells: string[]) => headerIds.findIndex((header) => cells.includes(header));
  return {
    budgetedHrsIndex: find(HoursReportCell.CELL_BUDGET_HOURS, HoursReportCell.CELL_GUIDANCE_HOURS),
    publishedHrsIndex: find(HoursReportCell.CELL_PUBLISHED_HOURS),
    clockedHrsIndex: find(HoursReportCell.CELL_CLOCKED_HOURS),
    budgetVarianceIndex: find(HoursReportCell.CELL_BUDGET_VARIANCE, HoursReportCell.CELL_GUIDANCE_VARIANCE),
  };
}

/** Leaves out what is no row. */
export const readRows = <Cells extends Row>(rows?: Cells[] | null) =>
  (rows ?? []).filter(Array.isArray) as Cells[];

/** A missing cell or a word counts as 0. */
export const readHours = (cell: Cell) => Number(cell) || 0;

/** Undefined for a column that the report lacks: 0 would say that somebody has counted. */
export function addUpColumn(rows: Row[], column: number) {
  if (column < 0) return undefined;
  return roundToTwoDecimals(rows.reduce((sum, row) => sum + readHours(row[column]), 0));
}

/** The negated sum: a variance column counts the hours over budget, and the widgets show those that are left. */
export function sumColumn(rows: Row[], column: number) {
  const sum = addUpColumn(rows, column);
  return sum && -sum;
}

/** Adds two rows cell by cell. Where either holds a text, the text stays. */
export function addRowValues(a: Row | undefined, b: Row | undefined) {
  if (!a || !b) return a ?? b;
  return a.map((cell, column) => {
    const other = b[column];
    if (typeof cell !== 'number') return cell;
    return typeof other === 'number' ? cell + other : other;
  });
}
