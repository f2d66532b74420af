import { beforeEach } from 'vitest';
import { cleanup } from 'vitest-browser-react';

/** Tests share a browser, in any order. The last one's screen goes first: then it stores what it hasn't yet. */
beforeEach(async () => {
  await cleanup();
  localStorage.clear();
  sessionStorage.clear();
});
