import { useLocation } from 'react-router';

/** What the page before has handed over. Never secrets: the browser stores it. */
export function useRouteState<State extends object>(): Partial<State> {
  return useLocation().state ?? {};
}
