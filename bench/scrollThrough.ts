import type { Page } from 'playwright';

const POSTS = 500;
/** So many posts load before anything is measured: a list is slowest at its end. */
const EARLIER_POSTS = 400;
/** Pixels from one frame to the next, as after a quick flick of the thumb. */
const STEP = 150;

export async function showEarlierPosts(page: Page) {
  await page.getByRole('article').first().waitFor();
  await page.evaluate(scroll, { count: EARLIER_POSTS, step: Number.MAX_SAFE_INTEGER });
}

/** Scrolls on to the end of the newsfeed and goes back. Returns how long each frame stood, in milliseconds. */
export async function scrollOn(page: Page) {
  const frames = await page.evaluate(scroll, { count: POSTS, step: STEP });
  await page.getByRole('article').first().scrollIntoViewIfNeeded();
  return frames;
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
  return frames;
}
