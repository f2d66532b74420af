/**
 * What the server and the console's schedule screens call things. The values are compared exactly, odd ones
 * included.
 */
export type ApprovalStatus = 'Approved' | 'Pending' | 'Rejected' | 'Cancelled';

/**
 * Only the draft carries the word "Schedule" in its value.
 */
export type ScheduleStatus = 'Planned' | 'DraftSchedule' | 'Published' | 'Final';

/**
 * `Template` and `SmartTemplate` are separate values, so a check for one doesn't cover the other.
 */
export type ScheduleSource = 'CurrentSchedule' | 'Template' | 'SmartTemplate';

/**
 * `OK` is the one value in capitals, and the others each name a kind of problem. A check for
 * success should compare with `OK` and not list the problems.
 */
export type ScheduleSaveStatus =
  | 'OK'
  | 'ConflictAssociation'
  | 'MissingOrInvalidFields'
  | 'InvalidInput'
  | 'ConflictInput'
  | 'WorkerConflict';

export type ScheduleRuleType = 'ShiftPattern' | 'Schedule' | 'AdvancedStaffing';

/**
 * Some texts, such as `WorkRole` and `Location`, also occur in `ShiftEditField`. TypeScript
 * compares the texts and not the type names, so it won't notice when one of these is used for the
 * other.
 */
export type ScheduleRuleScope =
  'All' | 'WorkRole' | 'Location' | 'JobTitleGroup' | 'JobTitle' | 'Pattern' | 'RuleType';

export type ScheduleEditRestriction = 'AfterInitialSchedule' | 'NoRestriction' | 'AfterPublish';

export type ShiftEditField = 'ShiftTime' | 'MealBreak' | 'RestBreak' | 'WorkRole' | 'ShiftNote' | 'Location';

/**
 * `JobTitles` and `Names` are plurals but `JobTitleGroup` is not; the singular `JobTitle` belongs
 * to `ScheduleRuleScope`.
 */
export type ScheduleSortField =
  'StartTime' | 'JobTitles' | 'JobTitleGroup' | 'Names' | 'Hours' | 'Rank' | 'Seniority';

/**
 * Written in full, unlike the `ASC` and `DESC` of the workbench's `SortOrder`. A value has to be
 * translated to go from one to the other.
 */
export type ScheduleSortOrder = 'Ascending' | 'Descending';

/** The empty text shows everybody. The numbers 1 to 4 name the weeks of a multi-week schedule. */
export type WorkerScheduledFilter =
  | ''
  | 'scheduled'
  | 'scheduled+pto'
  | 'unscheduled'
  | 'unscheduled-1'
  | 'unscheduled-2'
  | 'unscheduled-3'
  | 'unscheduled-4';

export type PrintOrientation = 'Portrait' | 'Landscape';

/**
 * In capitals, unlike the orientation above.
 */
export type PrintFormat = 'PDF' | 'EXCEL';

/** Why a worker can't simply take a shift. */
export type ShiftAssignmentViolation =
  | 'DisabledWorkRole'
  | 'StaffingBadgeViolation'
  | 'AvailabilityTimeoff'
  | 'NotOnboarded'
  | 'Deactivated'
  | 'BeforeActivation'
  | 'Minor'
  | 'WorkerRoleViolation'
  | 'RoleViolation'
  | 'ScheduleRestriction'
  | 'AssignToSelf'
  | 'HomeConflictOtherWeek'
  | 'HomeConflict'
  | 'HomeConflictRecurring'
  | 'RemoteConflict'
  | 'HomeMissingPublish'
  | 'HomeMissingSchedule'
  | 'ConflictedShifts'
  | 'WorkRoleUnavailable'
  | 'GridRoleCoverageViolation'
  | 'GridBreakCoverageRoleViolation'
  | 'GridCoverageBoundaryViolation'
  | 'GridBreakCoverageBoundaryViolation'
  | 'GridBreakOverlapViolation'
  | 'GridBreakCoverageBreakOverlapViolation'
  | 'GridAssignmentViolation'
  | 'GridCoverageOverlapViolation'
  | 'GridBreakCoverageShiftNotFoundViolation';
