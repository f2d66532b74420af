let isOutdated = false;
let tell = (_error: Error) => {};

/** Whether something that the page needs will not come any more, however often somebody tries: only loading the page anew helps. */
export const isPageOutdated = () => isOutdated;

/** Calls back the first time that the page turns out to be outdated. */
export function onOutdatedPage(listener: typeof tell) {
  tell = listener;
}

/** Gives the error to fail with. */
export function outdatePage(reason: string) {
  const error = new Error(reason);
  if (!isOutdated) tell(error);
  isOutdated = true;
  return error;
}
