import { useCallback, useRef, useState } from 'react';

interface CallState<Answer> {
  loading: boolean;
  /** Absent while the call runs, and after it has failed. */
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
      setState({ madeBy: call, loading: true });
      const outcome = await call(...args).then(
        (value) => ({ value }),
        (error: unknown) => ({ error }),
      );
      if (id === latest.current) setState({ madeBy: call, loading: false, ...outcome });
    },
    [call],
  );
  return [madeBy === call ? state : (NOT_CALLED as CallState<Answer>), run] as const;
}
