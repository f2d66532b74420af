import { isNeededBy, type ModuleGraph, nameChunk, ours } from './nameChunk.ts';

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

/** First screens that share enough code for a file of their own. */
const PAIRS = ['feed-announcements', 'clockin-timesheet'];

/** The question before a punch. People come to it from a first screen, which has brought what both need. */
const CLOCK_QUESTION = ours('features/clockin/confirmation/MobileWidgetClockInConfirmation.tsx');

const OURS = /\/src\/(?:features\/(\w+))?/;
/** Sends calls while the code of a screen still loads, so it must not wait for any of that. */
const FIRST_CALLS = ours('shell/firstCalls.ts');
const DATES = /\/src\/core\/dates\//;
const COMPOSERS = /\/src\/features\/composer\//;
const DATE_LIBRARY = ours('core/dates/moment.ts');
/** What comes together wherever it is needed. */
const TOGETHER: Record<string, RegExp[]> = {
  // Libraries of some screens, each with the hooks of ours that make little sense without it.
  router: [
    /\/react-router\//,
    ours(
      'ui/navigation/FlowRouter.tsx',
      'ui/navigation/useRouteState.ts',
      'ui/navigation/useHasPageBefore.ts',
    ),
  ],
  forms: [/\/react-hook-form\//, ours('ui/forms/useUnmountAwareForm.ts')],
  // The library for calls that the store keeps, with the calls that all composers have.
  queries: [
    /\/(@reduxjs\/toolkit\/dist\/query|@standard-schema)\//,
    ours(
      'core/store/appBaseQuery.ts',
      'features/content/api/communicationApi.ts',
      'features/content/api/mentionsApi.ts',
      'features/content/shared/editor/useUserSearch.ts',
    ),
  ],
  // What little forms for writing need of the library for forms.
  composer: [ours('ui/attachments/FileUploadField.tsx', 'ui/forms/useDraftForm.ts', 'ui/forms/useSubmit.ts')],
  writing: [
    ours(
      'features/assistant/shared/buildChatContext.ts',
      'features/composer/shared/sendTextOnce.ts',
      'features/content/api/writingAssistantApi.ts',
    ),
  ],
  // The whole forms for posts and announcements have all that the assistant offers to writers.
  composers: [
    ours(
      'features/assistant/shared/AnswerFeedback.tsx',
      'features/assistant/shared/CopilotFeedbackPanel.tsx',
      'features/assistant/shared/copilotParts.tsx',
    ),
  ],
  content: [ours('features/content/shared/editor/RichTextEditor.tsx')],
  // Buttons that are little more than one of the toolkit's.
  controls: [ours('features/content/shared/SplitButton.tsx')],
  // Tiny things that forms have in common with one first screen. With its own, they would bring all of that along.
  'first-screens': [
    ours(
      'core/bridge/hostPatience.ts',
      'core/bridge/usePageTitle.ts',
      'features/content/shared/poll/questionLayout.ts',
      'ui/buttons/Button.tsx',
      'ui/buttons/LookButton.ts',
      'ui/buttons/StepButton.tsx',
      'ui/feedback/FoundCount.tsx',
      'ui/forms/useKeepInView.ts',
      'ui/forms/useUnmountAnswer.ts',
      'ui/icons/LocationPinIcon.tsx',
    ),
  ],
};
/** The toolkit, with the libraries that only it uses. */
const TOOLKIT =
  /\/node_modules\/(@mui|@popperjs|@babel|clsx|dom-helpers|hoist-non-react-statics|prop-types|react-is|react-transition-group)\//;
/** Its larger controls, which only some forms have, and those that few of them have. */
const FIELDS =
  /\/@mui\/material\/\w+\/(\w*(Input|Select|SelectInput)|FormControl|FormHelperText|FormLabel|InputLabel|TextField)\./;
const CHOICES = /\/@mui\/(x-|material\/\w+\/(\w*Autocomplete|Alert|Chip|Tabs?)\.)/;
/** Our own controls, built from the toolkit's. */
const CONTROLS = new RegExp(`${TOOLKIT.source}|/src/(core|i18n|loading|ui)/`);
/** Characters of code. */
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
  const together = Object.entries(TOGETHER).find(([, files]) => files.some((pattern) => pattern.test(id)));
  if (together) return together[0];
  const kind = [TOOLKIT, OURS, CONTROLS].find((pattern) => isSmall(pattern, id, graph));
  if (!kind) return DATES.test(id) ? 'dates' : COMPOSERS.test(id) ? 'composers' : null;
  const screens = Object.entries(FIRST_SCREENS).flatMap(([name, screen]) =>
    isNeededBy(screen, id, graph) ? name : [],
  );
  const names = screens.join('-');
  if (screens.length === 1 || PAIRS.includes(names)) return `first-${names}`;
  if (screens.length) return 'first-screens';
  if (isNeededBy(CLOCK_QUESTION, id, graph)) return 'clock-question';
  const feature = OURS.exec(id)?.[1];
  // The assistant's sign stands wherever people write, so it comes with the code for writing.
  if (kind === OURS) return feature === 'assistant' ? 'content' : (feature ?? 'common');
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
