import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { afterPaint } from '../platform/afterPaint';
import { useAppContext, useHasSession } from '../session/AppContext';
import { useAfterAppError } from '../session/useAppErrorWhile';
import { useFirstAnswer } from '../store/useFirstAnswer';
import { groupSwitches, loadSwitches, SWITCHES } from './loadSwitches';
import type { SwitchEntities } from './switchRecords';
import { SwitchesContext, UNKNOWN_SWITCHES } from './useSwitches';

/** Loads the switches for the session that is there at the start. Screens don't wait for them. */
export function SwitchesLoader({ children }: { children: ReactNode }) {
  const { api } = useAppContext();
  const [hasSession] = useState(useHasSession());
  const first = useFirstAnswer(SWITCHES, groupSwitches);
  const [entities, setEntities] = useState<SwitchEntities>(first ?? UNKNOWN_SWITCHES);
  const load = useCallback(() => {
    // The client has reported a failure; until a refresh, every switch then counts as off.
    if (hasSession) loadSwitches(api).then(setEntities, () => setEntities((known) => ({ ...known })));
  }, [api, hasSession]);
  useEffect(() => afterPaint(load), [load]);
  useAfterAppError(load);
  return <SwitchesContext value={entities}>{children}</SwitchesContext>;
}
