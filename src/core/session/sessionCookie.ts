import { removeCookie, writeCookie } from '../storage/cookies';

const NAME = 'tvnctx';
const PATHS = ['/', '/tavrin/'];

/** The cookie by which the server's own pages know the session: always that of whoever is signed in now. */
export function keepSessionCookie(sessionId: string) {
  for (const path of PATHS) writeCookie(NAME, sessionId, { path, maxAgeSeconds: 3600, secure: true });
}

export function removeSessionCookie() {
  for (const path of PATHS) removeCookie(NAME, path);
}
