import { type RefObject, useCallback, useEffect, useState } from 'react';
import { useAppContext } from '../core/session/AppContext';
import { CONNECTION_LOST } from '../core/session/appErrors';
import { hasMainData } from '../core/session/hasMainData';
import { relogin } from '../core/session/relogin';
import { i18n } from '../i18n/i18n';
import { showSnackbar } from '../ui/feedback/showSnackbar';
import { useLookForSignal } from './useLookForSignal';

/** Whether a lost connection covers the screen. Looks for the signal meanwhile, so that nobody has to tap "Refresh". */
export function useLostConnection(refresh: () => Promise<void>) {
  const { quietApi, getAppState, appState } = useAppContext();
  const isLost = appState.appError === CONNECTION_LOST;
  const isOffline = isLost || Boolean(appState.isOffline);
  const [noticeCount, setNoticeCount] = useState(0);
  const { keepInView, isInputInView } = useInputInView(isLost);

  const isWithoutWords = isInputInView && noticeCount === 0;
  useEffect(() => {
    if (isWithoutWords) showSnackbar(i18n.t(CONNECTION_LOST), { variant: 'error' });
  }, [isWithoutWords]);

  useLookForSignal(isOffline, async () => {
    const state = getAppState();
    // Any answer uncovers the screen. This call is a quiet one: when it fails, it covers nothing that is still open.
    if (state.sessionId && hasMainData(state)) return relogin(quietApi);
    // Without a session, `refresh` sends no call: it would uncover the screen although the signal is still gone.
    if (!state.sessionId) await fetch(import.meta.url, { method: 'HEAD', cache: 'no-store' });
    return refresh();
  });

  const keepUncovered = useCallback(() => {
    setNoticeCount((count) => count + 1);
    return () => setNoticeCount((count) => count - 1);
  }, []);
  return {
    isLost,
    isKeptOpen: isInputInView || noticeCount > 0,
    notices: { isOffline, refresh, keepUncovered, keepInView },
  };
}

/**
 * Whether a field keeps the screen in view. One that was filled in when the connection went does, even once it is
 * emptied: somebody may begin anew.
 */
function useInputInView(isLost: boolean) {
  const [fields] = useState(() => new Map<RefObject<boolean>, boolean>());
  for (const [field, wasFilled] of fields) fields.set(field, isLost && (wasFilled || field.current));
  const keepInView = useCallback(
    (field: RefObject<boolean>) => {
      fields.set(field, false);
      return () => void fields.delete(field);
    },
    [fields],
  );
  return { keepInView, isInputInView: [...fields.values()].some(Boolean) };
}
