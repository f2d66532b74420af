/** A screen of this page. Those that share a session tell each other what has become of it. */
interface Screen {
  getSessionId: () => string | undefined;
  /** Whether a call goes to the server of a company that the person only looks at. */
  isTried: (url: string) => boolean;
  /** The server has put another session in the place of this screen's. */
  renew: (received: string) => void;
  /** The server has refused this screen's session, and the app has been told. */
  end: () => void;
}

const screens = new Set<Screen>();

/** Joins the screens of the page, until the returned function is called. */
export function joinPage(screen: Screen) {
  screens.add(screen);
  return () => void screens.delete(screen);
}

const listScreensOf = (sessionId: string) =>
  [...screens].filter((screen) => screen.getSessionId() === sessionId);

/** Whether a screen of this page has this session. That of a sign-in that still waits for a code belongs to none. */
export const isSignedIn = (sessionId: string) => listScreensOf(sessionId).length > 0;

/** Whether a call in this session goes to the server of a company that the person only looks at. */
export const isTried = (url: string, sessionId: string) =>
  listScreensOf(sessionId).some((screen) => screen.isTried(url));

export function shareRenewal(sent: string, received: string) {
  for (const screen of listScreensOf(sent)) screen.renew(received);
}

/**
 * Ends the other screens of a refused session, so that the app hears of it once. If each had to be refused by itself, a
 * late refusal would sign out whoever has signed in since.
 */
export function shareEnd(refused: string, teller: Screen) {
  for (const screen of listScreensOf(refused)) if (screen !== teller) screen.end();
}
