import type { Session } from '../session/createSession';

/**
 * What the store tells the screen's session about its calls: whether they were answered, and which session was refused.
 */
export type CallSession = Session['calls'];
