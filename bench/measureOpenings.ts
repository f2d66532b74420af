import type { Browser } from 'playwright';
import { serveBuild } from '../dev/server/serveBuild';
import { findMedian } from './findMedian';
import { type Measurement, measurePage } from './measurePage';
import type { BenchPage } from './pages';
import type { SlowDown } from './slowPhone';

const RUNS = 3;
const FIRST_LIMIT_MS = 1700;
/** For a page whose code is in the cache: that is how people open it many times a day. */
const LATER_LIMIT_MS = 700;

/** How soon each page is useful, as the rows of a table. */
export async function measureOpenings(browser: Browser, slowDown: SlowDown, chosen: BenchPage[]) {
  const { address, close } = await serveBuild();
  const pages = chosen.map((page) => ({ ...page, runs: [] as { first: Measurement; later: Measurement }[] }));
  // Page by page in each run, so that whatever else keeps the machine busy slows all pages alike.
  for (let run = 0; run < RUNS; run++) {
    for (const { runs, ...page } of pages) runs.push(await measurePage(browser, slowDown, address, page));
  }
  close();
  return [
    ['', 'first opening', 'later ones', 'loaded'],
    ...pages.map(({ name, before, runs }) => [
      name,
      describe(
        runs.map(({ first }) => first),
        before ? LATER_LIMIT_MS : FIRST_LIMIT_MS,
      ),
      describe(
        runs.map(({ later }) => later),
        LATER_LIMIT_MS,
      ),
      `${(findMedian(runs.map(({ first }) => first.bytes)) / 1000).toFixed(0)} kB`,
    ]),
  ];
}

function describe(openings: Measurement[], limit: number) {
  const median = findMedian(openings.map(({ milliseconds }) => milliseconds));
  return `${median > limit ? 'too slow: ' : ''}${(median / 1000).toFixed(2)} s`;
}
