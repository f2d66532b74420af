import type { ReactNode } from 'react';
import type { SwitchEntities } from './switchRecords';
import { SwitchesContext } from './useSwitches';

interface PassedSwitchesProviderProps {
  switches: SwitchEntities;
  children: ReactNode;
}

/** For a host that has the switches at hand: nothing is loaded. */
export function PassedSwitchesProvider({ switches, children }: PassedSwitchesProviderProps) {
  return <SwitchesContext value={switches}>{children}</SwitchesContext>;
}
