import { readCookie, removeCookie, writeCookie } from '../../../core/storage/cookies';

const NAME = 'tvnctx';
const PATHS = ['/', '/tavrin/'];

/** The cookie by which the server's own pages know the session. The first session keeps it until it ends. */
export function keepSessionCookie(sessionId: string) {
  if (readCookie(NAME)) return;
  for (const path of PATHS) writeCookie(NAME, sessionId, { path, maxAgeSeconds: 3600, secure: true });
}

export function removeSessionCookie() {
  for (const path of PATHS) removeCookie(NAME, path);
}
