import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { people } from '../records/people';
import { rest } from './rest';
import { startStandInApi } from './testApi';

const sessionId = people[1]?.sessionId ?? '';

test('answers from its records, keeps what is written, and logs what it received', async () => {
  const api = startStandInApi();
  const login = await readJson('authentication/relogin', { headers: { sessionId } });
  expect(login.user.tavrinProfileApi.firstName).toBe('Luis');

  expect(await readJson('v1.1/messaging/consent')).toEqual({ record: { valid: false } });
  await fetch('/tavrin/v1.1/messaging/consent?from=test', { method: 'POST', body: '{"a":1}' });
  expect(await readJson('v1.1/messaging/consent')).toEqual({ record: { valid: true } });

  // Index 2 is the third request, after the login and the first reading of consent.
  expect(api.requests[2]).toMatchObject({
    method: 'POST',
    path: 'v1.1/messaging/consent',
    query: { from: 'test' },
    body: { a: 1 },
  });
  // This call also puts a new `fetch` in place, so the first `api` would receive nothing more. It
  // has to stay last.
  expect(startStandInApi().records.messaging.consent.valid).toBe(false);
});

test('an override answers first; conditions answer before everything, for the paths they name', async () => {
  const api = startStandInApi();
  api.override(rest.get('business/switches', () => HttpResponse.json('mine')));
  expect(await readJson('business/switches')).toBe('mine');

  // Set after the override, yet stronger: the path that just answered "mine" now gives 500.
  api.conditions = ['500@switches', 'offline@consent', 'notJson@clockStatus'];
  expect((await fetch('/tavrin/business/switches')).status).toBe(500);
  await expect(fetch('/tavrin/v1.1/messaging/consent')).rejects.toThrow('Failed to fetch');
  await expect(readJson('worker/clockStatus')).rejects.toThrow(SyntaxError);
  // No condition names this path, so it shows that the others leave it alone.
  expect((await fetch('/tavrin/v1.1/messaging/preferences')).status).toBe(200);
});

async function readJson(path: string, init?: RequestInit) {
  return (await fetch(`/tavrin/${path}`, init)).json();
}
