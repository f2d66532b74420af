import { useEffect } from 'react';
import { useAppState } from '../../../core/session/AppContext';
import type { LoginStartValues } from '../context/LoginState';
import { PageProgress } from '../layout/PageProgress';
import { keepSessionCookie } from '../session/sessionCookie';
import { LoginErrorBoundary } from './LoginErrorBoundary';
import { LoginPages } from './LoginPages';
import { useAnalytics } from './useAnalytics';
import { useHostBack } from './useHostBack';
import { useLoginStart } from './useLoginStart';
import { useTakeoverFailure } from './useTakeoverFailure';

/** Stays while pages come and go, and while one fails. */
export function LoginFrame(values: LoginStartValues) {
  const { sessionId, employments } = useAppState();
  const cookieValue = employments?.find((employment) => employment.sessionId)?.sessionId ?? sessionId;
  useEffect(() => {
    if (cookieValue) keepSessionCookie(cookieValue);
  }, [cookieValue]);
  useHostBack();
  useTakeoverFailure();
  useAnalytics();
  return (
    <LoginErrorBoundary>
      <StartedPages {...values} />
    </LoginErrorBoundary>
  );
}

function StartedPages(values: LoginStartValues) {
  return useLoginStart(values) ? <LoginPages /> : <PageProgress />;
}
