import { chromium } from 'playwright';
import { build } from 'vite';
import { serveBuild } from '../dev/server/serveBuild';
import { appPlugins } from '../scripts/appPlugins';
import { findChromium } from '../scripts/chromium';
import { type Measurement, measurePage } from './measurePage';

/** A built page, and the text with which it becomes useful. */
const PAGES = [
  { name: 'Newsfeed', address: 'index.html', text: 'The new deck oven' },
  { name: 'Clock-in', address: 'mobile_clocking_widget.html', text: 'Current time' },
  { name: 'Sign-in', address: 'login.html', text: 'Sign in' },
  ...[
    { widget: 'PayrollProjection', text: 'over budget' },
    { widget: 'LocationSummary', text: 'Projected over budget' },
    { widget: 'ComplianceViolations', text: 'Violations' },
    { widget: 'TimesheetApprovalRate', text: '> 48 h' },
    { widget: 'LaborForecast', text: 'Ideal hours' },
  ].map(({ widget, text }) => ({
    name: widget,
    address: `widget.html?call=dashboardRenderWidget("${widget}")`,
    text,
  })),
];

const RUNS = 5;
const FLOOR_FOLDER = '.cache/floor';

await build({
  configFile: false,
  root: 'bench/floor',
  plugins: [appPlugins()],
  build: { outDir: `../../${FLOOR_FOLDER}`, emptyOutDir: true },
  logLevel: 'error',
});

const browser = await chromium.launch({ executablePath: findChromium() });
const floor = await measureMedian(FLOOR_FOLDER, 'index.html', 'The floor');
const rows = [{ name: 'Floor', ...floor, ratio: 1 }];
for (const { name, address, text } of PAGES) {
  const median = await measureMedian('dist', address, text);
  rows.push({ name, ...median, ratio: median.milliseconds / floor.milliseconds });
}
await browser.close();
process.stdout.write(process.argv.includes('--json') ? `${JSON.stringify(rows, null, 2)}\n` : drawTable());

async function measureMedian(folder: string, address: string, text: string): Promise<Measurement> {
  const server = await serveBuild(folder);
  const runs: Measurement[] = [];
  for (let run = 0; run < RUNS; run++) runs.push(await measurePage(browser, server.address + address, text));
  server.close();
  return runs.sort((a, b) => a.milliseconds - b.milliseconds)[Math.floor(RUNS / 2)] as Measurement;
}

function drawTable() {
  const kilobytes = (bytes: number) => `${(bytes / 1000).toFixed(0)} kB`;
  const lines = rows.map(({ name, milliseconds, ratio, scriptBytes, textBytes, otherBytes }) => [
    name,
    `${milliseconds.toFixed(0)} ms`,
    `${ratio.toFixed(2)} ×`,
    ...[scriptBytes, textBytes, otherBytes].map(kilobytes),
  ]);
  return [['', 'useful after', 'to the floor', 'scripts', 'texts', 'other'], ...lines]
    .map(([name = '', ...cells]) => name.padEnd(22) + cells.map((cell) => cell.padStart(14)).join(''))
    .join('\n')
    .concat('\n');
}
