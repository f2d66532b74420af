declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    'timesheet:goToTimesheetDay': {
      year: number;
      dayOfTheYear: number;
      /** The first day of the pay period that the day was opened from. */
      weekStartDayOfTheYear?: number;
      workerId?: string;
    };
    'timesheet:isNotEmpty': undefined;
    'timesheet:reload': undefined;
    'timesheetDay:reload': undefined;
  }
}

export {};
