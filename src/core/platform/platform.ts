/**
 * Tells the device from the browser's user agent, and the deployment from a host name.
 */
export enum Platform {
  Android = 'Android',
  iOS = 'iOS',
  Console = 'Console',
}

export enum Environment {
  Production = 'production',
  EA = 'ea',
  UAT = 'uat',
}

export const isAndroid = () => /android/i.test(navigator.userAgent);
export const isIOS = () => /iphone|ipad|ipod/i.test(navigator.userAgent);
export const isMobileDevice = () => isAndroid() || isIOS();

export function getPlatform() {
  if (isAndroid()) return Platform.Android;
  return isIOS() ? Platform.iOS : Platform.Console;
}

/**
 * Further labels may stand in between: `ea.enterprise` fits, and so does `ea.uat.enterprise`.
 */
export const isEAHost = (host = location.host) => /ea(\..*)?\.enterprise/.test(host);
export const isUATHost = (host = location.host) => /uat(\..*)?\.enterprise/.test(host);

/** The deployment that a host or an API address belongs to. */
export function getEnvironment(host?: string) {
  // EA goes first, because a host such as `ea.uat.enterprise.example` fits both patterns. Without
  // a host, both checks take the page's own.
  if (isEAHost(host)) return Environment.EA;
  return isUATHost(host) ? Environment.UAT : Environment.Production;
}
