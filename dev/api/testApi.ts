import { onTestFinished } from 'vitest';
import { answerAtRandom } from './answerAtRandom';
import { createStandInApi, isApiPath, type StandInApi } from './standInApi';

/**
 * Plays the REST API until the current test ends, with fresh records:
 *
 *   const api = startStandInApi();
 *   api.conditions = ['500@newsfeed'];
 *   api.override(rest.get('worker/clockStatus', () => HttpResponse.json({ record: { isOnClock: true } })));
 *   expect(api.requests).toContainEqual(expect.objectContaining({ method: 'PUT', path: 'v1/newsfeed/read' }));
 */
export function startStandInApi() {
  const api = createStandInApi();
  answerAtRandom(api);
  const { fetch: realFetch, XMLHttpRequest: RealXMLHttpRequest } = window;
  window.fetch = async (input, init) => {
    const request = new Request(input, init);
    if (!isApiPath(new URL(request.url).pathname)) return realFetch(request);
    const response = await Promise.race([api.answer(request), rejectOnAbort(request.signal)]);
    if (response.type === 'error') throw new TypeError('Failed to fetch');
    return response;
  };
  window.XMLHttpRequest = FetchingXMLHttpRequest as unknown as typeof XMLHttpRequest;
  onTestFinished(() => {
    window.fetch = realFetch;
    window.XMLHttpRequest = RealXMLHttpRequest;
  });
  return api;
}

/** Waits until the API has answered all that it was asked, and the page shows it and asks for nothing more. */
export async function allAnswered(api: StandInApi) {
  for (let quietFrames = 0; quietFrames < 3; quietFrames = api.underWay > 0 ? 0 : quietFrames + 1) {
    await new Promise(requestAnimationFrame);
  }
}

function rejectOnAbort(signal: AbortSignal) {
  return new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason));
  });
}

/** As much of an `XMLHttpRequest` as uploads need, sent with `fetch`: the stand-in API answers only that. */
class FetchingXMLHttpRequest {
  upload = {};
  status = 0;
  response: unknown;
  onload = () => {};
  onerror = () => {};
  private request: [string, string] = ['', ''];

  open(...request: [string, string]) {
    this.request = request;
  }

  async send(body: FormData) {
    const [method, address] = this.request;
    try {
      const response = await window.fetch(address, { method, body });
      this.status = response.status;
      this.response = await response.json();
      this.onload();
    } catch {
      this.onerror();
    }
  }
}
