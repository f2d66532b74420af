/**
 * Names some HTTP statuses and gives each the short text that is added to error messages. Object
 * keys are strings at run time, so a status such as 'FETCH_ERROR' can be looked up as well: it
 * yields `undefined`, and the message stays without an addition.
 */
export enum ServerErrorStatus {
  InternalServiceError = 500,
  ServiceUnavailable = 503,
  GatewayTimeout = 504,
}

export enum ClientErrorStatus {
  BadRequest = 400,
  Unauthorized = 401,
  Forbidden = 403,
  NotFound = 404,
  MethodNotAllowed = 405,
  TooManyRequests = 429,
}

/** What messages add for a status. Any other has no text. */
export const errorStatusText: Partial<Record<string, string>> = {
  [ServerErrorStatus.InternalServiceError]: 'Internal server error',
  [ServerErrorStatus.ServiceUnavailable]: 'Service unavailable',
  [ServerErrorStatus.GatewayTimeout]: 'Gateway timeout',
  [ClientErrorStatus.BadRequest]: 'Bad request',
  [ClientErrorStatus.Unauthorized]: 'Unauthorized',
  [ClientErrorStatus.Forbidden]: 'Forbidden',
  [ClientErrorStatus.NotFound]: 'Not found',
  [ClientErrorStatus.MethodNotAllowed]: 'Method not allowed',
  [ClientErrorStatus.TooManyRequests]: 'Too many requests',
};
