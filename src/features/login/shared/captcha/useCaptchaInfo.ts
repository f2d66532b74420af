import { useCallback, useEffect, useRef, useState } from 'react';
import { afterPaint } from '../../../../core/platform/afterPaint';
import { useIsShown } from '../../../../core/platform/useIsShown';
import { useIsMobile } from '../../../../core/session/AppContext';
import { ErrorHandlingStrategy } from '../../../../core/store/errorHandling';
import { useStoreDispatch } from '../../../../core/store/hooks';
import { useTexts } from '../../../../i18n/useTexts';
import type { CaptchaInfo } from '../../api/loginApi';

/**
 * Whether the server wants a captcha. When it can't say, a toast tells, and the sign-in goes on without one. The form
 * doesn't wait for the code that asks: nobody needs the answer before the fields are filled in.
 */
export function useCaptchaInfo(shouldIgnore = false) {
  const { t } = useTexts('auth');
  const isMobile = useIsMobile();
  const dispatch = useStoreDispatch();
  const [info, setInfo] = useState<CaptchaInfo>();
  const running = useRef<Promise<CaptchaInfo | undefined>>(undefined);
  const isShown = useIsShown();

  const ask = useCallback(async () => {
    const { loginApi } = await import('../../api/loginApi');
    if (!isShown()) return undefined;
    const request = {
      isMobile,
      shouldIgnore,
      errorHandlingStrategy: ErrorHandlingStrategy.Toast,
      errorMessage: t('failed-to-load-captcha-site-key'),
    };
    const options = { subscribe: false, forceRefetch: true };
    const { data } = await dispatch(loginApi.endpoints.getCaptchaInfo.initiate(request, options));
    setInfo(data);
    return data;
  }, [dispatch, isMobile, shouldIgnore, t, isShown]);

  const load = useCallback(() => {
    running.current ??= ask().finally(() => {
      running.current = undefined;
    });
    return running.current;
  }, [ask]);

  useEffect(() => {
    // Whoever needs the answer asks again, and says what is wrong.
    return afterPaint(() => load().catch(() => {}));
  }, [load]);

  return {
    siteKey: info?.isCaptchaEnabled ? info.siteKey : undefined,
    /** Waits for the server where somebody types faster than it answers. */
    async isCaptchaEnabled() {
      return (info ?? (await load()))?.isCaptchaEnabled ?? false;
    },
  };
}
