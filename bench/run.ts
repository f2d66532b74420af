/*
 * Measures how soon pages open, then how soon taps are answered, and prints a table for each. Both
 * use one browser and one slow-down, found before either starts.
 */
import { chromium } from 'playwright';
import { findChromium } from '../scripts/chromium';
import { drawTable } from './drawTable';
import { measureOpenings } from './measureOpenings';
import { measureTaps } from './measureTaps';
import { PAGES } from './pages';
import { findSlowDown } from './slowPhone';
import { TAP_SCREENS } from './taps';

/** `npm run bench Newsfeed "Like a post"` measures these alone. */
const names = process.argv.slice(2);
const isChosen = ({ name }: { name: string }) => !names.length || names.includes(name);
const pages = PAGES.filter(isChosen);
/**
 * A screen without a chosen tap drops out. "Like a post" alone leaves no pages and one screen,
 * whose scrolling is still measured.
 */
const screens = TAP_SCREENS.map((screen) => ({ ...screen, taps: screen.taps.filter(isChosen) })).filter(
  ({ taps }) => taps.length,
);

const browser = await chromium.launch({ executablePath: findChromium() });
const slowDown = await findSlowDown(browser);
if (pages.length) process.stdout.write(`${drawTable(await measureOpenings(browser, slowDown, pages))}\n`);
if (screens.length) process.stdout.write(drawTable(await measureTaps(browser, slowDown, screens)));
await browser.close();
