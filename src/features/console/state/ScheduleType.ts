/** Which schedule of a week is asked for. */
export enum ScheduleType {
  /** The one that the system has made. */
  Tavrin = 'Tavrin',
  Manager = 'Manager',
  SmartTemplate = 'SmartTemplate',
  DumbTemplate = 'DumbTemplate',
  /** As last published. */
  TMSchedule = 'TMSchedule',
}
