import { useCallback, useEffect, useRef, useState } from 'react';
import { afterPaint } from '../../../../core/platform/afterPaint';
import { useIsShown } from '../../../../core/platform/useIsShown';
import { getApiBase } from '../../../../core/rest/apiBase';
import { useAppContext } from '../../../../core/session/AppContext';
import { ErrorHandlingStrategy } from '../../../../core/store/errorHandling';
import { useStoreDispatch } from '../../../../core/store/hooks';
import { useTexts } from '../../../../i18n/useTexts';
import type { CaptchaInfo } from '../../api/loginApi';

/**
 * Whether the server wants a captcha. When it can't say, a toast tells, and the sign-in goes on without one. The code
 * that asks loads once the form is drawn: nobody needs the answer before the fields are filled in.
 */
export function useCaptchaInfo(shouldIgnore = false) {
  const { t } = useTexts('auth');
  const { isConsole, getAppState } = useAppContext();
  const dispatch = useStoreDispatch();
  const [info, setInfo] = useState<CaptchaInfo>();
  const asked = useRef<{ server: string; answer: Promise<CaptchaInfo | undefined> }>(undefined);
  const isShown = useIsShown();

  const ask = useCallback(async () => {
    const { loginApi } = await import('../../api/loginApi');
    if (!isShown()) return undefined;
    const request = {
      isMobile: !isConsole,
      shouldIgnore,
      errorHandlingStrategy: ErrorHandlingStrategy.Toast,
      errorMessage: t('failed-to-load-captcha-site-key'),
    };
    const options = { subscribe: false, forceRefetch: true };
    const { data } = await dispatch(loginApi.endpoints.getCaptchaInfo.initiate(request, options));
    setInfo(data);
    return data;
  }, [dispatch, isConsole, shouldIgnore, t, isShown]);

  /** Asks once for each server: a refused sign-in may go on in another data centre, which has a rule of its own. */
  const load = useCallback(async () => {
    const server = getApiBase(getAppState());
    if (asked.current?.server !== server) asked.current = { server, answer: ask() };
    const { answer } = asked.current;
    const forget = () => {
      if (asked.current?.answer === answer) asked.current = undefined;
    };
    answer.then((data) => data ?? forget(), forget);
    return answer;
  }, [ask, getAppState]);

  useEffect(() => {
    // A failure is no matter yet: to send the form asks again, and says what is wrong.
    return afterPaint(() => load().catch(() => {}));
  }, [load]);

  return {
    siteKey: info?.isCaptchaEnabled ? info.siteKey : undefined,
    /** What the server has said so far: the host may have a captcha of its own, without a key. */
    isWanted: info?.isCaptchaEnabled ?? false,
    /** Waits for the server where somebody types faster than it answers. Gives nothing when it can't say. */
    isCaptchaEnabled: async () => (await load())?.isCaptchaEnabled,
  };
}
