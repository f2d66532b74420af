import type { Page } from 'playwright';
import type { Tap } from './taps';

export interface Reaction {
  /** From the touch to the end of the first frame that shows a change. */
  milliseconds: number;
  /** Of all until the page has come to rest, in milliseconds. */
  longestFrame: number;
}

/** Taps as a person does, and sees what happens on the screen. */
export async function measureTap(page: Page, { act, shows }: Tap, time: number) {
  await page.evaluate(watchReaction, shows);
  await act(page, time);
  return page.evaluate(() => (window as unknown as { reaction: Promise<Reaction> }).reaction);
}

/** Runs in the page, and goes on while somebody taps. */
function watchReaction(shows: string) {
  const touch = { at: 0 };
  for (const type of ['pointerdown', 'keydown']) {
    addEventListener(
      type,
      ({ timeStamp }) => {
        touch.at ||= timeStamp;
      },
      { capture: true, once: true },
    );
  }
  const reaction = (async (): Promise<Reaction> => {
    let before = '';
    let shownAt = 0;
    let longestFrame = 0;
    let frameAt = await new Promise(requestAnimationFrame);
    while (!shownAt || frameAt < shownAt + 500) {
      const now = await new Promise(requestAnimationFrame);
      const view = Array.from(document.querySelectorAll<HTMLInputElement>(shows))
        .filter((element) => element.checkVisibility())
        .map(({ textContent, value }) => `${textContent}${value};`)
        .join('');
      if (!touch.at) before = view;
      else {
        longestFrame = Math.max(longestFrame, now - frameAt);
        if (now - touch.at > 20_000) throw new Error(`A tap never changes "${shows}"`);
        if (!shownAt && view !== before) {
          shownAt = await scheduler.postTask(() => performance.now(), { priority: 'user-blocking' });
        }
      }
      frameAt = now;
    }
    return { milliseconds: shownAt - touch.at, longestFrame };
  })();
  Object.assign(window, { reaction });
}
