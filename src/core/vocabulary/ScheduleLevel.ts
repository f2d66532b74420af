/** Whose settings count: one location's or the whole enterprise's. */
export enum ScheduleLevel {
  Location = 'Location',
  Enterprise = 'Enterprise',
}
