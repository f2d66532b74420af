import { readCookie, removeCookie, writeCookie } from '../storage/cookies';
import type { AppState } from './sessionRecords';

const NAME = 'tvnctx';
const PATHS = ['/', '/tavrin/'];

/** The cookie by which the server's own pages know the session: always that of whoever is signed in now. */
export function keepSessionCookie(sessionId: string) {
  for (const path of PATHS) writeCookie(NAME, sessionId, { path, maxAgeSeconds: 3600, secure: true });
}

/** Leaves the cookie of whoever else has signed in. */
export function renewSessionCookie(sent: string, received: string) {
  if (readCookie(NAME) === sent) keepSessionCookie(received);
}

export function removeSessionCookie() {
  for (const path of PATHS) removeCookie(NAME, path);
}

/** Leaves it to whoever has signed in since, in another web view: all share their cookies. */
export function removeCookieOfSession({ sessionId, employments = [] }: Partial<AppState>) {
  const own = [sessionId, ...employments.map((employment) => employment.sessionId)];
  if (own.includes(readCookie(NAME))) removeSessionCookie();
}
