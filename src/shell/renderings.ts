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
  /** The screen itself is drawn, and answers the host. */
  isThere?: boolean;
  /** The screen or what surrounds it has failed to draw. */
  hasCrashed?: boolean;
}

const renderings = new Map<Element, Rendering>();

/**
 * The rendering of a container. The first claim starts its session, and later host options don't change that, unless
 * it is of no use to them: nobody may see what somebody else has left, and no failure outlives the next call.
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
    // Whoever calls again wants to see the screen, not what has covered it.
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

/** Without its business, the shell would draw nothing but itself. */
const whenBusinessSettled = (session: Session) =>
  whenKnown(session, ({ businessLoaded, appError }) => businessLoaded || appError || undefined);

function isUsable(rendering: Rendering, hostOptions: HostOptions, name: string) {
  const { appError, needsBusinessInfo, isApiPathTried } = rendering.session.getState();
  if (rendering.hasCrashed || appError === SESSION_ENDED) return false;
  // What covers one screen, or one location, says nothing about another.
  const isSamePlace = name === rendering.name && hostOptions.locationId === rendering.givenLocationId;
  if (appError && !isSamePlace) return false;
  if (needsBusiness(hostOptions) && !needsBusinessInfo) return false;
  // The sign-in has looked at a company elsewhere, and was left half-way.
  if (isApiPathTried && name !== rendering.name) return false;
  return isSameSession(rendering, hostOptions.sessionId);
}

function isSameSession({ session, givenSessionId }: Rendering, sessionId?: string) {
  const current = session.getState().sessionId;
  // Whoever has signed in on the page is nobody to a host that names no session.
  if (!sessionId || !givenSessionId) return !sessionId && !current;
  return sessionId === givenSessionId || findLatestSession(sessionId) === current;
}

/** The screens that the host has asked for while none is there to answer it: still loading, or not to be had. */
export function listAwaitedScreens() {
  const all = [...renderings.values()].filter(({ element }) => element.isConnected);
  return all.some(({ isThere }) => isThere) ? [] : all.map(({ name }) => name);
}

/** Whether everybody still has the session that the app has passed. */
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
