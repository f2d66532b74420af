import { countCall } from '../../loading/callsUnderWay';
import { dispatchIntegrationEvent, reportException } from '../bridge/bridge';
import { INTEGRATION_EVENTS } from '../bridge/integrationEvents';
import { failAfter } from '../platform/failAfter';
import type { CallHeaders, ResponseFormat } from './ApiClient';
import { type ApiAddress, getApiBase, TIMEOUT_MS } from './apiBase';
import { fetchAnswer, readAnswerText } from './earlyAnswers';
import { outlivesPage } from './outlivesPage';
import { applyHeaders, buildSessionHeaders, type SessionFields } from './sessionHeaders';

export interface Call {
  method: 'GET' | 'PUT' | 'POST' | 'DELETE';
  path: string;
  body?: unknown;
  headers?: CallHeaders;
  format?: ResponseFormat;
  signal?: AbortSignal;
}

/** What came of a call: an answer, or the failure that kept it from coming. */
interface Answer {
  response?: Response;
  text?: string;
  failure?: Error;
  /** The session in which the call went out. It may be newer than the screen's: the server renews them. */
  sessionId?: string;
}

const NETWORK_FAILURES = ['Timeout', 'Network request failed', 'Failed to fetch'];
/** The words of other browsers for the same failures. Hosts know only those above. */
const HOST_WORDS: Record<string, string> = {
  'Load failed': 'Network request failed',
  'network error': 'Network request failed',
};

/** Sends a call with the session's headers, and tells the host when no answer comes. */
export async function sendCall(
  { format = 'json', signal, ...call }: Call,
  options: SessionFields & ApiAddress,
): Promise<Answer> {
  const controller = new AbortController();
  signal?.addEventListener('abort', () => controller.abort());
  async function send() {
    const request = buildRequest({ ...call, format }, options, controller.signal);
    const response = await countCall(fetchAnswer(request));
    const sessionId = request.headers.get('sessionId') ?? '';
    return { ...(format === 'json' ? await readText(response) : { response }), sessionId };
  }
  try {
    return await failAfter(TIMEOUT_MS, send());
  } catch (error) {
    // A call that has been given up must not arrive later, when it may have been made anew.
    controller.abort();
    return { failure: signal?.aborted ? (error as Error) : reportFailure(error as Error) };
  }
}

function buildRequest(
  { method, path, body, headers, format }: Call,
  options: SessionFields & ApiAddress,
  signal: AbortSignal,
) {
  const isForm = body instanceof FormData;
  const contentType = format === 'json' ? 'application/json' : 'text/csv;charset=UTF-8';
  const sessionHeaders = buildSessionHeaders(options);
  return new Request(getApiBase(options) + path, {
    method,
    signal,
    keepalive: outlivesPage(method, body),
    headers: applyHeaders(
      isForm ? sessionHeaders : { ...sessionHeaders, 'Content-Type': contentType },
      headers,
    ),
    body: isForm ? body : body ? JSON.stringify(body) : undefined,
  });
}

// JSON is read within the call's time-out, for a connection may break after the headers. A download may take longer
// than that: `readBody` reads it.
async function readText(response: Response): Promise<Answer> {
  const text = await readAnswerText(response);
  if (response.ok && isForeignPage(text)) throw new Error('Network request failed');
  return { response, text };
}

/**
 * Whether a good answer is a page instead of data. A public Wi-Fi answers so in the server's place until somebody has
 * signed in to it.
 */
export const isForeignPage = (text: unknown) => typeof text === 'string' && /^\s*</.test(text);

function reportFailure(error: Error) {
  if (isNetworkFailure(error)) {
    const message = HOST_WORDS[error.message] ?? error.message;
    dispatchIntegrationEvent(INTEGRATION_EVENTS.global.onNetworkRequestFailed, message);
  } else {
    reportException(error);
  }
  return error;
}

export const isNetworkFailure = ({ message }: Pick<Error, 'message'>) =>
  NETWORK_FAILURES.includes(message) || message in HOST_WORDS;

/** Reads JSON. `null` becomes an empty text, as an empty answer is: callers needn't look for both. */
export const parseAnswer = (text?: string) => (text && JSON.parse(text)) ?? '';

/** What an answer says. Fails when a good one should be JSON and isn't. */
export async function readBody({ response, text }: Answer, format: ResponseFormat = 'json') {
  if (format === 'blob') return response?.blob();
  if (format === 'csv') return response?.text();
  try {
    return parseAnswer(text);
  } catch (error) {
    // A gateway may refuse with a page of HTML: the status counts all the same.
    if (response?.ok) throw error;
    return undefined;
  }
}
