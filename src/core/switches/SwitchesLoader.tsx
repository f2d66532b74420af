import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { afterPaint } from '../platform/afterPaint';
import { isNoConnection } from '../rest/createApiClient';
import { useAppContext, useHasSession } from '../session/AppContext';
import { useAfterAppError } from '../session/useAfterAppError';
import { useFirstAnswer } from '../store/useFirstAnswer';
import { groupSwitches, loadSwitches, SWITCHES } from './loadSwitches';
import type { SwitchEntities } from './switchRecords';
import { SwitchesContext, UNKNOWN_SWITCHES } from './useSwitches';

/** Loads the switches for the session that is there at the start. Screens don't wait for them. */
export function SwitchesLoader({ children }: { children: ReactNode }) {
  const { quietApi, whenAnswered } = useAppContext();
  const [hasSession] = useState(useHasSession());
  const first = useFirstAnswer(SWITCHES, groupSwitches);
  const [entities, setEntities] = useState<SwitchEntities>(first ?? UNKNOWN_SWITCHES);
  const load = useCallback(
    async function loadAgain() {
      if (!hasSession) return;
      try {
        setEntities(await loadSwitches(quietApi));
      } catch (error) {
        // A new object tells `useSwitches` that the wait is over: every unknown switch now counts as off.
        setEntities((known) => ({ ...known }));
        // A moment without signal must not hide features for the whole visit.
        if (isNoConnection(error)) whenAnswered().then(loadAgain);
      }
    },
    [quietApi, whenAnswered, hasSession],
  );
  useEffect(() => afterPaint(load), [load]);
  useAfterAppError(load);
  return <SwitchesContext value={entities}>{children}</SwitchesContext>;
}
