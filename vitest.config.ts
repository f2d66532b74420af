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

/** Says when the stand-in API answers: a run with the same seed meets the same moments. */
process.env.ANSWER_SEED ??= String(Math.floor(Math.random() * 1_000_000));
const provide = { answerSeed: Number(process.env.ANSWER_SEED) };
console.warn(`Answers come at random: ANSWER_SEED=${provide.answerSeed}`);

export default defineConfig({
  test: {
    projects: [
      {
        plugins: [appPlugins()],
        test: {
          name: 'functions',
          maxWorkers: WORKERS,
          include: ['{src,dev}/**/*.test.ts', 'scripts/**/*.test.{ts,tsx}'],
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
          // A busy machine may hand over a click so soon after the last one that it passes for a double tap.
          retry: process.env.CI ? 1 : 0,
          provide,
          browser: {
            enabled: true,
            headless: true,
            connectTimeout: 120_000,
            screenshotFailures: false,
            viewport: { width: 390, height: 844 },
            provider: playwright({
              actionTimeout: 15_000,
              // A dialog that is still fading would answer to the name of a button behind it.
              contextOptions: { reducedMotion: 'reduce' },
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
          maxWorkers: WORKERS,
          testTimeout: 120_000,
          expect: { poll: { timeout: 20_000 } },
          // A journey has a browser, a server and a page to itself: on a busy machine, one may stall.
          retry: 1,
          provide,
        },
      },
    ],
  },
});
