declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    'dayClocks:cancelEditing': undefined;
    /** @unsaved */
    'dayClocks:handleIsDirty': { isDirty: boolean };
    'dayClocks:handleSavingStatusChange': { canSave: boolean };
    'dayClocks:save': undefined;
    /** A save has ended, well or not. */
    'dayClocks:saved': undefined;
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
