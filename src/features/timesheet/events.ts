declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    'timesheet:reload': undefined;
    'timesheetDay:reload': undefined;
  }
}

export {};
