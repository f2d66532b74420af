import type { Session } from './createSession';
import type { AppState } from './sessionRecords';

/** Resolves with a part of the session's state as soon as it has come. */
export function whenKnown<Part>(
  { getState, subscribe }: Session,
  find: (state: AppState) => Part | undefined,
) {
  return new Promise<Part>((resolve) => {
    const check = () => {
      const part = find(getState());
      if (part === undefined) return;
      stop();
      resolve(part);
    };
    const stop = subscribe(check);
    check();
  });
}
