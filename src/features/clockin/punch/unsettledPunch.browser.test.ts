/*
 * Checks, with the browser's own storage, which answers a web view sends for a punch whose answer
 * nobody heard. Each test first leaves such a punch in storage, then opens web views that find it
 * among the server's records, and compares the bodies that they post.
 */
import { expect, test } from 'vitest';
import type { ApiClient } from '../../../core/rest/ApiClient';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import type { ConsentRecord } from '../state/consentsSlice';
import { keepUnsettled, sendLeftAnswers } from './unsettledPunch';

/**
 * Without an id it is the punch as sent, with one as the server has stored it.
 */
const punch = (workerId: string, clockInRecordId?: string) =>
  ({ clockType: 'ShiftBegin', clockTime: Date.now(), clockInRecordId, workerId }) as ClockRecord;

/** Somebody clocks in after they have given a consent, and hears nothing. */
function clockInUnheard(workerId: string, sentAt = Date.now()) {
  const consents = [{ type: 'Clopening', workerId } as ConsentRecord];
  keepUnsettled({ workerId, punches: [punch(workerId)], given: { consents }, sentAt });
}

/** Opens another web view once the worker's punch has arrived. `answer` is what its calls get. */
function openWebView(workerId: string, answer = Promise.resolve({})) {
  const sent: unknown[] = [];
  // `push` returns the new length, which is never 0 here, so the call gets `answer`.
  const api = { post: (_: string, body: unknown) => sent.push(body) && answer } as unknown as ApiClient;
  const left = sendLeftAnswers(api, workerId, [punch(workerId, `stored ${workerId}`)]);
  return { sent, left };
}

test('what two people on one phone have answered before their clock-ins goes out for each of them', async () => {
  clockInUnheard('ana');
  clockInUnheard('ben');
  // Ana's turn comes last, although Ben has clocked in after her: his punch must not have replaced
  // hers.
  for (const workerId of ['ben', 'ana']) {
    const { sent, left } = openWebView(workerId);
    await left;
    expect(sent).toEqual([{ records: [expect.objectContaining({ clockRecordId: `stored ${workerId}` })] }]);
  }
});

test('an answer that is on its way does not go out again when another web view opens', async () => {
  clockInUnheard('ana');
  // This answer never comes, so the test can't await `left`; the call has to be out at once.
  expect(openWebView('ana', new Promise(() => {})).sent).toHaveLength(1);
  const { sent, left } = openWebView('ana');
  await left;
  expect(sent).toEqual([]);
});

test('what was answered before a clock-in that never arrived does not go out with that of another day', async () => {
  // A day is far beyond the hour within which a stored punch counts as the same.
  clockInUnheard('ana', Date.now() - 86_400_000);
  const { sent, left } = openWebView('ana');
  await left;
  expect(sent).toEqual([]);
});

test('what was answered on a page of an earlier release goes out once, and its pages find nothing to send again', async () => {
  const given = { consents: [{ type: 'Clopening', workerId: 'eve' }] };
  // `sentAt` is needed: `readEarlier` passes over a punch without it.
  const unsettled = { workerId: 'eve', punches: [punch('eve')], given, sentAt: Date.now() };
  const owed = { workerId: 'eve', consents: [{ type: 'MealWaiver', workerId: 'eve' }] };
  localStorage.setItem('unsettledPunch', JSON.stringify(unsettled));
  localStorage.setItem('owedFollowUps', JSON.stringify([owed]));
  const { sent, left } = openWebView('eve');
  await left;
  expect(sent).toEqual([
    { records: [{ type: 'Clopening', workerId: 'eve', clockRecordId: 'stored eve' }] },
    { records: owed.consents },
  ]);
  // The punch is removed, while the owed list stays as an empty one.
  expect([localStorage.unsettledPunch, localStorage.owedFollowUps]).toEqual([undefined, '[]']);
  const later = openWebView('eve');
  await later.left;
  expect(later.sent).toEqual([]);
});
