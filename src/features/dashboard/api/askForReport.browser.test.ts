/*
 * Runs `askForReport` against a fake session and counts the early calls twice: right after the
 * start and once the promise has settled. The openings build on the week that is kept between
 * them, so their order matters.
 */
import { expect, test, vi } from 'vitest';
import type { Session } from '../../../core/session/createSession';
import { keepForSignIn } from '../../../core/session/signInStore';
import { askForReport } from './askForReport';

const business = { timeZone: 'America/New_York', firstDayOfWeek: 1 };

/** Opens a widget whose business comes later, and gives the weeks that it has asked for by then and in the end. */
async function open(locationId: string) {
  const state: Record<string, unknown> = { locationId };
  const followers = new Set<() => void>();
  const askEarly = vi.fn((_path: string) => Promise.resolve({}));
  const session = {
    getState: () => state,
    subscribe: (follow: () => void) => {
      followers.add(follow);
      return () => followers.delete(follow);
    },
    askEarly,
  } as unknown as Session;
  // Everything before the first wait has run when this call returns, so the count on the next line
  // holds only what was asked without the business.
  const asked = askForReport('DashboardLocationSummary')(session);
  const atOnce = askEarly.mock.calls.length;
  state.business = business;
  // Again and again: until the date library has come, nobody listens yet.
  const answer = setInterval(() => followers.forEach((follow) => void follow()), 5);
  await asked;
  clearInterval(answer);
  return { atOnce, inTheEnd: askEarly.mock.calls.length };
}

test('a widget asks for the week of its last opening at once, and again only where that is another one', async () => {
  localStorage.clear();
  expect(await open('pier')).toEqual({ atOnce: 0, inTheEnd: 1 });
  expect(await open('pier')).toEqual({ atOnce: 1, inTheEnd: 1 });
  expect(await open('sunset')).toEqual({ atOnce: 0, inTheEnd: 1 });

  // Three days back to four ahead contains now, so this week is asked for at once, but it differs
  // from the computed one and a second call follows.
  const [start, end] = [-3, 4].map((days) => new Date(Date.now() + days * 86_400_000).toISOString());
  keepForSignIn('lastReportWeek', { locationId: 'pier', start, end });
  expect(await open('pier')).toEqual({ atOnce: 1, inTheEnd: 2 });

  // Ends three days ago, so the kept week is over and nothing is asked until the real one is
  // known.
  keepForSignIn('lastReportWeek', { locationId: 'pier', start, end: start });
  expect(await open('pier')).toEqual({ atOnce: 0, inTheEnd: 1 });
});
