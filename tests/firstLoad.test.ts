/*
 * Adds up the compressed size of the scripts that a screen needs at first, and fails when the sum
 * reaches the screen's limit. It starts from the two shared chunks and the screen's own, and
 * follows their static imports from file to file. It reads the finished build, so that has to
 * exist before the test runs.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { brotliCompressSync } from 'node:zlib';
import { expect, test } from 'vitest';

const FOLDER = 'dist/assets';
const EVERYWHERE = ['main', 'shell'];
/**
 * Doesn't match `import("./x.js")`, where a parenthesis stands before the quote, so code that is
 * loaded later isn't counted.
 */
const IMPORT = /(?:from|import)\s*["']\.\/([^"']+\.js)["']/g;

/**
 * People wait for these many times a day. Whoever needs more code on them loads it with `import()` once the screen stands;
 * `npm run bench` says what it costs.
 */
test.each([
  { screen: 'Feed', mostKilobytes: 160 },
  { screen: 'LoginApp', mostKilobytes: 179 },
  { screen: 'MobileWidgetClockInStatus', mostKilobytes: 178 },
  { screen: 'AnnouncementsListStandalone', mostKilobytes: 147 },
  { screen: 'MobileTimeOff', mostKilobytes: 188 },
  { screen: 'MobileTimesheet', mostKilobytes: 173 },
])('$screen stands after $mostKilobytes kB of scripts at most', ({ screen, mostKilobytes }) => {
  // One set for the three walks: a file that several chunks import counts once.
  const files = new Set<string>();
  for (const name of [...EVERYWHERE, screen]) addWithImports(findChunk(name), files);
  const sizes = [...files].map((file) => brotliCompressSync(readFileSync(`${FOLDER}/${file}`)).length);
  expect(sizes.reduce((sum, size) => sum + size, 0) / 1000).toBeLessThan(mostKilobytes);
});

function findChunk(name: string) {
  // Takes `Feed.js` or `Feed-` with eight more characters, but not a longer name that merely
  // begins with `Feed`.
  const file = readdirSync(FOLDER).find((found) => new RegExp(`^${name}(-.{8})?\\.js$`).test(found));
  if (!file) throw new Error(`The build has no ${name}`);
  return file;
}

function addWithImports(file: string, files: Set<string>) {
  // Also ends the walk when two files import each other.
  if (files.has(file)) return;
  files.add(file);
  const code = readFileSync(`${FOLDER}/${file}`, 'utf8');
  for (const [, imported = ''] of code.matchAll(IMPORT)) addWithImports(imported, files);
}
