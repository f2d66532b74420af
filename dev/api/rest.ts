import { type DefaultBodyType, type HttpHandler, HttpResponse, type HttpResponseResolver, http } from 'msw';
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

/** An answer that says no. Never use 401 for a wrong password or code: it ends the caller's session. */
export function refuse(errorString: string, status = 400, fields: Record<string, unknown> = {}) {
  return HttpResponse.json({ errorString, ...fields }, { status });
}
