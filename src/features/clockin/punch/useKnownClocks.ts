import { useAppContext } from '../../../core/session/AppContext';
import { useStoreSelector } from '../../../core/store/hooks';
import { useClockStore } from '../clocks/useClockStore';
import { selectClocks } from '../state/clocksSlice';
import type { KnownClocks } from './lookAgain';

export function useKnownClocks(): KnownClocks {
  const { setAppError } = useAppContext();
  const { reload, ...shown } = useClockStore();
  const { knownAt } = useStoreSelector(selectClocks);
  return {
    shown,
    knownAt,
    async askServer() {
      const clocks = await reload();
      if (clocks.hasFailed) throw new Error('The clocks did not load');
      // With this answer, the connection is back. The punch that had none may have covered the screen with an error.
      setAppError(false);
      return clocks;
    },
  };
}
