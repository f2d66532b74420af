/*
 * Checks which characters of a header value are kept, encoded or dropped.
 */
import { expect, test } from 'vitest';
import { applyHeaders } from './sessionHeaders';

// `encodeURIComponent` throws on half a surrogate pair, so that goes first.
test.each([
  ['2.10 (5)+é~%', '2.10 (5)+é~%'],
  ['2.1–β\n', '2.1%E2%80%93%CE%B2%0A'],
  ['Luis\u0007\x7f', 'Luis%07%7F'],
  ['phone \ud83d\ude00\ud83d', 'phone %F0%9F%98%80'],
])('the version %j goes out as %j', (version, sent) => {
  expect(applyHeaders({ 'X-Tav-App-Ver': version }).get('X-Tav-App-Ver')).toBe(sent);
});
