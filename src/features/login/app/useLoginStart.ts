import { useState } from 'react';
import { flushSync } from 'react-dom';
import { useLocation, useNavigate } from 'react-router';
import { useAppContext } from '../../../core/session/AppContext';
import { removeCookie } from '../../../core/storage/cookies';
import { appKeyValueStore, appKeyValueStore2 } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { findResetCode } from '../context/findResetCode';
import { ForgotLoginInfoRoutes, LoginRoutes } from '../context/LoginRoutes';
import type { LoginStartValues } from '../context/LoginState';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useOnceWhen } from '../session/useOnceWhen';
import { useSetSession } from '../session/useSetSession';
import { takeEmailFromAddress } from './takeEmailFromAddress';
import { useStartEnterprise } from './useStartEnterprise';

/** Finds out who signs in, and to which enterprise, and opens the first page. Returns whether pages can show. */
export function useLoginStart(values: LoginStartValues) {
  const { appState } = useAppContext();
  const [isStarted, setIsStarted] = useState(false);
  const [failure, setFailure] = useState<{ error: unknown }>();
  const start = useStart(values);
  useOnceWhen(true, () => {
    start().then(
      // Drawn in the same frame: an answer that is there already spares people the sight of a spinner.
      () => flushSync(() => setIsStarted(true)),
      (error) => setFailure({ error }),
    );
  });

  // Once pages have shown, they stay: a session that begins later has its person already.
  const isPersonLoading = Boolean(appState.sessionId && !appState.profile);
  const [isReady, setIsReady] = useState(false);
  if (isStarted && !isPersonLoading && !isReady) setIsReady(true);
  if (failure) throw failure.error;
  return isReady;
}

function useStart(values: LoginStartValues) {
  const { appState } = useAppContext();
  const { update } = useLoginStateContext();
  const setSession = useSetSession();
  const { restoreEnterprise, loadEnterprise } = useStartEnterprise(values);
  const navigate = useNavigate();
  const { pathname } = useLocation();

  /**
   * Takes the reset code out of the page's address, where the link of an e-mail has put it: people keep and share
   * addresses.
   */
  function takeResetCode() {
    const resetCode = findResetCode(pathname);
    if (resetCode) navigate(ForgotLoginInfoRoutes.EnterResetCode, { replace: true });
    return resetCode;
  }

  return async () => {
    const hasSession = Boolean(appState.sessionId);
    // Before the session: one that an earlier page has stored belongs to this enterprise, and to its server.
    const selectedEnterpriseName = restoreEnterprise();
    const token = appKeyValueStore2.get(StorageKey.AuthToken);
    // The host's session wins: the stored one may be another person's.
    if (token && !hasSession) setSession(token);
    if (!token && !hasSession && !isLoadedAgain()) appKeyValueStore.remove(StorageKey.CreateAccountData);

    const email = takeEmailFromAddress();
    const resetCode = takeResetCode();
    // Keeps what is missing in the address now: after a lost connection, the second start no longer finds it there.
    update({ ...values, selectedEnterpriseName, ...(email && { email }), ...(resetCode && { resetCode }) });
    removeCookie('isDirectSso', '/');

    if (!(await loadEnterprise(selectedEnterpriseName))) return;
    const { defaultRoute = LoginRoutes.Main, companyIdentifier } = values;
    // The console's address may name a page itself: by a link, or because somebody has loaded it again.
    if (defaultRoute === LoginRoutes.Main && pathname !== LoginRoutes.Main) return;
    const firstRoute = companyIdentifier && !hasSession ? LoginRoutes.SsoSignIn : defaultRoute;
    navigate(firstRoute, { replace: true });
  };
}

/**
 * Whether somebody has reloaded the page, and is still there. Whoever opens it anew may find the sign-up that somebody
 * else has given up.
 */
const isLoadedAgain = () =>
  performance.getEntriesByType('navigation').some((entry) => 'type' in entry && entry.type !== 'navigate');
