import { useIsMobile } from '../../../../core/session/AppContext';
import { ErrorHandlingStrategy } from '../../../../core/store/errorHandling';
import { useTexts } from '../../../../i18n/useTexts';
import { useGetCaptchaInfoQuery } from '../../api/loginApi';

/** Whether the server wants a captcha. When it can't say, a toast tells, and the sign-in goes on without one. */
export function useCaptchaInfo(shouldIgnore = false) {
  const { t } = useTexts('auth');
  const isMobile = useIsMobile();
  const { data, refetch } = useGetCaptchaInfoQuery(
    {
      isMobile,
      shouldIgnore,
      errorHandlingStrategy: ErrorHandlingStrategy.Toast,
      errorMessage: t('failed-to-load-captcha-site-key'),
    },
    { refetchOnMountOrArgChange: true },
  );
  return {
    siteKey: data?.isCaptchaEnabled ? data.siteKey : undefined,
    /** Waits for the server where somebody types faster than it answers. */
    async isCaptchaEnabled() {
      const info = data ?? (await refetch()).data;
      return info?.isCaptchaEnabled ?? false;
    },
  };
}
