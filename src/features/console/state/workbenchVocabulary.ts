/** What the server and the console's timesheet workbench call things. The values are compared exactly. */
export type WorkbenchFieldType = 'STRING' | 'INTEGER' | 'FLOAT' | 'BOOLEAN' | 'DATE';

export type SortOrder = 'ASC' | 'DESC';

export type WorkbenchBulkAction = 'APPROVE' | 'CLOCKOUT' | 'NOSHOW' | 'OTHERPAY';

export type WorkbenchRunMode = 'PREVIEW' | 'EXECUTE';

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
