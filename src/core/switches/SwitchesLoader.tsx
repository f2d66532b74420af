import { type ReactNode, useEffect, useState } from 'react';
import { useAppContext, useHasSession } from '../session/AppContext';
import { loadSwitches } from './loadSwitches';
import type { SwitchEntities } from './switchRecords';
import { SwitchesContext } from './useSwitches';

/** Loads the switches once, for the session that is there at the start. Screens don't wait for them. */
export function SwitchesLoader({ children }: { children: ReactNode }) {
  const { api } = useAppContext();
  const [hasSession] = useState(useHasSession());
  const [entities, setEntities] = useState<SwitchEntities>({});
  useEffect(() => {
    // The client has reported a failure; every switch then counts as off.
    if (hasSession) loadSwitches(api).then(setEntities, () => {});
  }, [api, hasSession]);
  return <SwitchesContext value={entities}>{children}</SwitchesContext>;
}
