import type { Browser } from 'playwright';
import { SUPPORTED_LANGUAGES } from '../src/i18n/languages';

export interface Measurement {
  /** From opening the page until the text is painted. */
  milliseconds: number;
  /** What came over the network until then, compressed. */
  scriptBytes: number;
  textBytes: number;
  otherBytes: number;
}

const SLOW_PHONE = { rate: 4 };
const SLOW_NETWORK = {
  offline: false,
  latency: 150,
  downloadThroughput: 1_600_000 / 8,
  uploadThroughput: 750_000 / 8,
};

/** Opens the page on a slow phone with an empty cache and waits until the text shows. */
export async function measurePage(browser: Browser, url: string, text: string): Promise<Measurement> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Network.enable');
  await devTools.send('Network.emulateNetworkConditions', SLOW_NETWORK);
  await devTools.send('Emulation.setCPUThrottlingRate', SLOW_PHONE);

  const bytes = { scriptBytes: 0, textBytes: 0, otherBytes: 0 };
  const kinds = new Map<string, keyof typeof bytes>();
  devTools.on('Network.responseReceived', ({ requestId, type, response }) => {
    const script = isTexts(response.url) ? 'textBytes' : 'scriptBytes';
    kinds.set(requestId, type === 'Script' ? script : 'otherBytes');
  });
  devTools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    bytes[kinds.get(requestId) ?? 'otherBytes'] += encodedDataLength;
  });

  await page.addInitScript(watchForText, text);
  await page.goto(url, { waitUntil: 'commit' });
  const milliseconds = await page.evaluate(() => (window as unknown as { shownAt: Promise<number> }).shownAt);
  await context.close();
  return { milliseconds, ...bytes };
}

/** The texts of a locale, and the words of its dates, come as scripts that are named after it. */
function isTexts(url: string) {
  const [, name = ''] = /assets\/(\w+)-/.exec(url) ?? [];
  return SUPPORTED_LANGUAGES.includes(name);
}

/** Runs in the page, before anything else. */
function watchForText(text: string) {
  const shownAt = new Promise<number>((resolve) => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('#app')?.textContent?.includes(text)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
    }).observe(document, { childList: true, subtree: true, characterData: true });
  });
  Object.assign(window, { shownAt });
}
