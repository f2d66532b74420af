import { readCookie, writeCookie } from '../storage/cookies';
import { generateRequestId } from './generateRequestId';

const COOKIE = 'DeviceID';
const DAYS = 3650;

/** The id by which the server knows this device. Each call prolongs the cookie that keeps it. */
export function getDeviceId() {
  const deviceId = readCookie(COOKIE) || generateRequestId();
  const options = { maxAgeSeconds: DAYS * 24 * 60 * 60, sameSite: 'None', secure: true } as const;
  writeCookie(COOKIE, deviceId, options);
  writeCookie(COOKIE, deviceId, { ...options, path: '/tavrin/' });
  return deviceId;
}
