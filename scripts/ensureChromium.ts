/*
 * Looks for a Chromium, installs one if there is none, and prints its path, or that Playwright's
 * own will serve.
 */
import { ensureChromium } from './chromium';

console.warn(`Chromium: ${ensureChromium() ?? "Playwright's own"}`);
