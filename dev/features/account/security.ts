/*
 * Sample sign-in data: a password date, three devices and what the deletion of the account
 * requires. The list is built while the module loads, which works because the device function
 * below is hoisted.
 */
import type { TrustedDevice, TrustedDevicesInfo } from '../../../src/features/account/api/securityCenterApi';

/** Where the signed-in person has signed in, and how. */
export const security = {
  info: {
    is2FAEnabled: true,
    passwordChangedLastTime: '03/14/2026',
    devices: [
      device('phone', 'Android', 'Pixel 6a, Chrome 138', { isCurrentLoggedInDevice: true }),
      device('tablet', 'iOS', 'iPad, Safari 18'),
      device('office', 'Desktop', 'Windows 11, Edge 139', { sourceSystem: 'console' }),
    ],
  } as TrustedDevicesInfo,
  /** An account with an e-mail address goes only after a code. */
  deletion: { canDeleteAccount: true, isEmailPresent: true },
};

function device(
  deviceId: string,
  deviceType: string,
  deviceNameAndBrowserVersion: string,
  more: Partial<TrustedDevice> = {},
): TrustedDevice {
  // The fields in `more` come last, so they win over the defaults: "office" gets the source system
  // "console", the other two keep "mobile".
  return {
    deviceId,
    deviceType,
    deviceNameAndBrowserVersion,
    loggedInAtFirstTime: '01/09/2026',
    loggedInAtLastTime: '05/02/2026',
    isCurrentLoggedInDevice: false,
    sessionId: `session-${deviceId}`,
    sourceSystem: 'mobile',
    ...more,
  };
}
