/** Loads with every page: names and loaders only. */
export const timesheetScreens = {
  MobileTimesheet: async () => (await import('./payPeriod/MobileTimesheet')).MobileTimesheet,
  MobileTimesheetDay: async () => (await import('./day/MobileTimesheetDay')).MobileTimesheetDay,
  DayClocks: async () => (await import('./dayClocks/DayClocks')).DayClocks,
  ScheduleShifts: async () => (await import('./week/ScheduleShifts')).ScheduleShifts,
};
