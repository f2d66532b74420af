export type ResponseFormat = 'json' | 'csv' | 'blob';

export type QueryRecord = Record<string, unknown>;

/** Extra headers of one call. An empty text is sent as it is, and takes the place of the session's value. */
export type CallHeaders = Record<string, string | null | undefined>;

/**
 * The REST API as screens see it. A path has no leading slash ("business/switches"). A call fails with an
 * `ApiErrorBody` when the server refuses, and with an error "Internet connection error" when nothing answers.
 */
export interface ApiClient {
  get<Answer = unknown>(
    path: string,
    query?: QueryRecord,
    headers?: CallHeaders,
    format?: ResponseFormat,
  ): Promise<Answer>;
  put: SendBody;
  post: SendBody;
  delete: SendBody;
  /** The same client, but its calls end when this signal aborts: they fail, and nobody is told of an error. */
  until: (signal: AbortSignal) => ApiClient;
}

type SendBody = <Answer = unknown>(
  path: string,
  body?: unknown,
  headers?: CallHeaders,
  format?: ResponseFormat,
) => Promise<Answer>;
