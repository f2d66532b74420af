import type { Browser } from 'playwright';
import { build } from 'vite';
import { serveBuild } from '../dev/server/serveBuild';
import { appPlugins } from '../scripts/appPlugins';
import { compileWhole } from '../scripts/compileWhole';
import { findMedian } from './findMedian';
import { type Measurement, measurePage } from './measurePage';
import { type BenchPage, LATER_LIMIT } from './pages';

const RUNS = 3;
const FLOOR: BenchPage = { name: 'Floor', address: 'index.html', text: 'The floor', limit: 0 };
const FLOOR_FOLDER = '.cache/floor';
const PERCENT = new Intl.NumberFormat('en', { style: 'percent', signDisplay: 'exceptZero' });

/** How soon each page is useful, as the rows of a table. */
export async function measureOpenings(browser: Browser, chosen: BenchPage[]) {
  await build({
    configFile: false,
    root: 'bench/floor',
    plugins: [appPlugins(), compileWhole()],
    build: { outDir: `../../${FLOOR_FOLDER}`, emptyOutDir: true },
    logLevel: 'error',
  });
  const [floorServer, server] = await Promise.all([serveBuild(FLOOR_FOLDER), serveBuild()]);
  const pages = [FLOOR, ...chosen].map((page) => ({
    ...page,
    url: `${(page === FLOOR ? floorServer : server).address}${page.address}`,
    urlBefore: page.before && `${server.address}${page.before}`,
    runs: [] as { first: Measurement; later: Measurement }[],
  }));
  // In turn, so that whatever else keeps the machine busy slows all of them.
  for (let run = 0; run < RUNS; run++) {
    for (const { url, text, urlBefore, runs } of pages) {
      runs.push(await measurePage(browser, url, text, urlBefore));
    }
  }
  floorServer.close();
  server.close();

  const measured = pages.map(({ name, limit, runs }) => ({
    name,
    limit,
    first: findMedian(runs.map(({ first }) => first.milliseconds)),
    later: findMedian(runs.map(({ later }) => later.milliseconds)),
    bytes: findMedian(runs.map(({ first }) => first.bytes)),
  }));
  const [floor = { first: 0, later: 0 }] = measured;
  const describe = (milliseconds: number, floorMilliseconds: number, limit: number) => {
    const longer = (milliseconds - floorMilliseconds) / floor.first;
    const figures = `${(milliseconds / 1000).toFixed(1)} s ${PERCENT.format(longer).padStart(5)}`;
    return longer > limit ? `too slow: ${figures}` : figures;
  };
  return [
    ['', 'first opening', 'later ones', 'loaded'],
    ...measured.map(({ name, limit, first, later, bytes }) => [
      name,
      describe(first, floor.first, limit),
      describe(later, floor.later, LATER_LIMIT),
      `${(bytes / 1000).toFixed(0)} kB`,
    ]),
  ];
}
