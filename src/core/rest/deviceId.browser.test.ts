import { expect, test, vi } from 'vitest';
import { getDeviceId } from './deviceId';

test('a device keeps its id where the browser refuses the cookie', () => {
  const readCookies = vi.spyOn(document, 'cookie', 'get').mockReturnValue('');
  expect(getDeviceId()).toBe(getDeviceId());
  readCookies.mockRestore();
});
