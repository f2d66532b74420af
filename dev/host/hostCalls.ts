import { accountCalls } from '../features/account/calls';
import { assistantCalls } from '../features/assistant/calls';
import { clockinCalls } from '../features/clockin/calls';
import { dashboardCalls } from '../features/dashboard/calls';
import { feedCalls } from '../features/feed/calls';
import { loginCalls } from '../features/login/calls';
import { messengerCalls } from '../features/messenger/calls';
import { performanceCalls } from '../features/performance/calls';
import { timeOffCalls } from '../features/timeOff/calls';
import { timesheetCalls } from '../features/timesheet/calls';

/** Calls of the global functions, written as an address gives them: a name and JSON arguments. */
export interface CallGroup {
  title: string;
  /** The host page on which the app makes these calls. Without one they go to the open page. */
  page?: string;
  /** The first one opens the page. */
  calls: string[];
}

/** Every global function, with arguments to begin with. */
export const HOST_CALLS: CallGroup[] = [
  {
    title: 'Tell the open screen',
    calls: [
      'forceRefresh()',
      'goBack()',
      'unmountIfCan()',
      'showDeliveryDatePicker()',
      'dispatchIntegrationEvent("global:reinit")',
    ],
  },
  ...feedCalls,
  ...dashboardCalls,
  ...clockinCalls,
  ...timesheetCalls,
  ...timeOffCalls,
  ...messengerCalls,
  ...assistantCalls,
  ...performanceCalls,
  ...loginCalls,
  ...accountCalls,
  { title: 'Any screen', page: 'index', calls: ['renderIntoContainer("#app", "ShellReport")'] },
];

/** The call with which the app opens this page. */
export function findFirstCall(page: string) {
  return HOST_CALLS.find((group) => group.page === page)?.calls[0];
}

/** Fails on everything but a known name with JSON arguments: an address must not run code of its own. */
export function parseCall(text: string) {
  const [, name = '', args = ''] = /^\s*(\w+)\((.*)\)\s*$/s.exec(text) ?? [];
  const isKnown = HOST_CALLS.some(({ calls }) => calls.some((call) => call.startsWith(`${name}(`)));
  if (!name || !isKnown) throw new Error(`"${text}" calls no global function`);
  return { name, args: JSON.parse(`[${args}]`) as unknown[] };
}
