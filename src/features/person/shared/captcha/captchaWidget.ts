import { loadCaptchaLibrary } from './loadCaptchaLibrary';

let shown: { element: Element; id: number } | undefined;

/** Draws a captcha. `onChange` receives its token, and the empty text when that has expired. */
export async function drawCaptchaWidget(
  element: Element,
  siteKey: string,
  onChange: (captchaToken: string) => void,
) {
  const library = await loadCaptchaLibrary();
  if (!element.isConnected) return;
  const options = { sitekey: siteKey, callback: onChange, 'expired-callback': () => onChange('') };
  shown = { element, id: library.render(element, options) };
}

/** Has the person solve the page's captcha anew, if it shows one: a token serves once. */
export function resetCaptchaWidget() {
  if (shown?.element.isConnected) window.grecaptcha?.reset(shown.id);
}
