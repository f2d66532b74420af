import {
  type BaseQueryApi,
  type BaseQueryFn,
  type FetchArgs,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
  fetchBaseQuery,
  type QueryReturnValue,
} from '@reduxjs/toolkit/query';
import { countCall } from '../../loading/callsUnderWay';
import { type ApiAddress, getApiBase, TIMEOUT_MS } from '../rest/apiBase';
import type { ApiErrorBody } from '../rest/apiRecords';
import { buildQuery } from '../rest/buildQuery';
import { fetchAnswer, readAnswerText } from '../rest/earlyAnswers';
import { outlivesPage } from '../rest/outlivesPage';
import { isForeignPage, isNetworkFailure, parseAnswer } from '../rest/sendCall';
import { applyHeaders } from '../rest/sessionHeaders';
import { buildAppHeaders } from './buildAppHeaders';
import type { CallSession } from './callSession';
import type { RootState } from './rootState';

export interface AppRequest extends Omit<FetchArgs, 'headers' | 'responseHandler' | 'validateStatus'> {
  /** They replace the session's. An empty text is sent as it is; an absent value keeps the session's. */
  headers?: Record<string, string | undefined>;
  /** Reads a successful answer instead of the JSON parser. */
  readAnswer?: (response: Response) => Promise<unknown>;
}

/** `status` is the answer's, or tells why there is none that could be read. */
export interface AppCallError {
  status: number | 'FETCH_ERROR' | 'TIMEOUT_ERROR' | 'PARSING_ERROR' | 'CUSTOM_ERROR';
  data?: Partial<ApiErrorBody>;
  /** The session that the server has refused. */
  refusedSession?: string;
}

/** What the host hears of a finished call. */
export interface AppCallMeta extends FetchBaseQueryMeta {
  body?: unknown;
}

type AppBaseQuery = BaseQueryFn<string | AppRequest, unknown, AppCallError, object, AppCallMeta>;

/**
 * Sends the calls of every API layer in the session of the store key `app`. A path goes below the API's address; a
 * whole address, which an answer has named, stays as it is. Only the API's own origin hears of the session.
 */
export const appBaseQuery: AppBaseQuery = async (given, api, extraOptions) => {
  const { app } = api.getState() as RootState;
  // By the kind of its endpoint, not by its method: some searches are POSTs.
  if (app.disallowMutatingRequests && api.type === 'mutation') return { error: { status: 'CUSTOM_ERROR' } };

  const request = typeof given === 'string' ? { url: given } : given;
  const url = findAddress(request.url, app);
  if (!isAtApi(url, app)) return send({ ...request, url }, {}, api, extraOptions);
  const sentAt = Date.now();
  const result = await send({ ...request, url }, buildAppHeaders(app), api, extraOptions);

  const session = api.extra as CallSession | undefined;
  const { response, request: sent } = result.meta ?? {};
  if (response) session?.noteConnection(sentAt);
  // What a screen has given up itself says nothing about the connection.
  else if (!api.signal.aborted) session?.noteLostCall();
  // While somebody looks at a company with a server of its own, that one doesn't know their session, and can't end it.
  if (response?.status !== 401 || app.isApiPathTried) return result;
  const refusedSession = sent?.headers.get('sessionId') ?? '';
  return { error: { ...(result.error as AppCallError), refusedSession }, meta: result.meta };
};

const findAddress = (url: string, app: ApiAddress) =>
  /^https?:/i.test(url) ? url : getApiBase(app) + url.replace(/^\//, '');

const isAtApi = (url: string, app: ApiAddress) =>
  new URL(url, location.href).origin === new URL(getApiBase(app), location.href).origin;

async function send(
  { headers, readAnswer = readJson, ...request }: AppRequest,
  appHeaders: Record<string, string>,
  ...[api, extraOptions]: [BaseQueryApi, object]
) {
  let sent: Request | undefined;
  const sendRequest = fetchBaseQuery({
    timeout: TIMEOUT_MS,
    paramsSerializer: buildQuery,
    fetchFn(given) {
      sent = given as Request;
      return countCall(fetchAnswer(sent));
    },
  });
  const result = await sendRequest(
    {
      keepalive: outlivesPage(request.method, request.body),
      ...request,
      headers: applyHeaders(appHeaders, headers),
      responseHandler: (response) => (response.ok ? readAnswer(response) : readRefusal(response)),
    },
    api,
    extraOptions,
  );
  const meta = result.meta && { ...result.meta, request: sent ?? result.meta.request, body: request.body };
  if (!hasBrokenOff(result.error)) {
    return { ...result, meta } as QueryReturnValue<unknown, AppCallError, AppCallMeta>;
  }
  const status =
    result.error?.status === 'TIMEOUT_ERROR' ? ('TIMEOUT_ERROR' as const) : ('FETCH_ERROR' as const);
  return { error: { status }, meta: meta && { ...meta, response: undefined } };
}

/** Whether an answer counts as none: it has broken off, or a public Wi-Fi has sent its login page instead. */
function hasBrokenOff(error?: FetchBaseQueryError) {
  if (error?.status !== 'PARSING_ERROR') return error?.status === 'TIMEOUT_ERROR';
  return isForeignPage(error.data) || isNetworkFailure({ message: error.error.replace('TypeError: ', '') });
}

/** The parsed body of an answer; the empty text when there is none. */
export async function readJson(response: Response) {
  return parseAnswer(await readAnswerText(response));
}

// A gateway may refuse with a page of HTML: the status counts all the same.
const readRefusal = (response: Response) => readJson(response).catch(() => undefined);
