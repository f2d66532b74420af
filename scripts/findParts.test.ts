/*
 * Checks how the program's texts are divided among its parts, from finding the keys to writing the
 * tables. The first test runs findParts on a small source tree in a temporary folder, the second
 * hands keys straight to a textWriter.
 */
import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { findParts } from './findParts';
import { textWriter } from './textWriter';

function writeSources(sources: Record<string, string>) {
  const folder = mkdtempSync(join(tmpdir(), 'sources-'));
  // Must come before the loop, since writeFileSync creates no folders.
  mkdirSync(join(folder, 'ui'));
  for (const [name, code] of Object.entries(sources)) writeFileSync(join(folder, name), code);
  return folder;
}

test('a part asks for the texts of its file and of all that comes with it, not of what comes later', () => {
  // Feed and Card import each other, so the search must stop at files it has met. Row is reached
  // only through types, so its text belongs to no part.
  const folder = writeSources({
    'screens.ts': "export const Feed = () => import('./Feed'); const load = () => import('./load');",
    'Feed.tsx': "import type { Row } from './Row';\nimport {\n  Card,\n} from './ui/Card';\nt('like');",
    'Row.tsx': "t('never shown')",
    'load.ts': '',
    'ui/Card.tsx':
      "import '../Feed';\nt('close'); type Menu = import('./Row').Row; lazy(() => import('./Menu'));",
    'ui/Menu.tsx': "t('delete')",
  });
  const parts = [...findParts(folder)].map(([name, { textKeys }]) => [name, ...textKeys]);
  // Keys without a namespace count as "global", and the empty load.ts is a part all the same.
  expect(parts).toEqual([['Feed', 'global:like', 'global:close'], ['load'], ['Menu', 'global:delete']]);
});

test('a part’s texts are in one language, with English where that has none', () => {
  const write = textWriter('en_GB');
  // "global:day" brings its plural along, while "feed:onFeedRead", the name of an event, leaves no
  // entry.
  expect(write(['kiosk:ok', 'global:day', 'feed:like', 'global:Yes', 'feed:onFeedRead'])).toEqual({
    kiosk: { ok: 'Ok' },
    global: { day: 'day', day_plural: 'days', Yes: 'Yes' },
    feed: { like: 'Like' },
  });
  // The end of such a key is a value of the data.
  expect(write([`global:refresh.$${'{status}'}`])).toEqual({ global: { 'refresh.refresh': 'Refresh' } });
});
