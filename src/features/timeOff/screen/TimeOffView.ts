export enum TimeOffView {
  /** The list of requests. */
  DETAILS,
  NEW_REQUEST,
  SUCCESS,
  /** The form for a cash-out without time off. */
  CASHOUT,
}
