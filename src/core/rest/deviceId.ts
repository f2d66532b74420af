import { readCookie, writeCookie } from '../storage/cookies';
import { appKeyValueStore } from '../storage/keyValueStores';
import { generateRequestId } from './generateRequestId';

const COOKIE = 'DeviceID';
const DAYS = 3650;
/** A page prolongs the cookie only after this time: the first call to the server waits until the id has been read. */
const PROLONG_MS = 3000;

let known: string | undefined;

/** The id by which the server knows this device. It is read once: a phone takes long to look at its cookies. */
export function getDeviceId() {
  known ??= readDeviceId();
  return known;
}

function readDeviceId() {
  const keptId = readCookie(COOKIE) || appKeyValueStore.get(COOKIE);
  const deviceId = keptId || generateRequestId();
  if (keptId) setTimeout(() => keepDeviceId(deviceId), PROLONG_MS);
  else keepDeviceId(deviceId);
  return deviceId;
}

/** Keeps the id in a cookie. On an http page the browser refuses that, and the id goes to the page's storage. */
function keepDeviceId(deviceId: string) {
  const options = { maxAgeSeconds: DAYS * 24 * 60 * 60, sameSite: 'None', secure: true } as const;
  writeCookie(COOKIE, deviceId, options);
  writeCookie(COOKIE, deviceId, { ...options, path: '/tavrin/' });
  if (!readCookie(COOKIE)) appKeyValueStore.set(COOKIE, deviceId);
}
