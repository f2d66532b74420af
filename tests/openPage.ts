import { type Browser, type BrowserContextOptions, chromium } from 'playwright';
import { afterAll, expect, onTestFinished } from 'vitest';
import { answerAtRandom } from '../dev/api/answerAtRandom';
import { parseConditions } from '../dev/api/conditions';
import { serveBuild } from '../dev/server/serveBuild';
import { findChromium } from '../scripts/chromium';
import { listForbiddenHeaders } from './listForbiddenHeaders';

interface RaisedEvent {
  name: string;
  detail: unknown;
}

let browser: Promise<Browser> | undefined;

/** One that dies, or doesn't start, makes room for the next: a test's second try needs it. */
function launchBrowser() {
  const forget = () => {
    browser = undefined;
  };
  const launched = chromium.launch({ executablePath: findChromium() });
  launched.then((started) => started.on('disconnected', forget), forget);
  return launched;
}

/**
 * Opens a built host page on a phone, as the app does. The address says what the app passes:
 *
 *   const { page, api, events, errors } = await openPage('index.html?locale=he_IL&api=500@newsfeed');
 *   api.conditions = [];
 *
 * `events` and `errors` grow while the page lives: every integration event, and what the console reports. Loading all
 * texts of a language is an error, too: a person would wait for a key that the build hasn't found in the code.
 */
export async function openPage(address: string, more?: BrowserContextOptions) {
  browser ??= launchBrowser();
  const server = await serveBuild();
  answerAtRandom(server.api);
  const url = new URL(address, server.address);
  server.api.conditions = parseConditions(url.searchParams.get('api') ?? '');
  const context = await (await browser).newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    // That of the stand-in's company: at night, UTC has another day already.
    timezoneId: 'America/New_York',
    // A dialog that is still fading would answer to the name of a button behind it.
    reducedMotion: 'reduce',
    ...more,
  });
  const errors: string[] = [];
  onTestFinished(async () => {
    // A call may still be on its way.
    for (const open of context.pages()) await open.unrouteAll({ behavior: 'ignoreErrors' });
    await context.close();
    server.close();
    // The browser reports what the policy of the page forbids.
    expect(errors.filter((error) => error.includes('Content Security Policy'))).toEqual([]);
    expect(server.api.requests.flatMap(listForbiddenHeaders)).toEqual([]);
  });

  // Sooner than the test's own time is up: then the failure names the element.
  context.setDefaultTimeout(40_000);
  const page = await context.newPage();
  const events: RaisedEvent[] = [];
  await page.exposeFunction('receiveEvent', (name: string, detail: unknown) => events.push({ name, detail }));
  page.on('pageerror', (error) => errors.push(error.message));
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  page.on(
    'request',
    (request) => request.url().includes('all-texts-') && errors.push('All texts were loaded'),
  );
  await page.goto(url.href);
  return { page, api: server.api, events, errors };
}

afterAll(async () => {
  await (await browser)?.close();
  browser = undefined;
});
