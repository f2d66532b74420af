import { useRef } from 'react';
import { isRefusal } from '../../../../core/rest/createApiClient';
import { useIsConsole } from '../../../../core/session/AppContext';
import { useTexts } from '../../../../i18n/useTexts';
import { isCaptchaRefused } from '../../api/validateCaptcha';
import { useCaptchaInfo } from './useCaptchaInfo';
import { useHostCaptcha } from './useHostCaptcha';

/** The captcha of a form with the field `captchaToken`: within the page on the console, the host's own on a phone. */
export function useFormCaptcha(shouldIgnore = false) {
  const { t } = useTexts('onboard');
  const isConsole = useIsConsole();
  const { siteKey, isCaptchaEnabled } = useCaptchaInfo(shouldIgnore);
  const askHost = useHostCaptcha();
  const isUnknown = useRef(false);
  return {
    /** The key of the captcha that the page has to show. A phone's host shows one of its own. */
    siteKey: isConsole ? siteKey : undefined,
    /** The rule of the field. */
    validate: async (captchaToken?: string) =>
      Boolean(captchaToken) || !isConsole || !(await isCaptchaEnabled()) || t('captcha-is-required'),
    /** The token to send: empty when none is asked for, nothing when there is none to be had. */
    async obtainToken(captchaToken = '') {
      const isEnabled = Boolean(captchaToken) || (await isCaptchaEnabled());
      isUnknown.current = isEnabled === undefined;
      return isEnabled && !captchaToken ? askHost() : captchaToken;
    },
    /**
     * Whether the captcha is to blame for a refusal, not what has been typed: it wasn't accepted, or the call went
     * without one because nobody could say whether it is needed.
     */
    isToBlame: (error: unknown) => isCaptchaRefused(error) || (isUnknown.current && isRefusal(error)),
  };
}
