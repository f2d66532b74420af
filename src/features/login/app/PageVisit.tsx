import { type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import { UNSAFE_NavigationContext } from 'react-router';
import { useAppContext } from '../../../core/session/AppContext';
import { LoginStateContext, useLoginStateContext } from '../context/LoginStateContext';
import { VisitContext } from '../context/VisitContext';

/**
 * Closes the ways on from a page once somebody has left it, so that no page has to ask whether its answers come too
 * late: the router, the state of the sign-in, and, through `useVisit`, the session and the host.
 */
export function PageVisit({ children }: { children: ReactNode }) {
  const visit = useOwnVisit();
  const navigation = useContext(UNSAFE_NavigationContext);
  const loginState = useLoginStateContext();

  const ownNavigation = useMemo(() => {
    const { navigator } = navigation;
    const guard = <Args extends unknown[]>(move: (...args: Args) => void) => {
      return (...args: Args) => {
        if (!visit.isOver()) move(...args);
      };
    };
    // Its other members are inherited: they only read the history.
    const ownNavigator: typeof navigator = Object.create(navigator, {
      push: { value: guard(navigator.push) },
      replace: { value: guard(navigator.replace) },
      go: { value: guard(navigator.go) },
    });
    return { ...navigation, navigator: ownNavigator };
  }, [navigation, visit]);

  const { update } = loginState;
  const ownUpdate = useCallback<typeof update>(
    (change) => {
      if (!visit.isOver()) update(change);
    },
    [update, visit],
  );
  const ownState = useMemo(() => ({ ...loginState, update: ownUpdate }), [loginState, ownUpdate]);

  return (
    <VisitContext value={visit}>
      <UNSAFE_NavigationContext value={ownNavigation}>
        <LoginStateContext value={ownState}>{children}</LoginStateContext>
      </UNSAFE_NavigationContext>
    </VisitContext>
  );
}

function useOwnVisit() {
  const { getAppState } = useAppContext();
  const [visit] = useState(() => {
    const { sessionId } = getAppState();
    let stays = 0;
    let hasLeft = false;
    let isFinal = false;
    return {
      isOver: () => hasLeft && !isFinal,
      makeFinal() {
        // Somebody else may have signed in by now.
        isFinal = sessionId === getAppState().sessionId;
      },
      begin() {
        // Strict mode takes every page away and puts it back at once.
        const stay = ++stays;
        hasLeft = false;
        // Not at once, so that what a page saves while it is taken away still counts.
        return () =>
          queueMicrotask(() => {
            hasLeft = stay === stays;
          });
      },
    };
  });
  useEffect(() => visit.begin(), [visit]);
  return visit;
}
