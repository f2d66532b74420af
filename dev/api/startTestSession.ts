import { onTestFinished } from 'vitest';
import { createSession } from '../../src/core/session/createSession';
import type { HostOptions } from '../../src/core/session/sessionRecords';
import { buildAppState } from '../../src/shell/buildAppState';

/** The session of a screen that a host draws with these options, until the current test ends. It loads nothing yet. */
export function startTestSession(hostOptions: HostOptions = {}) {
  const session = createSession(buildAppState(hostOptions), { t: String, applyCalendar: async () => {} });
  onTestFinished(session.end);
  return session;
}
