/** What somebody can open from an employee's card. The host gets it as the event's `type`. */
export enum EmployeeCardAction {
  ViewProfile = 'profile',
  ViewTimeOff = 'time-off',
  ViewTimesheet = 'timesheet',
  ViewSchedule = 'schedule',
}
