/**
 * Keeps docs/pages.md complete, by which the makers of an app find their way: each function stands there, beside its page, and
 * each event that is marked as `@question`, `@closes` or `@unsaved` where it says what it carries. Run by `npm run check`.
 */
import { readFileSync } from 'node:fs';
import { HOST_CALLS } from '../dev/host/hostCalls.ts';
import { listSourceFiles } from './sourceFiles.ts';

const EVENT_TABLES = {
  question: 'What the app is asked',
  closes: 'What closes a screen',
  unsaved: 'What would be lost',
};
const MARKED_EVENT = /\/\*\* @(question|closes|unsaved)\b.*?\*\/\s*'([^']+)'/gs;

/** Functions for every page: the text describes them, and no table. */
const IS_GENERAL = /^(renderIntoContainer|dispatchIntegrationEvent)\b/;

const sections = readFileSync('docs/pages.md', 'utf8').split(/^## /m);

const functions = HOST_CALLS.flatMap(({ page, calls }) =>
  calls.map((call) => call.replace(/\(.*/s, page ? ` on ${page}` : '')),
);
const describedFunctions = readTable('Functions').flatMap(([, page, drawing, hearing]) => [
  ...listNames(drawing).map((name) => `${name} on ${listNames(page)}`),
  ...listNames(hearing),
]);
const events = listSourceFiles('src').flatMap((file) =>
  Array.from(
    readFileSync(file, 'utf8').matchAll(MARKED_EVENT),
    ([, mark, name]) => `${name} in "${EVENT_TABLES[mark as keyof typeof EVENT_TABLES]}"`,
  ),
);
const describedEvents = Object.values(EVENT_TABLES).flatMap((title) =>
  readTable(title).flatMap(([names]) => listNames(names).map((name) => `${name} in "${title}"`)),
);

const needed = [...functions.filter((name) => !IS_GENERAL.test(name)), ...events];
const described = [...describedFunctions, ...describedEvents];
const problems = [
  ...needed.filter((name) => !described.includes(name)).map((name) => `add ${name}`),
  ...described.filter((name) => !needed.includes(name)).map((name) => `there is no ${name}`),
];
for (const problem of problems) console.error(`docs/pages.md: ${problem}`);
process.exitCode = problems.length ? 1 : 0;

/** The rows below the heading, each as its cells. */
function readTable(title: string) {
  const section = sections.find((text) => text.startsWith(`${title}\n`)) ?? '';
  return [...section.matchAll(/^\| (.*) \|$/gm)].slice(2).map(([, row = '']) => row.split(' | '));
}

function listNames(cell = '') {
  return Array.from(cell.matchAll(/`([^`]+)`/g), ([, name = '']) => name);
}
