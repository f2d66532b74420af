import { isPageOutdated } from './outdatedPage';

const PAUSE_MS = 3000;
/** The files of a new version may reach one server later than the other. */
const OUTDATED_PAUSE_MS = 60_000;

/**
 * Wait for this before each new try for something that got lost. It resolves after this time, or sooner when the phone
 * says that the signal is back or somebody looks at the page again: a phone that wakes up doesn't say so. In a pocket,
 * it never does. Gives whether there was such news.
 *
 * The standard time is for code and texts, and grows when a release has removed them. Say how long data may take.
 */
export async function waitToRetry(pauseMs = isPageOutdated() ? OUTDATED_PAUSE_MS : PAUSE_MS) {
  const wait = new AbortController();
  const { signal } = wait;
  const isNews = await new Promise<boolean>((resolve) => {
    const goOn = (hasHeard: boolean) => document.hidden || resolve(hasHeard);
    setTimeout(goOn, pauseMs, false);
    addEventListener('online', () => goOn(true), { signal });
    document.addEventListener('visibilitychange', () => goOn(true), { signal });
  });
  wait.abort();
  return isNews;
}
