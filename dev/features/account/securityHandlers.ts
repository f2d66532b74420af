/*
 * Answers requests about devices, social sign-in and account deletion from the shared records.
 * Removing a device and logging out both shorten the same list, so a later request for the devices
 * shows the change.
 */
import { HttpResponse } from 'msw';
import { findCaller, type HandlerSet, rest } from '../../api/rest';

/** The devices and sign-ins of the person, and the end of the account. */
export const securityHandlers: HandlerSet = (records) => {
  const { security } = records;
  // Puts a filtered copy in place of the list. If no device matches, the list keeps its entries
  // and the answer is the same empty object.
  const dropDevice = (isDropped: (device: { deviceId: string; sessionId: string }) => boolean) => {
    security.info.devices = security.info.devices.filter((device) => !isDropped(device));
    return HttpResponse.json({});
  };

  return [
    rest.get('user/trustedDevices', () => HttpResponse.json({ record: security.info })),
    rest.delete('user/trustedDevice', ({ request }) => {
      const deviceId = new URL(request.url).searchParams.get('deviceId');
      return dropDevice((device) => device.deviceId === deviceId);
    }),
    rest.get('authentication/logout', ({ request }) =>
      dropDevice(({ sessionId }) => sessionId === request.headers.get('sessionId')),
    ),
    // The last sign-in through each provider.
    rest.get('authentication/user/activeSocialLogin', ({ request }) => {
      // The default steps in when `idpType` is undefined, which is the value that unlinking sets.
      const { idpType = 'Tavrin' } = findCaller(records, request);
      return HttpResponse.json({ record: { [idpType]: '2026-04-28T15:30:00Z' } });
    }),
    rest.get('authentication/user/unlinkSocialLogin', ({ request }) => {
      findCaller(records, request).idpType = undefined;
      return HttpResponse.json({});
    }),
    rest.post('user/triggerDeletionFlow', () => HttpResponse.json(security.deletion)),
    rest.delete('user/', ({ request }) => {
      // Only marks the account; the device list stays as it is.
      findCaller(records, request).account = 'locked';
      return HttpResponse.json({});
    }),
  ];
};
