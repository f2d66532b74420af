import { followBusinessCalendar } from '../core/dates/startDates';
import { SESSION_ENDED } from '../core/session/appErrors';
import { createSession, type Session } from '../core/session/createSession';
import { findFirstWeekday } from '../core/session/findFirstWeekday';
import { findLatestSession, learnRenewal } from '../core/session/renewals';
import type { HostOptions } from '../core/session/sessionRecords';
import { whenKnown } from '../core/session/whenKnown';
import { buildAppState, needsBusiness } from './buildAppState';
import { firstCalls } from './firstCalls';
import type { Drawing } from './renderScreen';

/** What belongs to one container, from the first call that draws into it until it is taken down. */
export interface Rendering {
  element: Element;
  /** The screen's name. */
  name: string;
  session: Session;
  /** The session that the host passed. The server may have renewed it since. */
  givenSessionId?: string;
  givenLocationId?: string;
  /** Resolves when the answers that the screen starts with are there, or have failed. */
  firstAnswers: Promise<unknown>;
  drawing?: Drawing;
  /** The screen is on the page, and hears the host's events itself. */
  isThere?: boolean;
  /** The screen or what surrounds it has failed to draw. */
  hasCrashed?: boolean;
}

const renderings = new Map<Element, Rendering>();

/**
 * Gives the rendering of a container, or starts one with a session of its own. A later call finds the same one again,
 * unless that has failed or belongs to another person: nobody may see what somebody else has left.
 */
export function claimRendering(
  element: Element,
  hostOptions: HostOptions,
  name: string,
  props: object,
): Rendering {
  const existing = renderings.get(element);
  if (existing) learnRenewal(existing.session.getState().sessionId, hostOptions.sessionId);
  if (existing && isUsable(existing, hostOptions, name)) {
    existing.name = name;
    // The host has called again to show the screen, not the error that covers it.
    if (existing.session.getState().appError) existing.session.refresh().catch(() => {});
    return existing;
  }
  endRendering(element);
  const session = createSession(buildAppState(hostOptions), {
    // The texts may still be on their way; the error view translates what it shows.
    t: (key) => key,
    applyCalendar: (business) => followBusinessCalendar(business.timeZone, findFirstWeekday(business)),
  });
  // All at the same time: with its code in the cache, a page waits longest for calls that follow one another. The
  // screen asks again when one fails, and says what is wrong.
  const firstAnswers = Promise.allSettled([
    session.startLoading(),
    firstCalls[name]?.(session, props),
    needsBusiness(hostOptions) && whenBusinessSettled(session),
  ]);
  const rendering = {
    element,
    name,
    session,
    givenSessionId: hostOptions.sessionId,
    givenLocationId: hostOptions.locationId,
    firstAnswers,
  };
  renderings.set(element, rendering);
  return rendering;
}

/** Resolves once the business has come or failed: until then, `BusinessGate` would hold back the screen. */
const whenBusinessSettled = (session: Session) =>
  whenKnown(session, ({ businessLoaded, appError }) => businessLoaded || appError || undefined);

function isUsable(rendering: Rendering, hostOptions: HostOptions, name: string) {
  const { appError, needsBusinessInfo, isApiPathTried } = rendering.session.getState();
  if (rendering.hasCrashed || appError === SESSION_ENDED) return false;
  // An error that covers one screen, or one location, says nothing about another.
  const isSamePlace = name === rendering.name && hostOptions.locationId === rendering.givenLocationId;
  if (appError && !isSamePlace) return false;
  if (needsBusiness(hostOptions) && !needsBusinessInfo) return false;
  // Somebody has left the sign-in half-way, at a company with an API of its own. No other screen may call that one.
  if (isApiPathTried && name !== rendering.name) return false;
  return isSameSession(rendering, hostOptions.sessionId);
}

function isSameSession({ session, givenSessionId }: Rendering, sessionId?: string) {
  const current = session.getState().sessionId;
  // A host that names no session wants a screen for nobody, also when somebody has signed in on the page.
  if (!sessionId || !givenSessionId) return !sessionId && !current;
  return sessionId === givenSessionId || findLatestSession(sessionId) === current;
}

/** The screens that are loading or can't be loaded, while no other one is there to hear the host's events. */
export function listAwaitedScreens() {
  const all = [...renderings.values()].filter(({ element }) => element.isConnected);
  return all.some(({ isThere }) => isThere) ? [] : all.map(({ name }) => name);
}

/** Whether all screens still have the session that the app has passed: a page that loads anew gets that one. */
export const hasGivenSessions = () =>
  [...renderings.values()].every(
    ({ session, givenSessionId }) => session.getState().sessionId === givenSessionId,
  );

/** Whether the container still has this rendering. */
export const isAlive = (rendering: Rendering) => renderings.get(rendering.element) === rendering;

/** Takes everything down that was drawn into the container. Returns whether there was anything. */
export function endRendering(element: Element) {
  const rendering = renderings.get(element);
  if (!rendering) return false;
  renderings.delete(element);
  rendering.drawing?.end();
  rendering.session.end();
  return true;
}
