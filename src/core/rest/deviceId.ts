import { readCookie, writeCookie } from '../storage/cookies';
import { appKeyValueStore } from '../storage/keyValueStores';
import { generateRequestId } from './generateRequestId';

const COOKIE = 'DeviceID';
const DAYS = 3650;

let known: string | undefined;

/** The id by which the server knows this device. It is read once: a phone takes long to look at its cookies. */
export function getDeviceId() {
  known ??= readDeviceId();
  return known;
}

/**
 * Each page prolongs the cookie that keeps the id. On an http page the browser refuses this cookie, and the id stays in
 * the page's storage.
 */
function readDeviceId() {
  const deviceId = readCookie(COOKIE) || appKeyValueStore.get(COOKIE) || generateRequestId();
  const options = { maxAgeSeconds: DAYS * 24 * 60 * 60, sameSite: 'None', secure: true } as const;
  writeCookie(COOKIE, deviceId, options);
  writeCookie(COOKIE, deviceId, { ...options, path: '/tavrin/' });
  if (!readCookie(COOKIE)) appKeyValueStore.set(COOKIE, deviceId);
  return deviceId;
}
