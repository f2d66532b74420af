import { addScript } from '../../../../core/platform/addScript';

interface CaptchaLibrary {
  ready(callback: () => void): void;
  /** Gives the id of the captcha. */
  render(element: Element, options: CaptchaOptions): number;
  reset(id: number): void;
}

interface CaptchaOptions {
  sitekey: string;
  callback: (captchaToken: string) => void;
  'expired-callback': () => void;
}

declare global {
  interface Window {
    grecaptcha?: CaptchaLibrary;
  }
}

const SCRIPT_URL =
  import.meta.env.VITE_CAPTCHA_SCRIPT_URL ?? 'https://www.google.com/recaptcha/api.js?render=explicit';

let loading: Promise<CaptchaLibrary> | undefined;

/** The library that draws captchas in a page. Fails when it can't be fetched; the next call tries anew. */
export function loadCaptchaLibrary() {
  loading ??= load().catch((error) => {
    loading = undefined;
    throw error;
  });
  return loading;
}

async function load() {
  if (!window.grecaptcha) await addScript(SCRIPT_URL);
  const library = window.grecaptcha;
  if (!library) throw new Error('The captcha script brought no library');
  await new Promise<void>((resolve) => library.ready(resolve));
  return library;
}
