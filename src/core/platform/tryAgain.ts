import { isPageOutdated } from '../../i18n/outdatedPage';

let loadPageAnew = async () => {};

/** The shell's part: it knows whether the page would show the same again. Ends only where the page stays as it is. */
export function loadPageAnewWith(load: typeof loadPageAnew) {
  loadPageAnew = load;
}

/** For "Try again" in the place of code that has not come: where no other try helps, the page itself loads anew. */
export async function tryAgain<Result>(load: () => Promise<Result>) {
  if (isPageOutdated()) await loadPageAnew();
  return load();
}
