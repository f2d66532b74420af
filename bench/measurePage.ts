import type { Browser, BrowserContext, Page } from 'playwright';

export interface Measurement {
  /** From opening the page until the text is painted. */
  milliseconds: number;
  /** What came over the network until then, compressed. */
  bytes: number;
}

export const SLOW_PHONE = { rate: 4 };
const SLOW_NETWORK = {
  offline: false,
  latency: 150,
  downloadThroughput: 1_600_000 / 8,
  uploadThroughput: 750_000 / 8,
};

/** So long people look at a page before they tap. Meanwhile it brings what they need next. */
const LOOK_MS = 4000;

/**
 * Opens the page on a slow phone until the text shows: with an empty cache, or with what the page before has left there, and
 * then once more.
 */
export async function measurePage(browser: Browser, url: string, text: string, urlBefore?: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  if (urlBefore) {
    const page = await context.newPage();
    await playSlowPhone(page);
    await lookAt(page, urlBefore);
    await page.close();
  }
  // What loads after the first drawing is in the cache, too, when people come back.
  const first = await openSlowly(context, url, text, 'networkidle');
  const later = await openSlowly(context, url, text, 'load');
  await context.close();
  return { first, later };
}

async function openSlowly(
  context: BrowserContext,
  url: string,
  text: string,
  end: 'load' | 'networkidle',
): Promise<Measurement> {
  const page = await context.newPage();
  const devTools = await playSlowPhone(page);
  let bytes = 0;
  devTools.on('Network.loadingFinished', ({ encodedDataLength }) => {
    bytes += encodedDataLength;
  });

  await page.addInitScript(watchForText, text);
  await page.goto(url, { waitUntil: 'commit' });
  const milliseconds = await page.evaluate(() => (window as unknown as { shownAt: Promise<number> }).shownAt);
  const measurement = { milliseconds, bytes };
  await page.waitForLoadState(end);
  await page.close();
  return measurement;
}

/** Opens a page, and leaves it alone for a while once it stands. */
export async function lookAt(page: Page, url: string) {
  await page.goto(url, { waitUntil: 'networkidle' });
  await page.waitForTimeout(LOOK_MS);
}

export async function playSlowPhone(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Network.enable');
  await devTools.send('Network.emulateNetworkConditions', SLOW_NETWORK);
  await devTools.send('Emulation.setCPUThrottlingRate', SLOW_PHONE);
  return devTools;
}

/** Runs in the page, before anything else. */
function watchForText(text: string) {
  const shownAt = new Promise<number>((resolve, reject) => {
    setTimeout(() => reject(new Error(`"${text}" never shows`)), 60_000);
    new MutationObserver((_, observer) => {
      if (!document.querySelector('#app')?.textContent?.includes(text)) return;
      observer.disconnect();
      // Right after the frame: what the page goes on to do keeps nobody waiting.
      requestAnimationFrame(() =>
        scheduler.postTask(() => resolve(performance.now()), { priority: 'user-blocking' }),
      );
    }).observe(document, { childList: true, subtree: true, characterData: true });
  });
  Object.assign(window, { shownAt });
}
