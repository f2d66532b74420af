/** What a schedule or a period selector shows at a time. */
export enum PeriodMode {
  Week = 'week',
  WeekAlt = 'week-alt',
  Day = 'day',
  MultiWeek = 'multi-week',
  CustomPeriod = 'custom-period',
  CustomDateRange = 'custom-date-range',
}
