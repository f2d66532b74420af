import type { Browser } from 'playwright';
import type { StandInApi } from '../dev/api/standInApi';
import { SLOW_PHONE } from './measurePage';

const POSTS = 500;
/** In pixels and from one frame to the next: a quick flick of the thumb. */
const STEP = 150;

/** Scrolls through a long newsfeed on a slow phone. Returns how long each frame stood, in milliseconds. */
export async function measureScroll(browser: Browser, url: string, { records }: StandInApi) {
  const { posts } = records;
  records.posts = Array.from({ length: POSTS }, (_, index) => ({
    ...(posts[index % posts.length] as (typeof posts)[number]),
    objectId: `post-${index}`,
  }));
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(url);
  await page.locator('article').first().waitFor();
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', SLOW_PHONE);
  const frames = await page.evaluate(scrollThrough, STEP);
  await page.close();
  records.posts = posts;
  return frames;
}

/** Runs in the page. */
async function scrollThrough(step: number) {
  let scroller = document.querySelector('article') as Element;
  while (getComputedStyle(scroller).overflowY !== 'auto') scroller = scroller.parentElement as Element;
  const frames: number[] = [];
  let shownAt = await new Promise(requestAnimationFrame);
  let endAt = shownAt;
  // At the end of the list nothing moves any more, also when there was time for another page.
  while (shownAt - endAt < 2000) {
    const { scrollTop } = scroller;
    scroller.scrollTop += step;
    if (scroller.scrollTop > scrollTop) endAt = shownAt;
    const now = await new Promise(requestAnimationFrame);
    frames.push(now - shownAt);
    shownAt = now;
  }
  return frames;
}
