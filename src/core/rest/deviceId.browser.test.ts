/*
 * Checks that the device id survives new pages without a usable cookie.
 */
import { expect, test, vi } from 'vitest';

test('a device keeps its id where the browser refuses the cookie', async () => {
  const readCookies = vi.spyOn(document, 'cookie', 'get').mockReturnValue('');
  // Resetting the modules drops the remembered id, so the second import must find it in storage.
  const openPage = async () => {
    vi.resetModules();
    return (await import('./deviceId')).getDeviceId();
  };
  expect(await openPage()).toBe(await openPage());
  readCookies.mockRestore();
});

test('a cookie that nobody can read is passed over', async () => {
  // The escape sequence is cut off, so `decodeURIComponent` would throw on it.
  const readCookies = vi.spyOn(document, 'cookie', 'get').mockReturnValue('DeviceID=%E0%A4%A');
  vi.resetModules();
  expect((await import('./deviceId')).getDeviceId()).toMatch(/^[\w-]{10,}$/);
  readCookies.mockRestore();
});
