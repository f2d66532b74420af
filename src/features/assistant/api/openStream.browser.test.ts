/*
 * Opens two streams in one test session and follows the session id from request to request. The
 * first answer renews the id through its header; the second is refused with 401 and leads to one
 * repeat.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { rest } from '../../../../dev/api/rest';
import { startTestSession } from '../../../../dev/api/startTestSession';
import { startStandInApi } from '../../../../dev/api/testApi';
import { noteRenewal } from '../../../core/session/renewals';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { openStream } from './openStream';

test('a stream may renew the session, and is opened once more when another call has just done so', async () => {
  const api = startStandInApi();
  const session = startTestSession({ sessionId: 'first' });
  const store = { getState: () => ({ app: session.getState() }), extra: session.calls };
  const open = () => openStream(store, { path: 'copilot/chat', topic: CopilotTopic.Schedule, body: {} });
  api.override(
    rest.post('copilot/chat', async ({ request }) => {
      const sent = request.headers.get('sessionId');
      if (sent === 'first') return new HttpResponse('{}', { headers: { sessionId: 'second' } });
      if (sent === 'third') return new HttpResponse('{}');
      // The newer id is noted before the 401 goes out, so it is already known when the refusal
      // arrives, and the repeat can use it.
      await noteRenewal('second', 'third');
      return new HttpResponse(null, { status: 401 });
    }),
  );
  await open();
  expect(session.getState().sessionId).toBe('second');
  await open();
  // Two calls make three requests: the second call sends 'second', is refused, and goes out again
  // with 'third'.
  expect(api.requests.map(({ headers }) => headers.sessionid)).toEqual(['first', 'second', 'third']);
});
