import { useCallback, useRef, useState } from 'react';

interface CallState<Answer> {
  loading: boolean;
  /** The last answer. It stays while the call is made anew, and when that fails. */
  value?: Answer;
  error?: unknown;
}

const NOT_CALLED = { loading: false };

/**
 * Follows an asynchronous call: gives its state, and the function that makes it. Of two calls at a time the later one
 * counts. A failure is kept in the state and not thrown. Pass a stable function: with a new one the state starts anew,
 * so an answer never passes for that of another call.
 */
export function useLatestCall<Args extends unknown[], Answer>(call: (...args: Args) => Promise<Answer>) {
  const [{ madeBy, ...state }, setState] = useState<CallState<Answer> & { madeBy?: typeof call }>(NOT_CALLED);
  const latest = useRef(0);
  const run = useCallback(
    async (...args: Args) => {
      const id = ++latest.current;
      const keepValue = (change: Partial<CallState<Answer>>) =>
        setState(({ madeBy, value }) => ({
          value: madeBy === call ? value : undefined,
          madeBy: call,
          loading: false,
          ...change,
        }));
      keepValue({ loading: true });
      const outcome = await call(...args).then(
        (value) => ({ value }),
        (error: unknown) => ({ error }),
      );
      if (id === latest.current) keepValue(outcome);
    },
    [call],
  );
  return [madeBy === call ? state : (NOT_CALLED as CallState<Answer>), run] as const;
}
