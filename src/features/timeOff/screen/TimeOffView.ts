export enum TimeOffView {
  /** The requests there are. */
  DETAILS,
  NEW_REQUEST,
  SUCCESS,
  /** A cash-out by itself. */
  CASHOUT,
}
