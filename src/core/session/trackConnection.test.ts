/*
 * Plays losses and answers against a connection on a fake clock, which moves `Date.now()` too, to
 * pin down when an answer counts as its return.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { trackConnection } from './trackConnection';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A call that gets through, and on whose answer another one is made that gets lost. */
function loseWithAnswer(connection: ReturnType<typeof trackConnection>) {
  vi.advanceTimersByTime(300);
  const isBack = connection.isBack(Date.now());
  if (isBack) connection.lose();
  return isBack;
}

test('calls that get through don’t start lost ones again without end', () => {
  const connection = trackConnection();
  connection.lose();
  // 200 rounds of 300 ms make a minute. A round that counts as back loses the connection again, so
  // each result depends on the ones before.
  const rounds = Array.from({ length: 200 }, () => loseWithAnswer(connection));
  expect(rounds[0]).toBe(true);
  expect(rounds.filter(Boolean).length).toBeLessThan(8);
});

test('a connection that was steady is back with the first call', () => {
  const connection = trackConnection();
  connection.lose();
  // Both answers come 300 ms after a loss, but the second loss follows the first too closely.
  expect([loseWithAnswer(connection), loseWithAnswer(connection)]).toEqual([true, false]);
  vi.advanceTimersByTime(2000);
  expect(connection.isBack(Date.now())).toBe(true);
  // After 20 steady seconds, 300 ms are enough again.
  vi.advanceTimersByTime(20_000);
  connection.lose();
  expect(loseWithAnswer(connection)).toBe(true);
});
