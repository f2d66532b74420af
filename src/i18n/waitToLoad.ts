import { isPageOutdated } from './outdatedPage';

const PAUSE_MS = 3000;
/** The files of a new version may reach one server later than the other. */
const OUTDATED_PAUSE_MS = 60_000;

/** Stands before each new try for code or texts: a lost signal may be back then, and somebody looks at the page. */
export async function waitToLoad() {
  await new Promise((resolve) => setTimeout(resolve, isPageOutdated() ? OUTDATED_PAUSE_MS : PAUSE_MS));
  // A page that nobody sees draws no frame.
  await new Promise(requestAnimationFrame);
}
