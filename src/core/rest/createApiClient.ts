import { dispatchIntegrationEvent } from '../bridge/bridge';
import { INTEGRATION_EVENTS } from '../bridge/integrationEvents';
import { CONNECTION_LOST } from '../session/appErrors';
import { findLatestSession } from '../session/renewals';
import type { ApiClient, CallHeaders, ResponseFormat } from './ApiClient';
import { type ApiAddress, DEFAULT_API_PATH } from './apiBase';
import type { ApiCallEndRecord, ApiErrorBody } from './apiRecords';
import { buildQuery } from './buildQuery';
import { maskSecrets, maskSecretsInJson, maskSecretsInUrl } from './maskSecrets';
import { type Call, isNetworkFailure, readBody, sendCall } from './sendCall';
import type { SessionFields } from './sessionHeaders';

export interface ApiClientOptions extends SessionFields, ApiAddress {
  disallowMutatingRequests?: boolean;
  /** The session of somebody whose sign-in has a further step. Calls carry it, but the host never hears of it. */
  attemptSessionId?: string;
}

export interface ApiClientCallbacks {
  /** The server has refused this session. By now, the screen may have another one. */
  on401: (sessionId: string) => void;
  /** The answer to a call without a session has named one. */
  onSessionIdReceived?: (sessionId: string) => void;
  /** An answer has come, whatever it says, to a call that was sent at this time. */
  onAnswer?: (sentAt: number) => void;
  /** Covers the screen with a message when a call gets no answer. Without this function, nobody is told. */
  setAppError?: (message: string, sentAt: number) => void;
  t: (key: string) => string;
}

const NO_CONNECTION = 'Internet connection error';

/**
 * The REST client of a screen. It reads the session anew for every call, so the screen never needs another client.
 * Every call reports its end and its failure to the host, and none is retried.
 */
export function createApiClient(
  getOptions: () => ApiClientOptions,
  callbacks: ApiClientCallbacks,
): ApiClient {
  async function call<Answer>(request: Call): Promise<Answer> {
    const options = getOptions();
    if (options.disallowMutatingRequests && request.method !== 'GET') {
      throw new Error('Mutating requests are not allowed');
    }
    const sessionId = options.sessionId || options.attemptSessionId;
    const sentAt = Date.now();
    const answer = await sendCall(request, { ...options, sessionId });
    const { response, failure } = answer;

    const responseBody = await readBody(answer, request.format);
    const record = buildRecord(request, options, response, responseBody);
    const error = failure ?? findStatusError(response?.status);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.global.onApiCallEnd, { ...record, error });

    if (failure && !isNetworkFailure(failure)) throw failure;
    if (!response) throw reportNoConnection(sentAt);
    callbacks.onAnswer?.(sentAt);
    if (response.status === 401) noteRefusal(answer.sessionId, options);
    else if (!sessionId && !answer.sessionId) noteFirstSession(response);
    if (response.ok) return responseBody as Answer;
    throw reportRefusal(response, responseBody, record);
  }

  function noteRefusal(refused: string | undefined, { sessionId, isApiPathTried }: ApiClientOptions) {
    // The server of a company where somebody has yet to sign in doesn't know the session that they have elsewhere.
    const isStranger = sessionId && isApiPathTried;
    // The refusal of a call without a session means a wrong password.
    if (refused && !isStranger) callbacks.on401(refused);
  }

  function noteFirstSession(response: Response) {
    const received = response.headers.get('sessionId');
    if (received) callbacks.onSessionIdReceived?.(received);
  }

  function reportNoConnection(sentAt: number) {
    dispatchIntegrationEvent(INTEGRATION_EVENTS.global.onNetworkRequestFailed, NO_CONNECTION);
    callbacks.setAppError?.(callbacks.t(CONNECTION_LOST), sentAt);
    return new Error(NO_CONNECTION);
  }

  function reportRefusal(response: Response, responseBody: unknown, record: ApiCallEndRecord): ApiErrorBody {
    if (response.status >= 400) {
      const { apiPath, sessionId, ...report } = record;
      dispatchIntegrationEvent(INTEGRATION_EVENTS.global.onError, {
        ...report,
        ...maskSecrets({ sessionId }),
        event: 'api.error',
        tag: '##log suspicious response: ',
      });
    }
    return { ...(responseBody as object), status: response.status };
  }

  function createMethods(signal?: AbortSignal): ApiClient {
    const sendWith =
      (method: Call['method']) =>
      <Answer>(path: string, body?: unknown, headers?: CallHeaders, format?: ResponseFormat) =>
        call<Answer>({ method, path, body, headers, format, signal });
    return {
      get: (path, query, headers, format) =>
        call({ method: 'GET', path: query ? `${path}?${buildQuery(query)}` : path, headers, format, signal }),
      put: sendWith('PUT'),
      post: sendWith('POST'),
      delete: sendWith('DELETE'),
      until: createMethods,
    };
  }

  return createMethods();
}

/** Whether a call failed because no answer came. The REST client and the store each say so in a way of their own. */
export function isNoConnection(error: unknown) {
  if (error instanceof Error) return error.message === NO_CONNECTION;
  const { status } = (error ?? {}) as { status?: unknown };
  return status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR';
}

/**
 * Whether a call failed because the server said no. After any other failure the server may have done what it was asked:
 * only its answer was lost, or a gateway before it gave up first.
 */
export function isRefusal(error: unknown) {
  const { status } = error as { status?: unknown };
  return typeof status === 'number' && status < 500;
}

function findStatusError(status = 0) {
  if (status === 401) return new Error('Unauthorized API call');
  return status >= 400 ? new Error('Suspicious API call') : null;
}

function buildRecord(
  { path, body, headers, format }: Call,
  { sessionId, locationId, enterpriseId, ...options }: ApiClientOptions,
  response?: Response,
  responseBody?: unknown,
): ApiCallEndRecord {
  const apiPath = options.apiPath || DEFAULT_API_PATH;
  const url = maskSecretsInUrl(apiPath + path);
  const hasSecrets = url !== apiPath + path;
  return {
    url,
    // A copy of the response has no address that could tell them.
    response: response && hasSecrets ? new Response(null, response) : response,
    // Secrets can't be told from the rest of a page or a table.
    responseBody: format === 'csv' ? undefined : maskSecrets(responseBody),
    headers: maskSecrets(headers),
    // Not masked: the app opens its next page with the newest session.
    sessionId: findLatestSession(sessionId),
    locationId,
    enterpriseId,
    ...(body ? { body: maskSecretsInJson(JSON.stringify(body)) } : {}),
    apiPath,
  };
}
