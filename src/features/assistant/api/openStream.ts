import { failAfter } from '../../../core/platform/failAfter';
import { getApiBase } from '../../../core/rest/apiBase';
import { buildQuery } from '../../../core/rest/buildQuery';
import { applyHeaders } from '../../../core/rest/sessionHeaders';
import { fetchInSession } from '../../../core/session/fetchInSession';
import { buildAppHeaders } from '../../../core/store/buildAppHeaders';
import type { RootState } from '../../../core/store/rootState';

export interface ReplyRequest {
  /** Below the API's base. */
  path: string;
  params?: Record<string, string | null | undefined>;
  topic: string;
  body: unknown;
  signal?: AbortSignal;
}

/** What an endpoint gets of its store. `extra` knows the screen's session. */
export interface EndpointStore {
  getState: () => unknown;
  extra?: unknown;
}

/** The assistant takes longer than other calls. Without a limit, a lost connection would leave the chat busy. */
export const LONGEST_WAIT_MS = 60_000;

/** Asks the assistant for an answer that comes piece by piece, in the session of all other calls. */
export async function openStream(
  store: EndpointStore,
  request: ReplyRequest,
): Promise<ReadableStream<Uint8Array>> {
  const sent = buildRequest(store.getState() as RootState, request);
  const { ok, status, body } = await failAfter(LONGEST_WAIT_MS, fetchInSession(sent));
  if (!ok) {
    const refusedSession = status === 401 ? sent.headers.get('sessionId') : undefined;
    throw Object.assign(new Error(`HTTP error! status: ${status}`), { status, refusedSession });
  }
  if (!body) throw new Error('No readable stream');
  return body;
}

function buildRequest({ app }: RootState, { path, params, topic, body, signal }: ReplyRequest) {
  const url = `${getApiBase(app)}${path}?${buildQuery({ ...params, stream: true })}`;
  return new Request(url, {
    method: 'POST',
    headers: applyHeaders(buildAppHeaders(app), {
      copilotTopic: topic,
      Accept: 'application/x-ndjson',
      'Content-Type': 'application/json',
    }),
    body: JSON.stringify(body),
    signal,
  });
}
