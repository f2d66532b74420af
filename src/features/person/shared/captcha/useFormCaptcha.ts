import { useIsConsole } from '../../../../core/session/AppContext';
import { useTexts } from '../../../../i18n/useTexts';
import { useCaptchaInfo } from './useCaptchaInfo';
import { useHostCaptcha } from './useHostCaptcha';

/** The captcha of a form with the field `captchaToken`: within the page on the console, the host's own on a phone. */
export function useFormCaptcha(shouldIgnore = false) {
  const { t } = useTexts('onboard');
  const isConsole = useIsConsole();
  const { siteKey, isCaptchaEnabled } = useCaptchaInfo(shouldIgnore);
  const askHost = useHostCaptcha();
  return {
    /** Of the captcha that the page has to show. */
    siteKey: isConsole ? siteKey : undefined,
    /** The rule of the field. */
    validate: async (captchaToken?: string) =>
      Boolean(captchaToken) || !isConsole || !(await isCaptchaEnabled()) || t('captcha-is-required'),
    /** The token to send: empty when none is asked for, nothing when there is none to be had. */
    async obtainToken(captchaToken = '') {
      const needsHost = !captchaToken && (await isCaptchaEnabled());
      return needsHost ? askHost() : captchaToken;
    },
  };
}
