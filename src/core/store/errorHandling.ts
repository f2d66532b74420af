/** What the store does when a call fails. */
export enum ErrorHandlingStrategy {
  /** Covers the whole screen with the message. */
  Fatal = 'Fatal',
  /** Shows the message in a snackbar. */
  Toast = 'Toast',
  ConsoleMessage = 'ConsoleMessage',
  /** Nothing: the caller handles it. */
  Manual = 'Manual',
}

/** Any argument of a store API call may carry these; no request sends them. */
export interface ErrorHandlingArgs {
  errorMessage?: string;
  errorHandlingStrategy?: ErrorHandlingStrategy;
}
