import type { Session } from '../session/createSession';

/** What the store's calls have to do with the screen's session. */
export type CallSession = Session['calls'];
