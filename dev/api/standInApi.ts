import { getResponse, type HttpHandler } from 'msw';
import { accountHandlers } from '../features/account/handlers';
import { assistantHandlers } from '../features/assistant/handlers';
import { clockinHandlers } from '../features/clockin/handlers';
import { dashboardHandlers } from '../features/dashboard/handlers';
import { feedHandlers } from '../features/feed/handlers';
import { loginHandlers } from '../features/login/handlers';
import { messengerHandlers } from '../features/messenger/handlers';
import { performanceHandlers } from '../features/performance/handlers';
import { timeOffHandlers } from '../features/timeOff/handlers';
import { timesheetHandlers } from '../features/timesheet/handlers';
import { workerCardHandlers } from '../features/workerCard/handlers';
import { createRecords } from '../records/records';
import { businessHandlers } from './businessHandlers';
import { applyConditions, type Condition, loseAnswer } from './conditions';
import { locationHandlers } from './locationHandlers';
import { mediaHandlers } from './mediaHandlers';
import { messagingHandlers } from './messagingHandlers';
import { refuse } from './rest';
import { sessionHandlers } from './sessionHandlers';

/**
 * What every screen asks for, then what each feature answers: its folder lists its own. They run in browsers and in
 * Node, so they take nothing but types from `src/`.
 */
const AREAS = [
  sessionHandlers,
  businessHandlers,
  messagingHandlers,
  mediaHandlers,
  locationHandlers,
  ...accountHandlers,
  ...assistantHandlers,
  ...clockinHandlers,
  ...dashboardHandlers,
  ...feedHandlers,
  ...loginHandlers,
  ...messengerHandlers,
  ...performanceHandlers,
  ...timeOffHandlers,
  ...timesheetHandlers,
  ...workerCardHandlers,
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
    /** How long each answer takes, besides what the conditions say. */
    wait: async () => {},
    /** How many requests have no answer yet. */
    underWay: 0,
    /** Answers before the usual handlers do. */
    override(...overrides: HttpHandler[]) {
      handlers.unshift(...overrides);
    },
    async answer(request: Request, moreConditions: Condition[] = []): Promise<Response> {
      const received = await describeRequest(request);
      api.requests.push(received);
      const conditions = [...api.conditions, ...moreConditions];
      api.underWay += 1;
      try {
        await api.wait();
        const response =
          (await applyConditions(conditions, received.path)) ??
          (await getResponse(handlers, request)) ??
          refuseUnknown(received);
        return loseAnswer(conditions, received.path) ?? response;
      } finally {
        api.underWay -= 1;
      }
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
