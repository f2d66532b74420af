import type { Page } from 'playwright';
import type { Tap } from './taps';

export interface Reaction {
  /** From the moment the finger lifts, which makes it a tap, to the end of the first frame that shows a change. */
  milliseconds: number;
  /** How long the longest frame stands until the page has come to rest, in milliseconds. */
  longestFrame: number;
}

/** People look before they tap: by then the page has come to rest. */
const LOOK_MS = 500;

/** Playwright otherwise asks the page, before each touch, what lies under the finger: on a slow phone that takes a while. */
const AT_ONCE = { force: true };

/** Taps as a person does, and sees what happens on the screen. */
export async function measureTap(page: Page, { find, letter, shows }: Tap, time: number) {
  // Found and brought into sight before: otherwise the phone would still be busy with that while the finger lifts.
  const control = await find(page, time).elementHandle();
  if (!control) throw new Error('There is nothing to tap');
  await control.scrollIntoViewIfNeeded();
  await page.waitForTimeout(LOOK_MS);
  await page.evaluate(watchReaction, shows);
  await (letter ? control.press(letter) : control.tap(AT_ONCE));
  return page.evaluate(() => (window as unknown as { reaction: Promise<Reaction> }).reaction);
}

/** Runs in the page, and goes on while somebody taps. */
function watchReaction(shows: string) {
  const onlooker = {
    // Comparing the page takes a slow processor longer than many a tap, but no phone does it: that time is taken off the clock.
    lookedMs: 0,
    readClock() {
      return performance.now() - this.lookedMs;
    },
    look() {
      const startedAt = performance.now();
      const view = Array.from(document.querySelectorAll<HTMLInputElement>(shows))
        .filter((element) => element.checkVisibility())
        .map(({ textContent, value }) => `${textContent}${value};`)
        .join('');
      this.lookedMs += performance.now() - startedAt;
      return view;
    },
  };
  const tap = new Promise<{ liftedAt: number; before: string }>((resolve) => {
    for (const type of ['pointerup', 'keydown']) {
      addEventListener(type, ({ timeStamp }) => resolve({ liftedAt: timeStamp, before: onlooker.look() }), {
        capture: true,
        once: true,
      });
    }
  });
  const reaction = (async (): Promise<Reaction> => {
    const { liftedAt, before } = await tap;
    let shownAt = 0;
    let longestFrame = 0;
    for (let frameAt = liftedAt; !shownAt || frameAt < shownAt + 500; ) {
      await new Promise(requestAnimationFrame);
      const nextFrameAt = onlooker.readClock();
      longestFrame = Math.max(longestFrame, nextFrameAt - frameAt);
      frameAt = nextFrameAt;
      if (shownAt) continue;
      if (frameAt > liftedAt + 20_000) throw new Error(`A tap never changes "${shows}"`);
      // When the frame is drawn. A task says so best, but may have to wait for several frames: then the next frame says it.
      const drawnAt = await Promise.race([
        scheduler.postTask(() => onlooker.readClock(), { priority: 'user-blocking' }),
        new Promise(requestAnimationFrame).then(() => onlooker.readClock()),
      ]);
      if (onlooker.look() !== before) shownAt = drawnAt;
    }
    return { milliseconds: shownAt - liftedAt, longestFrame };
  })();
  Object.assign(window, { reaction });
}
