import type { ReactNode } from 'react';
import { MemoryRouter, UNSAFE_LocationContext, UNSAFE_RouteContext } from 'react-router';

interface FlowRouterProps {
  initialRoute?: string;
  children: ReactNode;
}

/**
 * The in-memory router of a flow of pages. Flows nest (the support form opens within the sign-in app), which the
 * router refuses: so an inner flow doesn't see the outer one's router.
 */
export function FlowRouter({ initialRoute = '/', children }: FlowRouterProps) {
  return (
    <UNSAFE_LocationContext value={NO_ROUTER}>
      <UNSAFE_RouteContext value={NO_ROUTE}>
        <MemoryRouter initialEntries={[initialRoute]} useTransitions={false}>
          {children}
        </MemoryRouter>
      </UNSAFE_RouteContext>
    </UNSAFE_LocationContext>
  );
}

// What the two contexts hold outside any router.
const NO_ROUTER = null as never;
const NO_ROUTE = { outlet: null, matches: [], isDataRoute: false };
