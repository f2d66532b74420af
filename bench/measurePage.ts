import { setTimeout as wait } from 'node:timers/promises';
import type { Browser } from 'playwright';
import { openTab, type Tab } from './openTab';
import type { BenchPage } from './pages';
import { playSlowPhone, type SlowDown } from './slowPhone';

export interface Measurement {
  /** From opening the page until the text is painted. */
  milliseconds: number;
  /** What came over the network until then, compressed. */
  bytes: number;
}

/** So long people look at a page before they tap. Meanwhile it brings what they need next. */
export const LOOK_MS = 4000;

/**
 * Opens the page on a slow phone until the text shows: with an empty cache, or with what the page before has left there, and
 * then once more.
 */
export async function measurePage(browser: Browser, slowDown: SlowDown, root: string, page: BenchPage) {
  const devTools = await browser.newBrowserCDPSession();
  const { browserContextId } = await devTools.send('Target.createBrowserContext');
  const openSlowTab = async () => {
    const tab = await openTab(devTools, browserContextId);
    await playSlowPhone(tab, slowDown);
    return tab;
  };
  if (page.before) {
    const tab = await openSlowTab();
    const { atRest } = await tab.goTo(root + page.before);
    await atRest;
    await wait(LOOK_MS);
    await tab.close();
  }
  const first = await open(await openSlowTab(), root + page.address, page.text);
  const later = await open(await openSlowTab(), root + page.address, page.text);
  await devTools.send('Target.disposeBrowserContext', { browserContextId });
  return { first, later };
}

async function open(tab: Tab, url: string, text: string): Promise<Measurement> {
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
