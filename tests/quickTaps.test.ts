/*
 * Drives the mobile pages with raw touch events, sent over the DevTools protocol faster than a
 * page can redraw, and checks what a second tap on the same spot does. `aimAt` measures one point
 * on the screen and hands out press, move and lift for it. `tapTwice` sends two taps without a
 * pause, and the last test uses the three singly to scroll. As the point is measured once, the
 * second tap hits whatever stands there by then, which need not be the element aimed at.
 */
import type { Locator, Page } from 'playwright';
import { expect, test } from 'vitest';
import { openPage } from './openPage';

/** A finger over the middle of something. */
async function aimAt(page: Page, target: Locator) {
  // A trial makes Playwright wait until the element could be tapped and scroll it into view, but
  // doesn't tap. The box measured next is therefore where the element rests.
  await target.tap({ trial: true });
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  const client = await page.context().newCDPSession(page);
  // `up` is subtracted because y grows downwards: for a box at y 100 with a height of 40, the
  // middle is 120, and an `up` of 20 touches at 100.
  const touch = (type: 'touchStart' | 'touchMove', up = 0) =>
    client.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: x + width / 2, y: y + height / 2 - up }],
    });
  return {
    press: () => touch('touchStart'),
    moveUp: (distance: number) => touch('touchMove', distance),
    lift: () => client.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] }),
  };
}

/** Taps twice without waiting for anything, as a thumb in a glove does. */
async function tapTwice(page: Page, target: Locator) {
  const finger = await aimAt(page, target);
  // The four calls go out in the order of the array before a reply to any is awaited. Awaiting
  // them one by one would give the page time between the taps.
  await Promise.all([finger.press(), finger.lift(), finger.press(), finger.lift()]);
}

test('two quick taps on a button of the time off lead one step on or back, and close it once', async () => {
  const { page, events } = await openPage('mobile-time-off.html');
  const countClosings = () => events.filter(({ name }) => name === 'mobileTimeOff:onClose').length;
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  await tapTwice(page, page.getByRole('button', { name: 'Request time off' }));
  await heading('Request time off').waitFor();
  await tapTwice(page, page.getByRole('button', { name: 'Back' }));
  await heading('Time off and cash-out').waitFor();
  // A second tap that got through to the view behind the form and closed it would be counted here.
  expect(countClosings()).toBe(0);
  await tapTwice(page, page.getByRole('button', { name: 'Close' }));
  await expect.poll(countClosings).toBe(1);
  // Whatever swallows a second tap must let go again: a later tap on the same button has to count.
  await page.getByRole('button', { name: 'Close' }).tap();
  await expect.poll(countClosings).toBe(2);
});

test('two quick taps like a post, and open one without pressing anything in it', async () => {
  const { page, events } = await openPage('index.html');
  const like = page.getByRole('button', { name: 'Like' }).first();
  const isLiked = await like.getAttribute('aria-pressed');
  await tapTwice(page, like);
  await expect.poll(() => like.getAttribute('aria-pressed')).not.toBe(isLiked);
  // A third tap, after a while, is meant and counts.
  await like.tap();
  await expect.poll(() => like.getAttribute('aria-pressed')).toBe(isLiked);

  await tapTwice(page, page.getByRole('article').first().locator('header button').first());
  const back = page.getByRole('button', { name: 'Back' });
  await tapTwice(page, back);
  await back.waitFor({ state: 'detached' });
  const opened = events.filter(({ name }) => /setView|Attachment|link/.test(name));
  // Four taps have gone by, and one view was announced: the second tap on the post opened no
  // attachment or link in it.
  expect(opened.map(({ name }) => name)).toEqual(['feed:setView']);
});

test('whoever has just liked a post can scroll on from there at once', async () => {
  const { page } = await openPage('index.html');
  const like = page.getByRole('button', { name: 'Like' }).first();
  const finger = await aimAt(page, like);
  const before = await like.boundingBox();
  await Promise.all([finger.press(), finger.lift()]);
  // Long enough for the like to be drawn, and too short for the next touch to be more than a double tap.
  await page.waitForTimeout(150);
  await finger.press();
  for (let distance = 20; distance <= 200; distance += 20) await finger.moveUp(distance);
  await finger.lift();
  // Scrolling down moves the button up, so its y must fall. The finger travels 200 pixels, and 50
  // leaves room for the part that a browser takes to recognize a scroll.
  await expect.poll(async () => (await like.boundingBox())?.y).toBeLessThan((before?.y ?? 0) - 50);
});
