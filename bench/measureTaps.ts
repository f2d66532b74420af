/*
 * Taps through each screen of the served build and turns the reactions into table rows. All
 * screens share one server and one set of records, so what a tap changes there can outlast its
 * page; `goBack` gets the records for that reason. Each screen has a page of its own, closed
 * before the next opens.
 */
import type { Browser, CDPSession } from 'playwright';
import { serveBuild } from '../dev/server/serveBuild';
import { fillRecords } from './fillRecords';
import { findMedian } from './findMedian';
import { LOOK_MS } from './measurePage';
import { measureTap, type Reaction } from './measureTap';
import { scrollOn, showEarlierPosts } from './scrollThrough';
import { playSlowPhone, type SlowDown } from './slowPhone';
import type { TapScreen } from './taps';

const TIMES = 3;
/** What comes sooner feels immediate. */
const REACTION_LIMIT_MS = 100;
/** A finger that scrolls feels more as a halt. */
const FRAME_LIMIT_MS = 200;

/** How soon each tap is answered at the end of a long year, as the rows of a table. */
export async function measureTaps(browser: Browser, slowDown: SlowDown, screens: TapScreen[]) {
  const { address, api, close } = await serveBuild();
  fillRecords(api.records);
  const rows = [['', 'reaction', 'longest frame']];
  for (const screen of screens) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
    const devTools = await page.context().newCDPSession(page);
    // Set before the page opens, so that its code comes over the slow line, too. Other screens
    // load at full speed.
    if (screen.isNew) await playSlowPhone(devTools, slowDown);
    await page.goto(address + screen.address, { waitUntil: screen.isNew ? 'networkidle' : 'load' });
    if (screen.isNew) await page.waitForTimeout(LOOK_MS);
    await screen.prepare?.(page);
    if (screen.scroll) {
      // Brings the list to 400 posts at full speed; only the way from there to 500 is measured.
      await showEarlierPosts(page);
      const frames = await runSlowly(devTools, slowDown, () => scrollOn(page));
      rows.push([screen.scroll, '', describe(Math.max(...frames), FRAME_LIMIT_MS)]);
    }
    for (const tap of screen.taps) {
      const reactions: Reaction[] = [];
      // A new screen gets one try per tap: the second would find the code already loaded.
      for (let time = 0; time < (screen.isNew ? 1 : TIMES); time++) {
        reactions.push(await runSlowly(devTools, slowDown, () => measureTap(page, tap, time)));
        await tap.goBack?.(page, api.records);
      }
      const median = findMedian(reactions.map(({ milliseconds }) => milliseconds));
      const longestFrame = findMedian(reactions.map((reaction) => reaction.longestFrame));
      rows.push([tap.name, describe(median, REACTION_LIMIT_MS), describe(longestFrame, FRAME_LIMIT_MS)]);
    }
    await page.close();
  }
  close();
  return rows;
}

/** Slows the processor for what is measured only. The way there would take minutes, and says nothing. */
async function runSlowly<Result>(devTools: CDPSession, slowDown: SlowDown, run: () => Promise<Result>) {
  await devTools.send('Emulation.setCPUThrottlingRate', slowDown);
  const result = await run();
  // Back to full speed, so that `goBack` is quick. A new screen's network stays slow.
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return result;
}

function describe(milliseconds: number, limit: number) {
  // Compares before it rounds: with a limit of 100, 100 gives "100 ms", but 100.4 gives "too slow:
  // 100 ms".
  return `${milliseconds > limit ? 'too slow: ' : ''}${milliseconds.toFixed(0)} ms`;
}
