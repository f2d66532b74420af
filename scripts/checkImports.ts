/**
 * Keeps the arrows between the rooms: main → shell → features → ui → core → i18n → locale.
 * A feature uses another one only through its `api/`, `state/` and `shared/`. Run by `npm run check`.
 */
import { readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { listSourceFiles } from './sourceFiles.ts';

const ROOMS = ['locale', 'i18n', 'core', 'ui', 'features', 'shell', 'main.ts'];
const OPEN_FOLDERS = ['api', 'state', 'shared'];

const problems = listSourceFiles('src').flatMap((file) =>
  importsOf(file).flatMap((target) => {
    const problem = findProblem(file, target);
    return problem ? [`${file}: imports ${target}: ${problem}`] : [];
  }),
);

for (const problem of problems) console.error(problem);
process.exitCode = problems.length ? 1 : 0;

function importsOf(file: string) {
  const code = readFileSync(file, 'utf8');
  const specifiers = [...code.matchAll(/(?:\bfrom|\bimport\(?|declare module)\s*['"](\.[^'"]+)['"]/g)];
  return specifiers.map(([, path]) => relative('.', join(dirname(file), path ?? '')));
}

function findProblem(file: string, target: string) {
  const [fromTop, fromRoom = '', fromFeature] = file.split('/');
  const [toTop, toRoom = '', toFeature, toFolder = ''] = target.split('/');
  if (toTop !== fromTop) return toTop === 'host' || toTop === 'src' ? undefined : 'src/ stands alone';
  const isUpward = rank(toRoom) > rank(fromRoom);
  if (isUpward) return `${fromRoom}/ lies below ${toRoom}/`;
  const isOtherFeature = fromRoom === 'features' && toRoom === 'features' && fromFeature !== toFeature;
  if (isOtherFeature && !OPEN_FOLDERS.includes(toFolder)) return `${toFolder}/ is private to ${toFeature}/`;
  return undefined;
}

function rank(room: string) {
  return ROOMS.indexOf(room === 'main' ? 'main.ts' : room);
}
