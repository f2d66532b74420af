import { dispatchIntegrationEvent } from '../bridge/bridge';
import { INTEGRATION_EVENTS } from '../bridge/integrationEvents';
import type { ApiClient, CallHeaders, ResponseFormat } from './ApiClient';
import { DEFAULT_API_PATH } from './apiBase';
import type { ApiCallEndRecord, ApiErrorBody } from './apiRecords';
import { buildQuery } from './buildQuery';
import { maskSecrets, maskSecretsInJson, maskSecretsInUrl } from './maskSecrets';
import { type Call, isNetworkFailure, readBody, sendCall } from './sendCall';
import type { SessionFields } from './sessionHeaders';

export interface ApiClientOptions extends SessionFields {
  apiPath?: string;
  disallowMutatingRequests?: boolean;
}

export interface ApiClientCallbacks {
  on401: () => void;
  onSessionIdReceived?: (sessionId: string) => void;
  setAppError?: (message: string) => void;
  t: (key: string) => string;
}

const NO_CONNECTION = 'Internet connection error';
const CONNECTION_MESSAGE = 'global:please-check-your-internet-connection-and-try-again';

/**
 * The REST client of a screen. It reads the session anew for every call, so one client serves for good.
 * Every call reports its end and its failure to the host; nothing is retried.
 */
export function createApiClient(
  getOptions: () => ApiClientOptions,
  callbacks: ApiClientCallbacks,
): ApiClient {
  const session = trackSession(getOptions);

  async function call<Answer>(request: Call): Promise<Answer> {
    const options = getOptions();
    if (options.disallowMutatingRequests && request.method !== 'GET') {
      throw new Error('Mutating requests are not allowed');
    }
    const { sessionId, signIn } = session.current();
    const answer = await sendCall(request, { ...options, sessionId });
    const { response, failure } = answer;
    const responseBody = await readBody(answer, request.format);
    const record = buildRecord(request, options, response, responseBody);
    const error = failure ?? findStatusError(response?.status);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.global.onApiCallEnd, { ...record, error });

    if (failure && !isNetworkFailure(failure)) throw failure;
    if (!response) throw reportNoConnection();
    adoptSession(response.headers.get('sessionId'), signIn);
    if (response.ok) return responseBody as Answer;
    throw reportRefusal(response, responseBody, record);
  }

  // An answer that arrives after the session has ended, or given way to another one, must not bring it back.
  function adoptSession(received: string | null, signIn: number) {
    if (!received || signIn !== session.current().signIn) return;
    session.replace(received);
    callbacks.onSessionIdReceived?.(received);
  }

  function reportNoConnection() {
    dispatchIntegrationEvent(INTEGRATION_EVENTS.global.onNetworkRequestFailed, NO_CONNECTION);
    callbacks.setAppError?.(callbacks.t(CONNECTION_MESSAGE));
    return new Error(NO_CONNECTION);
  }

  function reportRefusal(response: Response, responseBody: unknown, record: ApiCallEndRecord): ApiErrorBody {
    if (response.status === 401) callbacks.on401();
    if (response.status >= 400) {
      const { apiPath, ...report } = record;
      dispatchIntegrationEvent(INTEGRATION_EVENTS.global.onError, {
        ...report,
        event: 'api.error',
        tag: '##log suspicious response: ',
      });
    }
    return { ...(responseBody as object), status: response.status };
  }

  const sendWith =
    (method: Call['method']) =>
    <Answer>(path: string, body?: unknown, headers?: CallHeaders, format?: ResponseFormat) =>
      call<Answer>({ method, path, body, headers, format });

  return {
    get: (path, query, headers, format) =>
      call({ method: 'GET', path: query ? `${path}?${buildQuery(query)}` : path, headers, format }),
    put: sendWith('PUT'),
    post: sendWith('POST'),
    delete: sendWith('DELETE'),
  };
}

/** Whether a call failed because nothing answered. */
export const isNoConnection = (error: unknown) => error instanceof Error && error.message === NO_CONNECTION;

/**
 * The session of the options, until an answer brings a newer one. `signIn` stays the same while answers renew the
 * session, and changes when the options name another one, or none.
 */
function trackSession(getOptions: () => ApiClientOptions) {
  let given = getOptions().sessionId;
  let current = given;
  let signIn = 0;
  return {
    current() {
      const latest = getOptions().sessionId;
      if (latest !== given) {
        if (latest !== current) signIn += 1;
        current = given = latest;
      }
      return { sessionId: current ?? '', signIn };
    },
    replace(sessionId: string) {
      current = sessionId;
    },
  };
}

function findStatusError(status = 0) {
  if (status === 401) return new Error('Unauthorized API call');
  return status >= 400 ? new Error('Suspicious API call') : null;
}

function buildRecord(
  { path, body, headers }: Call,
  { sessionId, locationId, enterpriseId, apiPath = DEFAULT_API_PATH }: ApiClientOptions,
  response?: Response,
  responseBody?: unknown,
): ApiCallEndRecord {
  return {
    url: maskSecretsInUrl(apiPath + path),
    response,
    responseBody: maskSecrets(responseBody),
    headers: maskSecrets(headers),
    ...maskSecrets({ sessionId }),
    locationId,
    enterpriseId,
    ...(body ? { body: maskSecretsInJson(JSON.stringify(body)) } : {}),
    apiPath,
  };
}
