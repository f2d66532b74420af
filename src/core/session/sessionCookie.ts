import { readCookie, removeCookie, writeCookie } from '../storage/cookies';
import type { AppState } from './sessionRecords';

const NAME = 'tvnctx';
const PATHS = ['/', '/tavrin/'];

/** Writes the cookie by which the server's own pages know who is signed in. */
export function keepSessionCookie(sessionId: string) {
  for (const path of PATHS) writeCookie(NAME, sessionId, { path, maxAgeSeconds: 3600, secure: true });
}

/** Replaces a renewed session in the cookie, unless that is somebody else's by now. */
export function renewSessionCookie(sent: string, received: string) {
  if (readCookie(NAME) === sent) keepSessionCookie(received);
}

export function removeSessionCookie() {
  for (const path of PATHS) removeCookie(NAME, path);
}

/** Removes the cookie, unless somebody has signed in since, in another web view: all share their cookies. */
export function removeCookieOfSession({ sessionId, employments = [] }: Partial<AppState>) {
  const own = [sessionId, ...employments.map((employment) => employment.sessionId)];
  if (own.includes(readCookie(NAME))) removeSessionCookie();
}
