import type { ReactNode } from 'react';
import { useSwitches } from '../../core/switches/useSwitches';
import { Loader } from '../feedback/Loader';

/** For what must not show by mistake. Shows a loader until the switches have loaded, and for good if they can't. */
export function SwitchesGate({ children }: { children: ReactNode }) {
  return useSwitches().isLoaded ? children : <Loader />;
}
