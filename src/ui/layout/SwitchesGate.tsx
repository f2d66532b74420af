import type { ReactNode } from 'react';
import { useSwitches } from '../../core/switches/useSwitches';
import { Loader } from '../feedback/Loader';

/** Holds back what must not show by a wrong switch. Without switches it stays closed, also when they can't be loaded. */
export function SwitchesGate({ children }: { children: ReactNode }) {
  return useSwitches().isLoaded ? children : <Loader />;
}
