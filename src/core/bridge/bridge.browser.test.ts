import { expect, test, vi } from 'vitest';
import { dispatchIntegrationEvent, listenToEvents } from './bridge';

test('handlers get the detail, run before the raise returns, and end only with their own registration', () => {
  const handler = vi.fn();
  const stopFirst = listenToEvents({ 'global:unmount': handler });
  const stopSecond = listenToEvents({ 'global:unmount': handler, 'global:reload': handler });

  dispatchIntegrationEvent('global:unmount', true);
  expect(handler.mock.calls).toEqual([[true], [true]]);

  stopFirst();
  stopFirst();
  dispatchIntegrationEvent('global:reload');
  expect(handler.mock.calls.slice(2)).toEqual([[null]]);

  stopSecond();
  dispatchIntegrationEvent('global:reload');
  expect(handler).toHaveBeenCalledTimes(3);
});
