import { createContext, type ReactNode, useContext } from 'react';
import { type HostSteps, usePunchFlow } from './usePunchFlow';

const PunchContext = createContext({} as ReturnType<typeof usePunchFlow>);

export const usePunchContext = () => useContext(PunchContext);

/** Keeps the punch of a drawer above its screens: each question is a screen of its own, and the punch outlives them. */
export function PunchProvider({ children, ...host }: HostSteps & { children: ReactNode }) {
  return <PunchContext value={usePunchFlow(host)}>{children}</PunchContext>;
}
