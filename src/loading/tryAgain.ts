import { isPageOutdated } from './outdatedPage';

let loadPageAnew = async () => {};

/**
 * Takes the shell's function that loads the page anew. It does so only when the page would show the same screen again,
 * and resolves when it doesn't.
 */
export function loadPageAnewWith(load: typeof loadPageAnew) {
  loadPageAnew = load;
}

/** What "Try again" does where code has not come. When a release has removed that code, the whole page loads anew. */
export async function tryAgain<Result>(load: () => Promise<Result>) {
  if (isPageOutdated()) await loadPageAnew();
  return load();
}
