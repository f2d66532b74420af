import { type ReactNode, Suspense, useRef } from 'react';
import { useAppState, useHasSession } from '../core/session/AppContext';
import { FirstContent } from './FirstContent';

interface BusinessGateProps {
  isBusinessNeeded: boolean;
  wayOut?: ReactNode;
  children: ReactNode;
}

/**
 * Holds the screen back until its business is there. Once open, it stays open: a change of location loads anew, and the
 * screen must not lose what it holds.
 */
export function BusinessGate({ isBusinessNeeded, wayOut, children }: BusinessGateProps) {
  const { businessLoaded, needsSession } = useAppState();
  const hasSession = useHasSession();
  const wasOpen = useRef(false);
  // The sign-in, also of somebody who has just signed out, has no business to wait for.
  const isSignIn = !hasSession && !needsSession;
  const isOpen = !isBusinessNeeded || businessLoaded || isSignIn || wasOpen.current;
  wasOpen.current = Boolean(isOpen);
  return (
    <Suspense>
      {isOpen ? (
        <>
          <FirstContent />
          {children}
        </>
      ) : (
        wayOut
      )}
    </Suspense>
  );
}
