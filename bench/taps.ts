import type { Page } from 'playwright';
import type { Records } from '../dev/records/records';

export interface Tap {
  name: string;
  /** Taps, or types a letter. `time` counts from 0. */
  act: (page: Page, time: number) => Promise<unknown>;
  /** What then looks different: its texts, or whether it is there. */
  shows: string;
  /** Leads back to where it can be done again. */
  goBack?: (page: Page, records: Records) => Promise<unknown>;
}

export interface TapScreen {
  address: string;
  /** Opened for the first time, on a slow line, and looked at: the code for each tap should be there by then. */
  isNew?: true;
  /** Names the row for the way to the end of the list, which comes first. */
  scroll?: string;
  /** Goes where the taps are. */
  prepare?: (page: Page) => Promise<unknown>;
  taps: Tap[];
}

const CHAT = 'index.html?call=chatRender({"appId":"large","userId":"member-2","accessToken":"stand-in"})';

/** Playwright otherwise asks the page, before each touch, what lies under the finger: on a slow phone that takes a while. */
const AT_ONCE = { force: true };

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true, disabled: false });

const writeMessage = (page: Page) => page.getByPlaceholder('Write a message').fill('On my way');

const awaitQuestion = (page: Page) => button(page, 'Confirm').waitFor();

const openCalendar = (page: Page) => page.getByRole('combobox', { name: 'Start date' }).tap();

/** What people tap most, each on its screen. */
export const TAP_SCREENS: TapScreen[] = [
  {
    address: 'index.html',
    scroll: 'Scroll through the newsfeed',
    taps: [
      {
        name: 'Like a post',
        act: (page, time) => page.getByRole('button', { name: 'Like' }).nth(time).tap(AT_ONCE),
        shows: '[aria-pressed=true]',
      },
      {
        name: 'Answer a poll',
        act: (page, time) => page.getByRole('radio').nth(time).tap(AT_ONCE),
        shows: 'label:has(:checked)',
      },
      {
        name: 'Open a post',
        act: (page, time) =>
          page.getByRole('article').nth(time).locator('header button').first().tap(AT_ONCE),
        shows: '[aria-label=Back]',
        goBack: (page) => button(page, 'Back').tap(),
      },
    ],
  },
  {
    address: CHAT,
    prepare: (page) => page.getByRole('tab', { name: 'Chat' }).tap(),
    taps: [
      {
        name: 'Open a chat',
        act: (page) => page.getByText('Everything').tap(AT_ONCE),
        shows: '[role=log]',
        goBack: (page) => button(page, 'Close').tap(),
      },
    ],
  },
  {
    address: CHAT,
    async prepare(page) {
      await page.getByRole('tab', { name: 'Chat' }).tap();
      await page.getByText('Everything').tap();
      await page.getByRole('log').evaluate(showThousandMessages);
      await writeMessage(page);
    },
    taps: [
      {
        name: 'Send a message',
        act: (page) => button(page, 'Send').tap(AT_ONCE),
        shows: '[role=log]',
        goBack: writeMessage,
      },
    ],
  },
  {
    address: 'mobile_clocking_widget.html?call=mobileClockInConfirmationRender("ShiftBegin",null)',
    prepare: awaitQuestion,
    taps: [
      {
        name: 'Clock in',
        act: (page) => button(page, 'Confirm').tap(AT_ONCE),
        shows: '[role=progressbar]',
        async goBack(page, { workDays }) {
          await page.getByText('Your shift has started').waitFor();
          workDays['worker-2']?.records.splice(0);
          await page.reload();
          await awaitQuestion(page);
        },
      },
    ],
  },
  {
    address: 'mobile-time-off.html',
    async prepare(page) {
      await button(page, 'Request time off').tap();
      await page.getByRole('combobox', { name: 'Dates' }).tap();
      await openCalendar(page);
    },
    taps: [
      {
        name: 'Look at the next month',
        act: (page) => button(page, 'Next').tap(AT_ONCE),
        shows: '[role=grid]',
      },
      {
        name: 'Pick a day',
        act: (page, time) => page.getByRole('gridcell', { name: `${20 + time}`, exact: true }).tap(AT_ONCE),
        shows: 'input',
        goBack: openCalendar,
      },
    ],
  },
  {
    address: 'employee_performance.html',
    taps: [
      {
        name: 'Open the leaderboard',
        act: (page) => page.getByText('View leaderboard').tap(AT_ONCE),
        shows: 'h1',
        goBack: (page) => page.evaluate('goBack()'),
      },
    ],
  },
  {
    address: 'profile_management.html',
    taps: [
      {
        name: 'Write in the profile',
        act: (page) => page.getByPlaceholder('Nickname').press('a'),
        shows: 'input',
      },
    ],
  },
  {
    address: 'index.html',
    isNew: true,
    taps: [
      {
        name: 'First filter',
        act: (page) => button(page, 'Filters').tap(AT_ONCE),
        shows: '[role=dialog] input',
        goBack: (page) => page.keyboard.press('Escape'),
      },
      {
        name: 'First comment',
        act: (page) => button(page, 'Add a comment...').first().tap(AT_ONCE),
        shows: '[contenteditable], textarea',
      },
    ],
  },
  {
    address: 'mobile-time-off.html',
    isNew: true,
    taps: [
      {
        name: 'First request for time off',
        act: (page) => button(page, 'Request time off').tap(AT_ONCE),
        shows: 'input',
      },
    ],
  },
];

/** Runs in the page: older messages come while somebody scrolls. */
async function showThousandMessages(log: Element) {
  while (log.querySelectorAll('[data-own]').length < 1000) {
    log.scrollTop = -log.scrollHeight;
    await new Promise(requestAnimationFrame);
  }
  log.scrollTop = 0;
}
