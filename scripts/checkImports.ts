/**
 * Keeps the arrows between the rooms: main → shell → features → ui → core → i18n → locale → loading.
 * A feature uses another one only through its `api/`, `state/` and `shared/`, and no arrow leads back: what two features
 * need of each other lies below both. What loads data draws nothing: `api/` and `state/` import no components, nor each
 * other in a circle. What a feature brings is taken in where all features meet. Run by `npm run check`.
 */
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { listSourceFiles } from './sourceFiles.ts';

const ROOMS = ['loading', 'locale', 'i18n', 'core', 'ui', 'features', 'shell', 'main.ts'];
const OPEN_FOLDERS = ['api', 'state', 'shared'];

const DATA_FOLDERS = /^src\/features\/\w+\/(api|state)\//;

const files = listSourceFiles('src');
const problems = files.flatMap((file) =>
  importsOf(file).flatMap((target) => {
    const problem = findProblem(file, target);
    return problem ? [`${file}: imports ${target}: ${problem}`] : [];
  }),
);

const dataFiles = files.filter((file) => DATA_FOLDERS.test(file));
problems.push(...findCircles(dataFiles, listDataImports));
problems.push(...findCircles(files.flatMap(nameFeature), listUsedFeatures));
problems.push(...findForgotten());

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

function listDataImports(file: string) {
  const targets = importsOfCode(file).filter((target) => DATA_FOLDERS.test(target));
  return targets.map((target) => `${target}.ts`).filter((target) => existsSync(target));
}

/** Types count as well: they, too, can't be understood without the other feature. */
function listUsedFeatures(feature: string) {
  const own = files.filter((file) => nameFeature(file).includes(feature));
  const used = new Set(own.flatMap(importsOf).flatMap(nameFeature));
  used.delete(feature);
  return [...used];
}

/** None for what belongs to no feature. */
function nameFeature(file: string) {
  return /^src\/features\/(\w+)\//.exec(file)?.slice(1) ?? [];
}

function findCircles(starts: string[], listNext: (place: string) => string[]) {
  const done = new Set<string>();
  const follow = (place: string, road: string[]): string[] => {
    if (road.includes(place)) return [`${[...road.slice(road.indexOf(place)), place].join(' → ')}: a circle`];
    if (done.has(place)) return [];
    done.add(place);
    return listNext(place).flatMap((next) => follow(next, [...road, place]));
  };
  return starts.flatMap((start) => follow(start, []));
}

/** Without its line there, a screen can't be drawn, or the stand-in server doesn't know its calls. */
function findForgotten() {
  const meetings = {
    'src/shell/componentRegistry.ts': /^src\/features\/\w+\/screens\.ts$/,
    'dev/api/standInApi.ts': /^dev\/features\/\w+\/handlers\.ts$/,
    'dev/records/records.ts': /^dev\/features\/\w+\/records\.ts$/,
    'dev/host/hostCalls.ts': /^dev\/features\/\w+\/calls\.ts$/,
  };
  const brought = [...files, ...listSourceFiles('dev')];
  return Object.entries(meetings).flatMap(([meeting, pattern]) => {
    const taken = importsOf(meeting).map((target) => `${target}.ts`);
    const forgotten = brought.filter((file) => pattern.test(file) && !taken.includes(file));
    return forgotten.map((file) => `${file}: add it to ${meeting}`);
  });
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
