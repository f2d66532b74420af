import { chromium } from 'playwright';
import { build } from 'vite';
import { serveBuild } from '../dev/server/serveBuild';
import { appPlugins } from '../scripts/appPlugins';
import { findChromium } from '../scripts/chromium';
import { compileWhole } from '../scripts/compileWhole';
import { measurePage } from './measurePage';
import { measureScroll } from './measureScroll';
import { LATER_LIMIT, PAGES } from './pages';

const RUNS = 3;
const FLOOR = { name: 'Floor', address: 'index.html', text: 'The floor', limit: 0 };
const FLOOR_FOLDER = '.cache/floor';
/** A pause that people feel while they scroll. */
const NOTICEABLE_MS = 100;

await build({
  configFile: false,
  root: 'bench/floor',
  plugins: [appPlugins(), compileWhole()],
  build: { outDir: `../../${FLOOR_FOLDER}`, emptyOutDir: true },
  logLevel: 'error',
});

/** `npm run bench Newsfeed Sign-in` measures these alone. */
const names = process.argv.slice(2);
const pages = [FLOOR, ...PAGES.filter(({ name }) => !names.length || names.includes(name))];
const browser = await chromium.launch({ executablePath: findChromium() });
const [floorServer, server] = await Promise.all([serveBuild(FLOOR_FOLDER), serveBuild()]);
const runs = await measureAll();
const floor = findMedian(FLOOR.name);
const rows = pages.map(({ name, limit }) => {
  const median = findMedian(name);
  return {
    name,
    openings: [
      { milliseconds: median.first, longer: (median.first - floor.first) / floor.first, limit },
      { milliseconds: median.later, longer: (median.later - floor.later) / floor.first, limit: LATER_LIMIT },
    ],
    bytes: median.bytes,
  };
});
process.stdout.write(`${drawTable()}\n`);

if (pages.some(({ name }) => name === 'Newsfeed')) {
  const frames = await measureScroll(browser, `${server.address}index.html`, server.api);
  const late = frames.filter((milliseconds) => milliseconds > NOTICEABLE_MS);
  process.stdout.write(
    `\nScrolling through 500 posts: ${late.length} of ${frames.length} frames stand longer than ${NOTICEABLE_MS} ms, the longest ${Math.max(...frames).toFixed(0)} ms.\n`,
  );
}
await browser.close();
floorServer.close();
server.close();

/** In turn, so that whatever else keeps the machine busy slows all of them. */
async function measureAll() {
  const results: ({ name: string } & Awaited<ReturnType<typeof measurePage>>)[] = [];
  for (let run = 0; run < RUNS; run++) {
    for (const page of pages) {
      const { address } = page === FLOOR ? floorServer : server;
      results.push({ name: page.name, ...(await measurePage(browser, address + page.address, page.text)) });
    }
  }
  return results;
}

function findMedian(page: string) {
  const own = runs.filter(({ name }) => name === page);
  const pick = (read: (run: (typeof runs)[number]) => number) =>
    own.map(read).sort((a, b) => a - b)[Math.floor(own.length / 2)] ?? 0;
  return {
    first: pick(({ first }) => first.milliseconds),
    later: pick(({ later }) => later.milliseconds),
    bytes: pick(({ first }) => first.bytes),
  };
}

function drawTable() {
  const lines = rows.map(({ name, openings, bytes }) => [
    name,
    ...openings.map(({ milliseconds, longer, limit }) =>
      [
        longer > limit ? 'too slow:' : '',
        `${(milliseconds / 1000).toFixed(1)} s`,
        `+${(longer * 100).toFixed(0)} %`.padStart(6),
      ].join(' '),
    ),
    `${(bytes / 1000).toFixed(0)} kB`,
  ]);
  return [['', 'first opening', 'later ones', 'loaded'], ...lines]
    .map(([name = '', ...cells]) => name.padEnd(22) + cells.map((cell) => cell.padStart(24)).join(''))
    .join('\n');
}
