/** The dates on the timeline of a pay period. */
export enum PayPeriodMilestone {
  Open = 'Open',
  Close = 'Close',
  ManagerReview = 'ManagerReview',
  PayrollAdminReview = 'PayrollAdminReview',
  PayrollDue = 'PayrollDue',
}
