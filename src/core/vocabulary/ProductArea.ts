/** The parts of the product that an enterprise can have. */
export enum ProductArea {
  FrontlineCommunications = 'FrontlineCommunications',
  TimeAttendance = 'TimeAttendance',
  ClockInReport = 'ClockInReport',
  Schedule = 'Schedule',
  TimeOff = 'TimeOff',
}
