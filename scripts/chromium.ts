import { execFileSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The first one has no window to draw: with it, tests take two thirds of the time. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

/** The Chromium that tests, journeys and benchmarks drive: `CHROMIUM_PATH`, else one on PATH, else none. */
export function findChromium(): string | undefined {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const folders = (process.env.PATH ?? '').split(delimiter);
  return NAMES.flatMap((name) => folders.map((folder) => join(folder, name))).find(isExecutable);
}

/** As `findChromium`, but gets one when there is none: Debian's package where that works, else Playwright's. */
export function ensureChromium(): string | undefined {
  const found = findChromium();
  if (found) return found;
  const run = (command: string, ...args: string[]) => execFileSync(command, args, { stdio: 'inherit' });
  try {
    run('apt-get', 'update', '-q');
    run('apt-get', 'install', '-yq', 'chromium-headless-shell', 'fonts-noto-core');
  } catch {
    const install = (...options: string[]) => run('npx', 'playwright', 'install', ...options, 'chromium');
    try {
      install('--with-deps');
    } catch {
      // Only an administrator may add the libraries that it needs. They may be there already.
      install();
    }
  }
  return findChromium();
}

function isExecutable(file: string) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
