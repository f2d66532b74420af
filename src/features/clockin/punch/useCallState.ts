import { useState } from 'react';

/** A call that stores something, with its state. It fails as the call does. */
export function useCallState<Args extends unknown[], Answer>(send: (...args: Args) => Promise<Answer>) {
  const [state, setState] = useState({ isLoading: false, hasError: false });
  return {
    ...state,
    async submit(...args: Args) {
      setState({ isLoading: true, hasError: false });
      let hasError = true;
      try {
        const answer = await send(...args);
        hasError = false;
        return answer;
      } finally {
        setState({ isLoading: false, hasError });
      }
    },
  };
}
