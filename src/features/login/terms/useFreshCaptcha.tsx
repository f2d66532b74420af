import { useState } from 'react';
import { useIsConsole } from '../../../core/session/AppContext';
import { isCaptchaRefused } from '../../person/api/validateCaptcha';
import { ConsoleCaptcha } from '../../person/shared/captcha/ConsoleCaptcha';
import { resetCaptchaWidget } from '../../person/shared/captcha/captchaWidget';
import { useFormCaptcha } from '../../person/shared/captcha/useFormCaptcha';
import { useHostCaptcha } from '../../person/shared/captcha/useHostCaptcha';

/**
 * People may read the terms for longer than the captcha of their form lasts. They solve another one then, without a way
 * back: the host shows it at once, and on the console `captcha` is to be drawn.
 */
export function useFreshCaptcha(firstToken: string) {
  const isConsole = useIsConsole();
  const askHost = useHostCaptcha();
  const [token, setToken] = useState(firstToken);
  const [hasExpired, setHasExpired] = useState(false);

  /** Calls `send` with the token, and once more when there is a fresh one. */
  async function sendWithCaptcha(send: (captchaToken: string) => Promise<unknown>) {
    try {
      await send(token);
    } catch (error) {
      if (!isCaptchaRefused(error)) throw error;
      setHasExpired(true);
      resetCaptchaWidget();
      const freshToken = isConsole ? undefined : await askHost();
      if (!freshToken) throw error;
      await send(freshToken);
    }
  }
  // An empty token would go out as if none were asked for.
  const takeToken = (freshToken: string) => freshToken && setToken(freshToken);
  return { sendWithCaptcha, captcha: isConsole && hasExpired && <PageCaptcha onChange={takeToken} /> };
}

function PageCaptcha({ onChange }: { onChange: (captchaToken: string) => void }) {
  const { siteKey } = useFormCaptcha();
  return siteKey && <ConsoleCaptcha siteKey={siteKey} onChange={onChange} />;
}
