import { createSession, type Session } from '../core/session/createSession';
import type { HostOptions } from '../core/session/sessionRecords';
import { buildAppState } from './buildAppState';
import { firstCalls } from './firstCalls';
import type { Drawing } from './renderScreen';

/** What belongs to one container, from the first call that draws into it until it is taken down. */
export interface Rendering {
  element: Element;
  session: Session;
  /** The session that the host passed. The server may have renewed it since. */
  givenSessionId?: string;
  drawing?: Drawing;
}

const renderings = new Map<Element, Rendering>();

/**
 * The rendering of a container. The first claim starts its session, and later host options don't change that, unless
 * they bring another session: nobody may see what somebody else has left.
 */
export function claimRendering(element: Element, hostOptions: HostOptions, name: string): Rendering {
  const existing = renderings.get(element);
  if (existing && !isOtherSession(existing, hostOptions)) return existing;
  endRendering(element);
  const session = createSession(buildAppState(hostOptions), {
    // The texts may still be on their way; the error view translates what it shows.
    t: (key) => key,
    async applyCalendar({ timeZone, firstDayOfWeek = 1 }) {
      const { setBusinessCalendar } = await import('../core/dates/moment');
      setBusinessCalendar(timeZone, firstDayOfWeek - 1);
    },
  });
  const rendering = { element, session, givenSessionId: hostOptions.sessionId };
  renderings.set(element, rendering);
  session
    .startLoading()
    .then(() => firstCalls[name]?.(session.askEarly))
    // The screen asks again, and says what is wrong.
    .catch(() => {});
  return rendering;
}

function isOtherSession({ session, givenSessionId }: Rendering, { sessionId }: HostOptions) {
  if (!sessionId || sessionId === givenSessionId) return false;
  // A session that began on the page has not loaded what other screens need.
  return !givenSessionId || sessionId !== session.getState().sessionId;
}

/** Takes everything down that was drawn into the container. Returns whether there was anything. */
export function endRendering(element: Element) {
  const rendering = renderings.get(element);
  if (!rendering) return false;
  renderings.delete(element);
  rendering.drawing?.end();
  rendering.session.end();
  return true;
}
