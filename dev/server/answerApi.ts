/*
 * Turns a Node request into a web `Request`, lets the API answer it under the conditions in the
 * request's cookie, and writes the web `Response` back. JSON goes out whole and gzipped; other
 * bodies are streamed.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { Readable } from 'node:stream';
import type { ReadableStream } from 'node:stream/web';
import { gzipSync } from 'node:zlib';
import { readConditionsCookie } from '../api/conditions';
import { isApiPath, type StandInApi } from '../api/standInApi';

/** Lets the stand-in API answer a Node server's requests. Others go to `next`. */
export function answerApi(api: StandInApi) {
  return async (incoming: IncomingMessage, outgoing: ServerResponse, next: () => void) => {
    if (!isApiPath(incoming.url ?? '')) return next();
    const response = await api.answer(toRequest(incoming), readConditionsCookie(incoming.headers.cookie));
    // An error response has status 0, which can't be written. Destroying the socket lets the
    // caller see a network failure instead.
    if (response.type === 'error') return incoming.socket.destroy();
    const isJson = response.headers.get('Content-Type') === 'application/json';
    if (isJson) {
      response.headers.set('Content-Encoding', 'gzip');
      // The length counted the bytes before compression.
      response.headers.delete('Content-Length');
    }
    outgoing.writeHead(response.status, Object.fromEntries(response.headers));
    if (isJson) return outgoing.end(gzipSync(await response.arrayBuffer()));
    if (!response.body) return outgoing.end();
    // Sends the headers at once, so the caller sees a stream open before its first chunk.
    outgoing.flushHeaders();
    const body = Readable.fromWeb(response.body as ReadableStream);
    body.on('error', () => outgoing.destroy()).pipe(outgoing);
  };
}

function toRequest(incoming: IncomingMessage) {
  const { method = 'GET', url = '', headers } = incoming;
  const hasBody = !['GET', 'HEAD'].includes(method);
  // GET and HEAD may not carry a body, and a streamed one needs `duplex`.
  return new Request(new URL(url, `http://${headers.host}`), {
    method,
    headers: Object.entries(headers).map(([name, value]) => [name, String(value)]),
    ...(hasBody && { body: Readable.toWeb(incoming) as BodyInit, duplex: 'half' }),
  });
}
