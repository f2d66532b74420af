/*
 * Checks the bridge on the real document: what is raised through dispatchIntegrationEvent comes
 * back through listenToEvents, and reportException shows what a host can read of an error.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { dispatchIntegrationEvent, listenToEvents, reportException } from './bridge';

test('handlers get the detail, run before the raise returns, and end only with their own registration', () => {
  const handler = vi.fn();
  const stopFirst = listenToEvents({ 'global:unmount': handler });
  const stopSecond = listenToEvents({ 'global:unmount': handler, 'global:reload': handler });

  dispatchIntegrationEvent('global:unmount', true);
  expect(handler.mock.calls).toEqual([[true], [true]]);

  stopFirst();
  // Stopping twice does no harm: a controller that is aborted already does nothing more.
  stopFirst();
  dispatchIntegrationEvent('global:reload');
  // The first two calls are from before. An event without a detail hands its listeners null, not
  // undefined.
  expect(handler.mock.calls.slice(2)).toEqual([[null]]);

  stopSecond();
  dispatchIntegrationEvent('global:reload');
  expect(handler).toHaveBeenCalledTimes(3);
});

test('an exception reaches the host as it is, and says in JSON what has happened', () => {
  const handler = vi.fn();
  // The function that stops listening serves as cleanup, even when an expectation fails.
  onTestFinished(listenToEvents({ 'global:onError': handler }));
  const error = Object.assign(new TypeError('Not a function'), { file: 'feed.js' });
  reportException(error);
  const [report] = handler.mock.calls[0] ?? [];
  expect(report.error).toBe(error);
  const { name, message, stack } = error;
  expect(JSON.parse(JSON.stringify(report)).error).toEqual({ name, message, stack, file: 'feed.js' });
});
