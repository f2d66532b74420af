import { HttpResponse } from 'msw';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderInApp } from '../../../dev/api/renderInApp';
import { rest } from '../../../dev/api/rest';
import type { StandInApi } from '../../../dev/api/standInApi';
import { tap } from '../../../dev/api/tap';
import { people } from '../../../dev/records/people';
import { ConnectionNotice } from '../../ui/feedback/ConnectionNotice';
import { dispatchIntegrationEvent } from '../bridge/bridge';
import { useAppState } from '../session/AppContext';
import type { Session } from '../session/createSession';
import { noteRenewal } from '../session/renewals';
import type { ApiClient } from './ApiClient';
import { useShared } from './useShared';

const PATH = 'worker/payRules';
const fetchPayRules = (api: ApiClient) => api.get<{ asker: string }>(PATH);
const countCalls = ({ requests }: StandInApi) => requests.filter(({ path }) => path === PATH).length;

/** The server says who has asked, and from where. */
function answerAskers(api: StandInApi) {
  // Gives for example `s1 at loc-pier`, the same form as `reader` in `PayRules`, so that the two
  // can be compared as plain text.
  const answer = ({ request: { headers } }: { request: Request }) =>
    HttpResponse.json({ asker: `${headers.get('sessionId')} at ${headers.get('locationId')}` });
  api.override(rest.get(PATH, answer));
}

/** What somebody saw that was meant for somebody else. */
let mistakes: string[] = [];

/**
 * Compares while drawing, not afterwards: a wrong answer that shows for a single drawing is noted
 * too, where a look at the page could miss it.
 */
function PayRules() {
  const { sessionId, business } = useAppState();
  const { data, hasFailed } = useShared(fetchPayRules);
  const reader = `${sessionId} at ${business?.businessId}`;
  if (data && data.asker !== reader) mistakes.push(`${reader}: ${data.asker}`);
  return <p>{hasFailed ? 'failed' : (data?.asker ?? 'loading')}</p>;
}

const dana = people.find(({ userName }) => userName === 'dana')?.sessionId ?? '';

test.each([
  {
    next: 'at another location',
    shown: / at loc-sunset$/,
    change: () => dispatchIntegrationEvent('global:businessChanged', { businessId: 'loc-sunset' }),
  },
  {
    next: 'for another person',
    shown: new RegExp(`^${dana} at`),
    change: (session: Session) => session.setSessionId(dana),
  },
])('$next, an answer from before never shows', async ({ change, shown }) => {
  // The list outlives a test, so each row has to begin with an empty one.
  mistakes = [];
  const { api, session } = await renderInApp(
    <>
      <PayRules />
      <PayRules />
    </>,
    'luis',
    {},
    answerAskers,
  );
  await expect.element(page.getByText(/ at loc-pier/).first()).toBeVisible();
  // Two components need the answer, and one call has served both.
  expect(countCalls(api)).toBe(1);
  change(session);
  await expect.element(page.getByText(shown).first()).toBeVisible();
  expect(mistakes).toEqual([]);
  // The change costs one more call, again shared by both components: 1 + 1 = 2.
  expect(countCalls(api)).toBe(2);
});

test('a session that the server has renewed is still the same person’s: nothing loads again', async () => {
  const { api, session } = await renderInApp(<PayRules />, 'luis', {}, answerAskers);
  const answer = page.getByText(/ at loc-pier/);
  await expect.element(answer).toBeVisible();
  await noteRenewal(session.getState().sessionId ?? '', 'renewed');
  // Here the difference is wanted: the reader's session is already `renewed` while the answer
  // still names the old one. That proves that the component was drawn with the new session and
  // kept its data.
  await expect.poll(() => mistakes.at(-1)).toMatch(/^renewed at/);
  await expect.element(answer).toBeVisible();
  expect(countCalls(api)).toBe(1);
});

test('what got lost comes once the connection is back, to all who need it, with one call', async () => {
  const { api } = await renderInApp(
    <>
      <ConnectionNotice />
      <PayRules />
      <PayRules />
    </>,
    'luis',
    {},
    (api) => {
      answerAskers(api);
      api.conditions = [`offline@${PATH}`];
    },
  );
  await expect.element(page.getByText('failed').first()).toBeVisible();
  // Counted after the failure, so that the check below sees just what the refresh adds: one call
  // for two components.
  const callsBefore = countCalls(api);
  api.conditions = [];
  await tap(page.getByRole('button', { name: 'Refresh' }));
  await expect.element(page.getByText(/ at loc-pier/).last()).toBeVisible();
  expect(countCalls(api)).toBe(callsBefore + 1);
});

function Pages() {
  // The number is the key of `PayRules`, so each tap takes the component down and mounts a new
  // one, as going to another page does.
  const [page, setPage] = useState(1);
  return (
    <>
      <button type="button" onClick={() => setPage(page + 1)}>
        Next
      </button>
      <PayRules key={page} />
    </>
  );
}

test('the next page asks again for what has failed, and finds what has come', async () => {
  const { api } = await renderInApp(<Pages />, 'luis', {}, (api) => {
    answerAskers(api);
    api.conditions = [`500@${PATH}`];
  });
  const next = page.getByRole('button', { name: 'Next' });
  await expect.element(page.getByText('failed')).toBeVisible();
  api.conditions = [];
  await tap(next);
  await expect.element(page.getByText(/ at loc-pier/)).toBeVisible();
  await tap(next);
  // Read without polling: the third page must have the answer at once, with no `loading` in
  // between.
  expect(page.getByText(/ at loc-pier/).elements()).toHaveLength(1);
  // One call failed with 500 on the first page, one succeeded on the second, and the third made
  // none.
  expect(countCalls(api)).toBe(2);
});
