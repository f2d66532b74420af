/**
 * Keeps the arrows between the rooms: main → shell → features → ui → core → i18n → locale.
 * A feature uses another one only through its `api/`, `state/` and `shared/`. What loads data draws nothing: `api/` and
 * `state/` import no components, nor each other in a circle. Run by `npm run check`.
 */
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { listSourceFiles } from './sourceFiles.ts';

const ROOMS = ['locale', 'i18n', 'core', 'ui', 'features', 'shell', 'main.ts'];
const OPEN_FOLDERS = ['api', 'state', 'shared'];

const DATA_FOLDERS = /^src\/features\/\w+\/(api|state)\//;

const files = listSourceFiles('src');
const problems = files.flatMap((file) =>
  importsOf(file).flatMap((target) => {
    const problem = findProblem(file, target);
    return problem ? [`${file}: imports ${target}: ${problem}`] : [];
  }),
);

problems.push(...findCircles());

for (const problem of problems) console.error(problem);
process.exitCode = problems.length ? 1 : 0;

function importsOf(file: string) {
  const code = readFileSync(file, 'utf8');
  const specifiers = [...code.matchAll(/(?:\bfrom|\bimport\(?|declare module)\s*['"](\.[^'"]+)['"]/g)];
  return specifiers.map(([, path]) => relative('.', join(dirname(file), path ?? '')));
}

/** Types may go round: they are gone when the code runs. */
function importsOfCode(file: string) {
  const code = readFileSync(file, 'utf8');
  const specifiers = [...code.matchAll(/^(?:import|export) (?!type\b)[^'"]*['"](\.[^'"]+)['"]/gm)];
  return specifiers.map(([, path]) => relative('.', join(dirname(file), path ?? '')));
}

function findCircles() {
  const done = new Set<string>();
  const follow = (file: string, road: string[]): string[] => {
    if (road.includes(file)) return [`${[...road.slice(road.indexOf(file)), file].join(' → ')}: a circle`];
    if (done.has(file)) return [];
    done.add(file);
    const next = importsOfCode(file).filter((target) => DATA_FOLDERS.test(target));
    return next.flatMap((target) =>
      existsSync(`${target}.ts`) ? follow(`${target}.ts`, [...road, file]) : [],
    );
  };
  return files.filter((file) => DATA_FOLDERS.test(file)).flatMap((file) => follow(file, []));
}

function findProblem(file: string, target: string) {
  const [fromTop, fromRoom = '', fromFeature] = file.split('/');
  const [toTop, toRoom = '', toFeature, toFolder = ''] = target.split('/');
  if (toTop !== fromTop) return toTop === 'host' || toTop === 'src' ? undefined : 'src/ stands alone';
  const isUpward = rank(toRoom) > rank(fromRoom);
  if (isUpward) return `${fromRoom}/ lies below ${toRoom}/`;
  const isOtherFeature = fromRoom === 'features' && toRoom === 'features' && fromFeature !== toFeature;
  if (isOtherFeature && !OPEN_FOLDERS.includes(toFolder)) return `${toFolder}/ is private to ${toFeature}/`;
  if (DATA_FOLDERS.test(file) && existsSync(`${target}.tsx`)) return 'what loads data draws nothing';
  return undefined;
}

function rank(room: string) {
  return ROOMS.indexOf(room === 'main' ? 'main.ts' : room);
}
