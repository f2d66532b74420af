import { existsSync } from 'node:fs';

interface ModuleGraph {
  getModuleInfo(id: string): { importers: string[]; importedIds: string[]; code: string | null } | null;
}

/** Files of ours, by their place in `src/`. Fails when one has moved: how it loads must not change without a word. */
function ours(...files: string[]) {
  const gone = files.filter((file) => !existsSync(new URL(`../src/${file}`, import.meta.url)));
  if (gone.length) throw new Error(`scripts/nameChunk.ts names files that are not there: ${gone.join(', ')}`);
  return new RegExp(`/src/(${files.join('|').replaceAll('.', '\\.')})$`);
}

const ENTRY = ours('main.ts');
/** What every screen needs beside the start: the shell with its store and theme, and the text runtime. */
const SHELL = ours('shell/renderScreen.tsx', 'i18n/i18n.ts');

/** The shell's libraries have chunks of their own: those that are there start while the phone waits for the others. */
const LIBRARIES = {
  react: /\/node_modules\/(react|@mui|@emotion|stylis|react-is|clsx|@babel|hoist-non-react-statics)\//,
  reactDom: /\/node_modules\/(react-dom|scheduler)\//,
  data: /\/node_modules\/(@reduxjs|redux|redux-thunk|reselect|immer|react-redux|use-sync-external-store|i18next|react-i18next|html-parse-stringify)\//,
};

/** Each page asks for these itself. */
const PAGE_FILE = /\/(rolldown-runtime|start|react|reactDom)-[^/]+$/;
const SHELL_FILE = /\/(shell|data)-[^/]+$/;

/** What the page asks for when code loads on demand. The shell comes with the first screen, and brings its own library. */
export const listPreloads = (file: string, dependencies: string[]) =>
  dependencies.filter((name) => !PAGE_FILE.test(name) && (SHELL_FILE.test(file) || !SHELL_FILE.test(name)));

/**
 * One chunk for what the entry imports and some for what every screen needs; each screen adds its own. The entry
 * stays a leaf: a chunk that imported it would do so without the version in its address, and the program would
 * run twice.
 */
export function nameChunk(id: string, graph: ModuleGraph) {
  if (ENTRY.test(id)) return null;
  if (isNeededBy(ENTRY, id, graph)) return 'start';
  if (!isNeededBy(SHELL, id, graph)) return null;
  return Object.entries(LIBRARIES).find(([, pattern]) => pattern.test(id))?.[0] ?? 'shell';
}

function isNeededBy(root: RegExp, id: string, graph: ModuleGraph, seen = new Set<string>()): boolean {
  if (seen.has(id)) return false;
  seen.add(id);
  const importers = graph.getModuleInfo(id)?.importers ?? [];
  return root.test(id) || importers.some((importer) => isNeededBy(root, importer, graph, seen));
}

/** What people wait for every day. */
const FIRST_SCREENS = {
  feed: ours('features/feed/screen/Feed.tsx'),
  login: ours('features/login/app/LoginApp.tsx'),
  clockin: ours('features/clockin/status/MobileWidgetClockInStatus.tsx'),
  widgets: ours(
    'features/login/instantPay/TPBalance.tsx',
    'features/login/shared/RereruzIdaBanner.tsx',
    'features/dashboard/forecast/DashboardLaborForecast.tsx',
    'features/dashboard/kpi/DashboardComplianceViolations.tsx',
    'features/dashboard/kpi/DashboardLocationSummary.tsx',
    'features/dashboard/kpi/DashboardPayrollProjection.tsx',
    'features/dashboard/kpi/DashboardTimesheetApprovalRate.tsx',
  ),
  announcements: ours('features/messenger/announcements/list/AnnouncementsListStandalone.tsx'),
  timesheet: ours('features/timesheet/payPeriod/MobileTimesheet.tsx'),
  timeOff: ours('features/timeOff/screen/MobileTimeOff.tsx'),
};

/** Those of them that share enough for a file. */
const PAIRS = ['feed-announcements', 'clockin-timesheet'];

const OURS = /\/src\/(?:features\/(\w+))?/;
/** They send calls while a screen is on its way: nothing of the screen may hold them up. */
const FIRST_CALLS = ours('shell/firstCalls.ts');
const DATES = /\/src\/core\/dates\//;
const DATE_LIBRARY = ours('core/dates/moment.ts');
/** Libraries of some screens, each with the hooks of ours that make little sense without it. */
const ROUTER = [
  /\/react-router\//,
  ours('ui/navigation/FlowRouter.tsx', 'ui/navigation/useRouteState.ts', 'ui/navigation/useHasPageBefore.ts'),
];
const FORMS = [/\/react-hook-form\//, ours('ui/forms/useUnmountAwareForm.ts')];
/** The library for calls that the store keeps, with the calls that all composers have. */
const QUERIES = [
  /\/(@reduxjs\/toolkit\/dist\/query|@standard-schema)\//,
  ours(
    'core/store/appBaseQuery.ts',
    'features/content/api/communicationApi.ts',
    'features/content/api/mentionsApi.ts',
    'features/content/shared/editor/useUserSearch.ts',
  ),
];
/** What little forms for writing need of the library for forms. */
const DRAFTS = ours(
  'ui/attachments/FileUploadField.tsx',
  'ui/forms/useDraftForm.ts',
  'ui/forms/useSubmit.ts',
);
/** The toolkit, with the libraries that only it uses. */
const TOOLKIT =
  /\/node_modules\/(@mui|@popperjs|@babel|clsx|dom-helpers|hoist-non-react-statics|prop-types|react-is|react-transition-group)\//;
/** Its larger controls, which only some forms have, and those that few of them have. */
const FIELDS =
  /\/@mui\/material\/\w+\/(\w*(Input|Select|SelectInput)|FormControl|FormHelperText|FormLabel|InputLabel|TextField)\./;
const CHOICES = /\/@mui\/(x-|material\/\w+\/(\w*Autocomplete|Alert|Chip|Tabs?)\.)/;
/** Our own controls, built from the toolkit's. */
const CONTROLS = new RegExp(`${TOOLKIT.source}|/src/(core|i18n|ui)/`);
/** Letters of code. */
const SMALL = 8000;

/**
 * Small things that several parts share come together: a phone waits longer for ten small files than for one. What the
 * first screens need has chunks that hold little else: one for each of them, one for each pair that shares much, and one
 * for all else that several share. All other parts have one chunk a feature, one for what all features use, and three for
 * controls: with their many files, a form would stand later than it takes to read a few that it doesn't show.
 */
export function nameSmallChunk(id: string, graph: ModuleGraph) {
  if (isNeededBy(FIRST_CALLS, id, graph)) return 'first-calls';
  // The date library has one chunk with all that it needs or that needs it: others can do without.
  if (isNeededBy(DATE_LIBRARY, id, graph)) return 'dates';
  if (ROUTER.some((pattern) => pattern.test(id))) return 'router';
  if (FORMS.some((pattern) => pattern.test(id))) return 'forms';
  if (QUERIES.some((pattern) => pattern.test(id))) return 'queries';
  if (DRAFTS.test(id)) return 'composer';
  const kind = [TOOLKIT, OURS, CONTROLS].find((pattern) => isSmall(pattern, id, graph));
  if (!kind) return DATES.test(id) ? 'dates' : null;
  const screens = Object.entries(FIRST_SCREENS).flatMap(([name, screen]) =>
    isNeededBy(screen, id, graph) ? name : [],
  );
  const names = screens.join('-');
  if (screens.length === 1 || PAIRS.includes(names)) return `first-${names}`;
  if (screens.length) return 'first-screens';
  if (kind === OURS) return OURS.exec(id)?.[1] ?? 'common';
  if (needs(CHOICES, id, graph)) return 'choices';
  return needs(FIELDS, id, graph) ? 'fields' : 'controls';
}

/** Whether it is small, and brings nothing large to a page that has the shell. The toolkit counts as a whole. */
function isSmall(kind: RegExp, id: string, graph: ModuleGraph, seen = new Set<string>()): boolean {
  if (seen.has(id) || nameChunk(id, graph)) return true;
  seen.add(id);
  const { code, importedIds = [] } = graph.getModuleInfo(id) ?? {};
  if (!kind.test(id) || !code || (code.length > SMALL && !TOOLKIT.test(id))) return false;
  return importedIds.every((imported) => isSmall(kind, imported, graph, seen));
}

function needs(part: RegExp, id: string, graph: ModuleGraph, seen = new Set<string>()): boolean {
  if (seen.has(id)) return false;
  seen.add(id);
  const { importedIds = [] } = graph.getModuleInfo(id) ?? {};
  return part.test(id) || importedIds.some((imported) => needs(part, imported, graph, seen));
}
