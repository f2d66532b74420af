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

/** And those of the hours report. */
export enum HoursReportCell {
  CELL_BUDGET_HOURS = 'Budget Hrs',
  CELL_GUIDANCE_HOURS = 'Guidance Hrs',
  CELL_PUBLISHED_HOURS = 'Published Hrs',
  CELL_CLOCKED_HOURS = 'Clocked Hrs',
  CELL_BUDGET_VARIANCE = 'Budget Variance',
  CELL_GUIDANCE_VARIANCE = 'Guidance Variance',
}

/** The columns whose value marks a violation. */
export const ComplianceViolationCells = [
  ComplianceReportCell.CELL_CLOPENING,
  ComplianceReportCell.CELL_MISSED_MEAL,
  ComplianceReportCell.CELL_OVERTIME,
  ComplianceReportCell.CELL_DOUBLE_TIME,
  ComplianceReportCell.CELL_SCHEDULE_CHANGE_PREMIUM,
  ComplianceReportCell.CELL_SCHEDULE_CHANGE_AFTER_PUBLISH,
  ComplianceReportCell.CELL_SCHEDULE_PUBLISHED_ON_TIME,
];

type Cell = string | number | undefined;

/** Where the columns of an hours report stand: -1 for one that it lacks. */
export function findHoursColumns(headerIds: string[]) {
  const find = (...cells: string[]) => headerIds.findIndex((header) => cells.includes(header));
  return {
    budgetedHrsIndex: find(HoursReportCell.CELL_BUDGET_HOURS, HoursReportCell.CELL_GUIDANCE_HOURS),
    publishedHrsIndex: find(HoursReportCell.CELL_PUBLISHED_HOURS),
    clockedHrsIndex: find(HoursReportCell.CELL_CLOCKED_HOURS),
    budgetVarianceIndex: find(HoursReportCell.CELL_BUDGET_VARIANCE, HoursReportCell.CELL_GUIDANCE_VARIANCE),
  };
}

/** Negated: a variance column counts the hours over budget, and the widgets show those that are left. */
export function sumColumn(rows: Cell[][], column: number) {
  return rows.reduce((sum, { [column]: cell }) => sum - (typeof cell === 'number' ? cell : 0), 0);
}

/** Adds two rows cell by cell. Where either holds a text, the text stays. */
export function sumRows(a: Cell[] | undefined, b: Cell[] | undefined) {
  if (!a || !b) return a ?? b;
  return a.map((cell, column) => {
    const other = b[column];
    if (typeof cell !== 'number') return cell;
    return typeof other === 'number' ? cell + other : other;
  });
}

/** "Budget" gives "budgeted", "Guidance" stays "guidance". */
export function toPastTense(text: string) {
  return (text.endsWith('e') ? text : `${text}ed`).toLowerCase();
}

/** Only the two labels that the server sends itself have texts of their own. */
export function pickBudgetLabel(label: string, budgetText: string, otherText?: string) {
  return /^(budget|guidance)$/i.test(label) ? budgetText : otherText || label;
}
