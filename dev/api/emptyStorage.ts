import { beforeEach } from 'vitest';
import { cleanup } from 'vitest-browser-react';
import { forgetRenewals } from '../../src/core/session/renewals';

// The pages of earlier test files hold thousands of open files and much memory until the tab sweeps, which may be too late.
globalThis.gc?.();

/** Tests share a browser, in any order. The last one's screen goes first: then it stores what it hasn't yet. */
beforeEach(async () => {
  await cleanup();
  localStorage.clear();
  sessionStorage.clear();
  forgetRenewals();
});
