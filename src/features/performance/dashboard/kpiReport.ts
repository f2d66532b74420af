/** The server names the columns of a report so. */
type ComplianceColumn =
  | 'Overtime'
  | 'Clopening'
  | 'Missed Meal'
  | 'Double Time'
  | 'Schedule Published On Time'
  | 'Schedule Change After Finalized'
  | 'Schedule Changed Premium'
  | 'Schedule Change After Published'
  | 'Has Week Violation'
  | 'Extra Hours'
  | 'Total Violations'
  | 'Location';

/** The columns whose value marks a violation. */
export const COMPLIANCE_VIOLATION_COLUMNS: ComplianceColumn[] = [
  'Clopening',
  'Missed Meal',
  'Overtime',
  'Double Time',
  'Schedule Changed Premium',
  'Schedule Change After Published',
  'Schedule Published On Time',
];

type Cell = string | number | undefined;

/** Where the columns of an hours report stand: -1 for one that it lacks. */
export function findHoursColumns(headerIds: string[]) {
  const find = (...names: string[]) => headerIds.findIndex((header) => names.includes(header));
  return {
    budgetedHrsIndex: find('Budget Hrs', 'Guidance Hrs'),
    publishedHrsIndex: find('Published Hrs'),
    clockedHrsIndex: find('Clocked Hrs'),
    budgetVarianceIndex: find('Budget Variance', 'Guidance Variance'),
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
