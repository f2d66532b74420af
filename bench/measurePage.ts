import { setTimeout as wait } from 'node:timers/promises';
import type { Browser, CDPSession } from 'playwright';
import { openTab, type Tab } from './openTab';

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
export const LOOK_MS = 4000;

/**
 * Opens the page on a slow phone until the text shows: with an empty cache, or with what the page before has left there, and
 * then once more.
 */
export async function measurePage(browser: Browser, url: string, text: string, urlBefore?: string) {
  const devTools = await browser.newBrowserCDPSession();
  const { browserContextId } = await devTools.send('Target.createBrowserContext');
  if (urlBefore) {
    const tab = await openTab(devTools, browserContextId);
    await playSlowPhone(tab);
    const { atRest } = await tab.goTo(urlBefore);
    await atRest;
    await wait(LOOK_MS);
    await tab.close();
  }
  const first = await openSlowly(await openTab(devTools, browserContextId), url, text);
  const later = await openSlowly(await openTab(devTools, browserContextId), url, text);
  await devTools.send('Target.disposeBrowserContext', { browserContextId });
  return { first, later };
}

async function openSlowly(tab: Tab, url: string, text: string): Promise<Measurement> {
  await playSlowPhone(tab);
  let bytes = 0;
  tab.messages.on('Network.loadingFinished', ({ encodedDataLength }) => {
    bytes += encodedDataLength;
  });
  const source = `(${watchForText})(${JSON.stringify(text)})`;
  await tab.send('Page.addScriptToEvaluateOnNewDocument', { source });
  const { atRest } = await tab.goTo(url);
  const { result, exceptionDetails } = await tab.send('Runtime.evaluate', {
    expression: 'shownAt',
    awaitPromise: true,
  });
  if (exceptionDetails) throw new Error(exceptionDetails.exception?.description);
  const measurement = { milliseconds: result.value, bytes };
  // What loads after the first drawing is in the cache, too, when people come back.
  await atRest;
  await tab.close();
  return measurement;
}

export async function playSlowPhone(devTools: Pick<CDPSession, 'send'>) {
  await devTools.send('Network.enable');
  await devTools.send('Network.emulateNetworkConditions', SLOW_NETWORK);
  await devTools.send('Emulation.setCPUThrottlingRate', SLOW_PHONE);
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
