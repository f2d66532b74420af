/*
 * Runs the hooks that must outlive single pages, and draws the sign-in app inside an error
 * boundary. The hooks are called above that boundary, so a failing page does not unmount them, but
 * an error thrown by one of them is not caught there either.
 */
import { useEffect } from 'react';
import { useAppState } from '../../../core/session/AppContext';
import { keepSessionCookie } from '../../../core/session/sessionCookie';
import type { LoginStartValues } from '../context/LoginState';
import { findSignedInJob } from '../session/findSignedInJob';
import { LoginBootstrap } from './LoginBootstrap';
import { LoginErrorBoundary } from './LoginErrorBoundary';
import { useAnalytics } from './useAnalytics';
import { useHostBack } from './useHostBack';
import { useReturnToOwnEnterprise } from './useReturnToOwnEnterprise';
import { useStartAnew } from './useStartAnew';
import { useTakeoverFailure } from './useTakeoverFailure';

/** The part of the sign-in app that stays while pages come and go, and while one fails. */
export function LoginFrame(values: LoginStartValues) {
  const appState = useAppState();
  const cookieValue = findSignedInJob(appState)?.sessionId ?? appState.sessionId;
  useEffect(() => {
    // Without a session the cookie is left as it is: this effect never removes one.
    if (cookieValue) keepSessionCookie(cookieValue);
  }, [cookieValue]);
  useStartAnew();
  useHostBack();
  useTakeoverFailure();
  useReturnToOwnEnterprise();
  useAnalytics();
  return (
    <LoginErrorBoundary>
      <LoginBootstrap {...values} />
    </LoginErrorBoundary>
  );
}
