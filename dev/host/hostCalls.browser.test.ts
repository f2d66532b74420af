/*
 * Checks the offered calls against the real globals: a new global that no group calls fails the
 * first test.
 */
import { expect, test } from 'vitest';
import { globals } from '../../src/shell/globals';
import { HOST_CALLS, parseCall } from './hostCalls';

test('offers every global that can be called with plain values', () => {
  const offered = HOST_CALLS.flatMap(({ calls }) => calls).map((call) => parseCall(call).name);
  expect(Object.keys(globals).filter((name) => !offered.includes(name))).toEqual([
    'listenToEvents',
    'INTEGRATION_EVENTS',
  ]);
});

// In the last text, the greedy pattern takes `); alert(` for the arguments, which isn't JSON.
test.each(['alert(1)', 'newsfeedRenderFeed(alert(1))', 'newsfeedRenderFeed(); alert()'])(
  'an address cannot run %s',
  (call) => {
    expect(() => parseCall(call)).toThrow();
  },
);
