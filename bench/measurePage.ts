import type { Browser, BrowserContext } from 'playwright';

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

/** Opens the page on a slow phone until the text shows: with an empty cache, and once more with what that has left. */
export async function measurePage(browser: Browser, url: string, text: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const first = await openSlowly(context, url, text);
  const later = await openSlowly(context, url, text);
  await context.close();
  return { first, later };
}

async function openSlowly(context: BrowserContext, url: string, text: string): Promise<Measurement> {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Network.enable');
  await devTools.send('Network.emulateNetworkConditions', SLOW_NETWORK);
  await devTools.send('Emulation.setCPUThrottlingRate', SLOW_PHONE);

  let bytes = 0;
  devTools.on('Network.loadingFinished', ({ encodedDataLength }) => {
    bytes += encodedDataLength;
  });

  await page.addInitScript(watchForText, text);
  await page.goto(url, { waitUntil: 'commit' });
  const milliseconds = await page.evaluate(() => (window as unknown as { shownAt: Promise<number> }).shownAt);
  const measurement = { milliseconds, bytes };
  // What loads after the first drawing is in the cache, too, when people come back.
  await page.waitForLoadState('networkidle');
  await page.close();
  return measurement;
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
