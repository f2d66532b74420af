import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { people } from '../records/people';
import { rest } from './rest';
import { startStandInApi } from './testApi';

/**
 * The second person is Luis, for whom `findCaller` also answers when a request carries no session.
 */
const sessionId = people[1]?.sessionId ?? '';

test('answers from its records, keeps what is written, and logs what it received', async () => {
  const api = startStandInApi();
  const login = await readJson('authentication/relogin', { headers: { sessionId } });
  expect(login.user.tavrinProfileApi.firstName).toBe('Luis');

  expect(await readJson('v1.1/messaging/consent')).toEqual({ record: { valid: false } });
  // The handler reads neither the query nor the body. They are sent for the check of the log
  // below.
  await fetch('/tavrin/v1.1/messaging/consent?from=test', { method: 'POST', body: '{"a":1}' });
  expect(await readJson('v1.1/messaging/consent')).toEqual({ record: { valid: true } });

  // The log counts from 0: the login is 0, the first reading of consent 1, this POST 2. A call
  // added before it moves the index.
  expect(api.requests[2]).toMatchObject({
    method: 'POST',
    path: 'v1.1/messaging/consent',
    query: { from: 'test' },
    body: { a: 1 },
  });
  // A second API has new records, so the consent given to the first is not there.
  expect(startStandInApi().records.messaging.consent.valid).toBe(false);
});

test('an override answers first; conditions answer before everything, for the paths they name', async () => {
  const api = startStandInApi();
  api.override(rest.get('business/switches', () => HttpResponse.json('mine')));
  expect(await readJson('business/switches')).toBe('mine');

  // Each condition names an effect and, after the "@", a part of the paths it applies to. The
  // first one beats the override set above.
  api.conditions = ['500@switches', 'offline@consent', 'notJson@clockStatus'];
  expect((await fetch('/tavrin/business/switches')).status).toBe(500);
  // The replaced `fetch` throws this error when the answer's type is "error", so screens see a
  // failed network and not a status.
  await expect(fetch('/tavrin/v1.1/messaging/consent')).rejects.toThrow('Failed to fetch');
  // Here `fetch` itself succeeds. The error comes from `json()`, which can't parse the body.
  await expect(readJson('worker/clockStatus')).rejects.toThrow(SyntaxError);
  expect((await fetch('/tavrin/v1.1/messaging/preferences')).status).toBe(200);
});

/**
 * Doesn't look at the status, so tests read refusals in the same way as other answers.
 */
async function readJson(path: string, init?: RequestInit) {
  return (await fetch(`/tavrin/${path}`, init)).json();
}

test('a reader gets the posts of the location, with what this reader did to them', async () => {
  startStandInApi();
  const headers = { sessionId, locationId: 'loc-pier' };
  // `query` is simply appended, so it can also lengthen the path, as "/search?…" does below.
  const read = async (query = '') => (await readJson(`v1/newsfeed${query}`, { headers })) as PostsPage;
  const { _metadata: meta, records } = await read('?page=1&size=20');
  // Pages count from 0, so page 1 is the second and last. The 20 posts of page 0 and those
  // received here must make up the total.
  expect(meta).toMatchObject({ page: 1, pageCount: 2, total: 20 + records.length });

  // The array has to match in length too: the search must find exactly one post, still without a
  // reaction. The two PUTs then change it for this reader.
  const found = await read('/search?searchText=OVEN');
  expect(found.records).toMatchObject([{ reaction: null, reactionCount: 0, seen: false }]);
  await fetch('/tavrin/v1/newsfeed/post-new-oven/react/Like', { method: 'PUT', headers });
  await fetch('/tavrin/v1/newsfeed/post-new-oven/seen', { method: 'PUT', headers });
  expect((await read()).records[0]).toMatchObject({ reaction: 'Like', reactionCount: 1, seen: true });

  // The same query gives Luis nothing, but gives the first of the people the scheduled post.
  expect((await read('?scheduledOnly=true')).records).toEqual([]);
  const manager = { sessionId: people[0]?.sessionId ?? '' };
  const scheduled: PostsPage = await readJson('v1/newsfeed?scheduledOnly=true', { headers: manager });
  expect(scheduled.records).toMatchObject([{ title: 'Holiday hours' }]);
});

test.each([
  { userName: 'luis', password: 'croissant', answer: { user: { sessionId }, changePasswordRequire: false } },
  { userName: 'luis', password: 'bagel', answer: { errorString: 'InvalidCredentials' } },
  { userName: 'sam', password: 'croissant', answer: { errorString: 'FailedLoginUserIsLocked' } },
  { userName: 'eve', password: 'croissant', answer: { changePasswordRequire: true } },
])('$userName signs in with "$password"', async ({ userName, password, answer }) => {
  startStandInApi();
  const send = (path: string, body: object) => readJson(path, { method: 'POST', body: JSON.stringify(body) });
  const { record } = await send('recaptcha/validate', { captchaToken: 'human' });
  // The captcha's answer holds what the login must send along, so it is spread into the body.
  const login = { userName, passwordPlainText: password, ...record };
  expect(await send('authentication/v2/user/login', login)).toMatchObject(answer);
  // The same body again: a captcha serves for one attempt, whether that succeeded or not, and is
  // checked before the password.
  expect(await send('authentication/v2/user/login', login)).toEqual({ errorString: 'InvalidCaptcha' });
});

test('a streamed answer arrives in pieces that cut through lines and characters', async () => {
  startStandInApi();
  const body = JSON.stringify({ content: btoa('<p>Hi</p>') });
  const answer = await fetch('/tavrin/copilot/createSession?stream=true', { method: 'POST', body });
  const pieces: BlobPart[] = [];
  await answer.body?.pipeTo(new WritableStream({ write: (piece) => void pieces.push(piece) }));
  // Joined as bytes before they are decoded. Decoding piece by piece would spoil a character such
  // as the globe, whose four bytes may be spread over two pieces.
  const lines = (await new Blob(pieces).text()).split('\n');
  // The last line is JSON without a `chunk`. Nothing may follow it, as an empty line would make
  // `JSON.parse` throw.
  expect(lines.map((line) => JSON.parse(line).chunk)).toEqual(['🌍 ', '<p>Hi</p>', undefined]);
  expect(pieces.length).toBeGreaterThan(lines.length);
});

interface PostsPage {
  _metadata: { total: number };
  records: object[];
}
