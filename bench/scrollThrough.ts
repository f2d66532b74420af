import type { Page } from 'playwright';

const POSTS = 500;
/** In pixels and from one frame to the next: a quick flick of the thumb. */
const STEP = 150;

/** Scrolls through the newsfeed and goes back. Returns how long each frame stood, in milliseconds. */
export async function scrollThrough(page: Page) {
  await page.getByRole('article').first().waitFor();
  return page.evaluate(scroll, { count: POSTS, step: STEP });
}

/** Runs in the page. */
async function scroll({ count, step }: { count: number; step: number }) {
  let scroller = document.querySelector('article') as Element;
  while (getComputedStyle(scroller).overflowY !== 'auto') scroller = scroller.parentElement as Element;
  const posts = scroller.getElementsByTagName('article');
  const frames: number[] = [];
  let shownAt = await new Promise(requestAnimationFrame);
  while (posts.length < count) {
    scroller.scrollTop += step;
    const now = await new Promise(requestAnimationFrame);
    frames.push(now - shownAt);
    shownAt = now;
  }
  scroller.scrollTop = 0;
  return frames;
}
