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

/**
 * The argument of any call, with what the store does when it fails. Also for calls without an argument:
 *
 *   useGetFeaturesQuery(withErrorHandling({ errorHandlingStrategy: Toast, errorMessage: t('no-features') }))
 */
export function withErrorHandling<Args>(handling: ErrorHandlingArgs, args?: Args & object) {
  return { ...args, ...handling } as Args;
}
