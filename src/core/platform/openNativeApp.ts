import { isEAHost, isIOS, isMobileDevice, isUATHost } from './platform';

const NON_PRODUCTION_HOSTS = ['localhost', ...(import.meta.env.VITE_NON_PRODUCTION_HOSTS ?? '').split(',')]
  .map((host: string) => host.trim())
  .filter(Boolean);

const STORE_PAGES: { apple?: string; google?: string } = {
  apple: import.meta.env.VITE_APP_STORE_URL,
  google: import.meta.env.VITE_GOOGLE_PLAY_URL,
};

/** An app that opens takes less time than this to cover the page. */
const APP_START_MS = 2000;

/** Leaves the page for a place inside the app ("login"), or for the app's store page when no app opens. */
export function openNativeApp(path: string) {
  location.assign(`${findAppScheme()}://${path}`);
  setTimeout(() => {
    const storePage = isIOS() ? STORE_PAGES.apple : STORE_PAGES.google;
    if (document.visibilityState === 'visible' && isMobileDevice() && storePage) location.assign(storePage);
  }, APP_START_MS);
}

/** Each environment has an app of its own. */
export function findAppScheme(host = location.host) {
  if (isEAHost(host)) return 'tavrinea';
  if (isUATHost(host)) return 'tavrinuat';
  return isProductionHost(host) ? 'tavrin' : 'tavrinstage';
}

export function isProductionHost(host = location.host) {
  return !NON_PRODUCTION_HOSTS.some((name) => host.includes(name));
}
