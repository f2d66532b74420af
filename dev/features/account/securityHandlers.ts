import { HttpResponse } from 'msw';
import { findCaller, type HandlerSet, rest } from '../../api/rest';

/** The devices and sign-ins of the person, and the end of the account. */
export const securityHandlers: HandlerSet = (records) => {
  const { security } = records;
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
    rest.get('authentication/user/activeSocialLogin', () =>
      HttpResponse.json({ record: security.socialLogins }),
    ),
    rest.get('authentication/user/unlinkSocialLogin', () => {
      security.socialLogins = {};
      return HttpResponse.json({});
    }),
    rest.post('user/triggerDeletionFlow', () => HttpResponse.json(security.deletion)),
    rest.delete('user/', ({ request }) => {
      findCaller(records, request).account = 'locked';
      return HttpResponse.json({});
    }),
  ];
};
