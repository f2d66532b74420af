/**
 * What the host receives at the end of every REST call. Secrets in headers and bodies are masked. The app passes
 * `sessionId` to the next page that it opens.
 */
export interface ApiCallEndRecord {
  url: string;
  response?: Response;
  responseBody?: unknown;
  headers?: Record<string, string | null | undefined>;
  sessionId?: string;
  locationId?: string;
  enterpriseId?: string;
  body?: string;
  /** Only calls of the REST client carry it; the store's API layers don't. */
  error?: unknown;
  apiPath?: string;
}

export type ApiErrorReport =
  | { event: 'api.error'; error: unknown }
  | (Omit<ApiCallEndRecord, 'error' | 'apiPath'> & {
      event: 'api.error';
      tag: '##log suspicious response: ';
    });

/** What a call that got an HTTP error answer fails with: the fields of the answer and its status. */
export interface ApiErrorBody {
  status: number;
  errorString?: string;
  errorMessage?: string;
  translatedErrorMessage?: string;
  [field: string]: unknown;
}
