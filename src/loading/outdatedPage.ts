/** Why loading the page anew is the only help, for each file or part that can't be had any more. */
const missing = new Set<string>();
let tell = (_error: Error) => {};

/** Whether the page needs something that is gone for good: then only loading the page anew helps. */
export const isPageOutdated = () => missing.size > 0;

/** Calls back when the page turns out to be outdated. */
export function onOutdatedPage(listener: typeof tell) {
  tell = listener;
}

/** Notes that the page needs something that is gone for good. Gives the error to fail with. */
export function outdatePage(reason: string) {
  const error = new Error(reason);
  if (!isPageOutdated()) tell(error);
  missing.add(reason);
  return error;
}

/** Takes back what `outdatePage` has noted: during a release, not all servers have all files yet. */
export const noteFound = (reason: string) => void missing.delete(reason);
