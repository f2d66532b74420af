import { beforeEach } from 'vitest';
import { cleanup } from 'vitest-browser-react';
import { forgetRenewals } from '../../src/core/session/renewals';

// Pages of earlier test files keep thousands of files open, and much memory, until the browser collects its garbage. Left to
// itself, it may do so too late.
globalThis.gc?.();

/** Tests share a browser's storage. The last test's screen goes before that is emptied: as it goes, it still stores something. */
beforeEach(async () => {
  await cleanup();
  localStorage.clear();
  sessionStorage.clear();
  forgetRenewals();
});
