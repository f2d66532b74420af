import { type DefaultBodyType, type HttpHandler, HttpResponse, type HttpResponseResolver, http } from 'msw';
import type { Person } from '../records/people';
import type { Records } from '../records/records';

/** The handlers of one area. They read and change the records that they are given. */
export type HandlerSet = (records: Records) => HttpHandler[];

/** Handlers for paths below the API's base, written as the screens write them: `rest.get('business/switches', …)`. */
export const rest = {
  get: handle('get'),
  put: handle('put'),
  post: handle('post'),
  delete: handle('delete'),
};

function handle(method: 'get' | 'put' | 'post' | 'delete') {
  return <Body extends DefaultBodyType = DefaultBodyType>(
    path: string,
    resolver: HttpResponseResolver<Record<string, string>, Body>,
  ) => http[method](`*/tavrin/${path}`, resolver);
}

/** An answer that says no. A 401 also ends the session that the call carried. */
export function refuse(errorString: string, status = 400, fields: Record<string, unknown> = {}) {
  return HttpResponse.json({ errorString, ...fields }, { status });
}

/** The page that the request asks for, counted from 0. */
export function answerPage<Item>(items: Item[], request: Request, describe: (item: Item) => unknown) {
  const { searchParams } = new URL(request.url);
  const page = Number(searchParams.get('page') ?? 0);
  const size = Number(searchParams.get('size') ?? 20);
  return HttpResponse.json({
    _metadata: { page, pageCount: Math.ceil(items.length / size), total: items.length },
    records: items.slice(page * size, (page + 1) * size).map(describe),
  });
}

/** Whose session the request carries. Tests that don't care who asks speak for the baker Luis. */
export function findCaller({ people }: Records, request: Request): Person {
  const sessionId = request.headers.get('sessionId');
  return people.find((person) => person.sessionId === sessionId) ?? (people[1] as Person);
}
