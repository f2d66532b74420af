import { getResponse, type HttpHandler } from 'msw';
import { createRecords } from '../records/records';
import { businessHandlers } from './businessHandlers';
import { commentHandlers } from './commentHandlers';
import { applyConditions, type Condition } from './conditions';
import { copilotHandlers } from './copilotHandlers';
import { dashboardHandlers } from './dashboardHandlers';
import { dayClocksHandlers } from './dayClocksHandlers';
import { engagementHandlers } from './engagementHandlers';
import { instantPayHandlers } from './instantPayHandlers';
import { locationHandlers } from './locationHandlers';
import { mediaHandlers } from './mediaHandlers';
import { messagingHandlers } from './messagingHandlers';
import { moderationHandlers } from './moderationHandlers';
import { newsfeedHandlers } from './newsfeedHandlers';
import { oneTimeCodeHandlers } from './oneTimeCodeHandlers';
import { personalProfileHandlers } from './personalProfileHandlers';
import { recoveryHandlers } from './recoveryHandlers';
import { refuse } from './rest';
import { securityHandlers } from './securityHandlers';
import { sessionHandlers } from './sessionHandlers';
import { signInHandlers } from './signInHandlers';
import { supportDeskHandlers } from './supportDeskHandlers';

/**
 * Every area of the REST API. A new one is a file beside this one and a line here. They run in browsers and in Node,
 * so they take nothing but types from `src/`.
 */
const AREAS = [
  sessionHandlers,
  signInHandlers,
  recoveryHandlers,
  personalProfileHandlers,
  engagementHandlers,
  instantPayHandlers,
  businessHandlers,
  messagingHandlers,
  newsfeedHandlers,
  commentHandlers,
  moderationHandlers,
  copilotHandlers,
  mediaHandlers,
  locationHandlers,
  oneTimeCodeHandlers,
  securityHandlers,
  supportDeskHandlers,
  dashboardHandlers,
  dayClocksHandlers,
];

export interface ReceivedRequest {
  method: string;
  /** Below the API's base, without the query: "v1/newsfeed". */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** The parsed JSON; the text when it is something else; absent when nothing was sent. */
  body?: unknown;
}

/** The REST API that plays the product's server: seeded records, which keep what is written until it is gone. */
export function createStandInApi() {
  const records = createRecords();
  const handlers = AREAS.flatMap((area) => area(records));
  const api = {
    records,
    /** Every request, oldest first. */
    requests: [] as ReceivedRequest[],
    conditions: [] as Condition[],
    /** Answers before the usual handlers do. */
    override(...overrides: HttpHandler[]) {
      handlers.unshift(...overrides);
    },
    async answer(request: Request, moreConditions: Condition[] = []): Promise<Response> {
      const received = await describeRequest(request);
      api.requests.push(received);
      return (
        (await applyConditions([...api.conditions, ...moreConditions], received.path)) ??
        (await getResponse(handlers, request)) ??
        refuseUnknown(received)
      );
    },
  };
  return api;
}

export type StandInApi = ReturnType<typeof createStandInApi>;

export function isApiPath(path: string) {
  return path.startsWith('/tavrin/');
}

async function describeRequest(request: Request): Promise<ReceivedRequest> {
  const url = new URL(request.url);
  const text = await request.clone().text();
  return {
    method: request.method,
    path: url.pathname.replace('/tavrin/', ''),
    query: Object.fromEntries(url.searchParams),
    headers: Object.fromEntries(request.headers),
    ...(text && { body: parseJson(text) }),
  };
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

function refuseUnknown({ method, path }: ReceivedRequest) {
  console.warn(`The stand-in API has no handler for ${method} ${path}`);
  return refuse('NoSuchPath', 404);
}
