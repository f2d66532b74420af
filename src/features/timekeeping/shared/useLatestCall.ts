import { useCallback, useRef, useState } from 'react';

interface CallState<Answer> {
  loading: boolean;
  /** Of the latest call: absent while it runs, and after it has failed. */
  value?: Answer;
  error?: unknown;
}

/**
 * Follows an asynchronous call: gives its state, and the function that makes it. Of two calls at a time the later one
 * counts. A failure is kept in the state and not thrown. Pass a stable function.
 */
export function useLatestCall<Args extends unknown[], Answer>(call: (...args: Args) => Promise<Answer>) {
  const [state, setState] = useState<CallState<Answer>>({ loading: false });
  const latest = useRef(0);
  const run = useCallback(
    async (...args: Args) => {
      const id = ++latest.current;
      setState({ loading: true });
      const outcome = await call(...args).then(
        (value) => ({ value }),
        (error: unknown) => ({ error }),
      );
      if (id === latest.current) setState({ loading: false, ...outcome });
    },
    [call],
  );
  return [state, run] as const;
}
