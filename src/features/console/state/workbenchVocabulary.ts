/** What the server and the console's timesheet workbench call things. The values are compared exactly. */
export type WorkbenchFieldType = 'STRING' | 'INTEGER' | 'FLOAT' | 'BOOLEAN' | 'DATE';

/**
 * The short forms, unlike the `Ascending` and `Descending` of `ScheduleSortOrder`.
 */
export type SortOrder = 'ASC' | 'DESC';

/**
 * `CLOCKOUT`, `NOSHOW` and `OTHERPAY` are written without underscores, unlike the export values
 * below.
 */
export type WorkbenchBulkAction = 'APPROVE' | 'CLOCKOUT' | 'NOSHOW' | 'OTHERPAY';

export type WorkbenchRunMode = 'PREVIEW' | 'EXECUTE';

/**
 * The keys of `filters` in the workbench's search parameters, where a group may be left out.
 */
export type WorkbenchFilterGroup =
  | 'timesheetStatus'
  | 'attestationStatus'
  | 'employeeStatus'
  | 'extraPayTypes'
  | 'alerts'
  | 'minor'
  | 'employees'
  | 'locations';

export type WorkbenchColumnGroup = 'Status';

export type PayrollExportKind = 'FILE_DOWNLOAD' | 'OFF_CYCLE';

export type PayrollExportStatus =
  | 'GENERATION_INITIATED'
  | 'GENERATION_COMPLETED'
  | 'GENERATION_FAILED'
  | 'MARKED_READY_FOR_OFF_CYCLE'
  | 'MARKED_EXPORTED'
  | 'REVERTED';

/** The columns of the workbench's table. */
export enum WorkbenchColumnId {
  Select = 'Select',
  /**
   * For the employee, the date and the location the value differs from the member name. The value
   * is what ends up in the state, for instance as a key of `sortCriteria`.
   */
  Employee = 'empName',
  /**
   * The default sort in `taWorkbenchSlice` spells this value out, so the two have to change
   * together.
   */
  Date = 'timesheetDate',
  Location = 'locName',
  Status = 'Status',
  ScheduledHours = 'ScheduledHours',
  ClockedHours = 'ClockedHours',
  RegularHours = 'RegularHours',
  CompensatoryTime = 'CompensatoryTime',
  OvertimeHours = 'OvertimeHours',
  DoubleOvertimeHours = 'DoubleOvertimeHours',
  TimeOffHours = 'TimeOffHours',
  HolidayHours = 'HolidayHours',
  HolidayOvertimeHours = 'HolidayOvertimeHours',
  HolidayDoubleOvertimeHours = 'HolidayDoubleOvertimeHours',
  FixedHolidayHours = 'FixedHolidayHours',
  OtherPayHours = 'OtherPayHours',
  ExtraPayHours = 'ExtraPayHours',
  /**
   * A column apart from `CompensatoryTime`; only this one has a counterpart in minutes.
   */
  CompensatoryHours = 'CompensatoryHours',
  /**
   * The columns in minutes follow the order of those in hours, without `CompensatoryTime`. A new
   * kind of hours needs an entry in both runs.
   */
  ScheduledMinutes = 'ScheduledMinutes',
  ClockedMinutes = 'ClockedMinutes',
  RegularMinutes = 'RegularMinutes',
  OvertimeMinutes = 'OvertimeMinutes',
  DoubleOvertimeMinutes = 'DoubleOvertimeMinutes',
  TimeOffMinutes = 'TimeOffMinutes',
  HolidayMinutes = 'HolidayMinutes',
  HolidayOvertimeMinutes = 'HolidayOvertimeMinutes',
  HolidayDoubleOvertimeMinutes = 'HolidayDoubleOvertimeMinutes',
  FixedHolidayMinutes = 'FixedHolidayMinutes',
  OtherPayMinutes = 'OtherPayMinutes',
  ExtraPayMinutes = 'ExtraPayMinutes',
  CompensatoryMinutes = 'CompensatoryMinutes',
  /**
   * Other pay and extra pay also have an amount, besides their hours and minutes.
   */
  OtherPayAmount = 'OtherPayAmount',
  ExtraPayAmount = 'ExtraPayAmount',
}
