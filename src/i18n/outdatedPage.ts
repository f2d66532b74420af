/** What the server no longer has, each as the reason to fail with. */
const missing = new Set<string>();
let tell = (_error: Error) => {};

/** Whether something that the page needs is gone, however often somebody tries: then only loading the page anew helps. */
export const isPageOutdated = () => missing.size > 0;

/** Calls back when the page turns out to be outdated. */
export function onOutdatedPage(listener: typeof tell) {
  tell = listener;
}

/** Gives the error to fail with. */
export function outdatePage(reason: string) {
  const error = new Error(reason);
  if (!isPageOutdated()) tell(error);
  missing.add(reason);
  return error;
}

/** While a release is on its way, one server may have a file that the other one hasn't got yet. */
export const noteFound = (reason: string) => void missing.delete(reason);
