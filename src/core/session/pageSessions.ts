/** What the screens of a page tell each other of the session that they share. */
interface Screen {
  renew: (sent: string, received: string) => void;
  /** The server has refused this session, and the app has been told. */
  end: (refused: string) => void;
}

const screens = new Set<Screen>();
/** By each session that the server has renewed on this page, the one that took its place. */
const successors = new Map<string, string>();

/** Joins the screens of the page, until the returned function is called. */
export function joinPage(screen: Screen) {
  screens.add(screen);
  return () => void screens.delete(screen);
}

/** The session by which the server knows somebody now: the app goes on passing the one that it has given first. */
export function findLatestSession(sessionId?: string): string | undefined {
  const next = successors.get(sessionId ?? '');
  return next ? findLatestSession(next) : sessionId;
}

/** The server refuses the session before: a screen that still sent it would sign the person out. */
export function shareRenewal(sent: string, received: string) {
  successors.delete(received);
  successors.set(sent, received);
  for (const { renew } of screens) renew(sent, received);
}

/** Tells the others, so that the app hears of it once: a later word would sign out whoever has come since. */
export function shareEnd(refused: string, teller: Screen) {
  for (const screen of screens) if (screen !== teller) screen.end(refused);
}

/** For tests, which share one page. */
export const forgetRenewals = () => successors.clear();
