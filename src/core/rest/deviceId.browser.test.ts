import { expect, test, vi } from 'vitest';

test('a device keeps its id where the browser refuses the cookie', async () => {
  const readCookies = vi.spyOn(document, 'cookie', 'get').mockReturnValue('');
  const openPage = async () => {
    vi.resetModules();
    return (await import('./deviceId')).getDeviceId();
  };
  expect(await openPage()).toBe(await openPage());
  readCookies.mockRestore();
});
