import react from '@vitejs/plugin-react';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { appPlugins } from './scripts/appPlugins.ts';
import { findChromium } from './scripts/chromium.ts';
import { listLibraries } from './scripts/listLibraries.ts';

/** Plain functions are tested in Node; what needs a page, a window or styles says so in its name. */
const BROWSER_TESTS = '{src,dev}/**/*.browser.test.ts';

/** Enough that no tab gets too many files, few enough that they don't get in each other's way. */
const WORKERS = 4;

/**
 * A browser on a busy machine can stall for longer than any sensible wait: that says nothing about the code, and a real
 * fault fails the second time as well.
 */
const BROWSER_RETRIES = 1;

export default defineConfig({
  test: {
    projects: [
      {
        plugins: [appPlugins()],
        test: {
          name: 'functions',
          maxWorkers: WORKERS,
          include: ['{src,dev,scripts}/**/*.test.ts'],
          exclude: [BROWSER_TESTS],
          testTimeout: 60_000,
        },
      },
      {
        plugins: [react(), appPlugins()],
        // Apart from the development host's: each would throw away what the other one has prepared.
        cacheDir: 'node_modules/.vite/tests',
        optimizeDeps: {
          include: listLibraries(),
          entries: ['{src,dev}/**/*.{ts,tsx}', '!dev/{server/**,start.ts}'],
        },
        test: {
          name: 'screens',
          maxWorkers: WORKERS,
          include: ['{src,dev}/**/*.test.tsx', BROWSER_TESTS],
          setupFiles: 'dev/api/emptyStorage.ts',
          // A busy machine takes longer than the usual second to draw a page, and than fifteen for a whole test.
          testTimeout: 60_000,
          expect: { poll: { timeout: 15_000 } },
          retry: BROWSER_RETRIES,
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            viewport: { width: 390, height: 844 },
            provider: playwright({
              launchOptions: { executablePath: findChromium(), args: ['--js-flags=--expose-gc'] },
            }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
      {
        test: {
          name: 'journeys',
          include: ['tests/**/*.test.ts'],
          globalSetup: 'tests/buildPages.ts',
          testTimeout: 60_000,
          expect: { poll: { timeout: 10_000 } },
          retry: BROWSER_RETRIES,
        },
      },
    ],
  },
});
