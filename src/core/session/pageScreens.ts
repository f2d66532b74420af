/** What the screens of a page tell each other of the session that they share. */
interface Screen {
  getSessionId: () => string | undefined;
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

/** Whether somebody is signed in with this session, and not only about to be. */
export const isSignedIn = (sessionId: string) => listScreensOf(sessionId).length > 0;

export function shareRenewal(sent: string, received: string) {
  for (const screen of listScreensOf(sent)) screen.renew(received);
}

/** Tells the others, so that the app hears of it once: a later word would sign out whoever has come since. */
export function shareEnd(refused: string, teller: Screen) {
  for (const screen of listScreensOf(refused)) if (screen !== teller) screen.end();
}
