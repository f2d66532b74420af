/** The state of a worker's instant-pay subscription. */
export enum EngagementStatus {
  Suspended = 'Suspended',
  Active = 'Active',
  ActivationInProgress = 'ActivationInProgress',
  Terminated = 'Terminated',
}
