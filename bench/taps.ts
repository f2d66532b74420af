import type { Locator, Page } from 'playwright';
import type { Records } from '../dev/records/records';

export interface Tap {
  name: string;
  /** What the finger lands on. `time` counts from 0. */
  find: (page: Page, time: number) => Locator;
  /** Typed there instead of a tap. */
  letter?: string;
  /** Elements that tell when the tap is answered: they come, go, or change their text. */
  shows: string;
  /** Leads back to where it can be done again. */
  goBack?: (page: Page, records: Records) => Promise<unknown>;
}

export interface TapScreen {
  address: string;
  /** Opens the page with an empty cache on a slow line. It should have brought the code for the tap once it is at rest. */
  isNew?: true;
  /** If set, the way to the end of the list is measured first. This names its row in the table. */
  scroll?: string;
  /** Leads from the opened page to where the taps are. */
  prepare?: (page: Page) => Promise<unknown>;
  taps: Tap[];
}

const CHAT = 'index.html?call=chatRender({"appId":"large","userId":"member-2","accessToken":"stand-in"})';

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
        find: (page, time) => page.getByRole('button', { name: 'Like' }).nth(time),
        shows: '[aria-pressed=true]',
      },
      {
        name: 'Answer a poll',
        find: (page, time) => page.getByRole('radio').nth(time),
        shows: 'label:has(:checked)',
      },
      {
        name: 'Open a post',
        find: (page, time) => page.getByRole('article').nth(time).locator('header button').first(),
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
        find: (page) => page.getByText('Everything'),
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
        find: (page) => button(page, 'Send'),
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
        find: (page) => button(page, 'Confirm'),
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
        find: (page) => button(page, 'Next'),
        shows: '[role=grid]',
      },
      {
        name: 'Pick a day',
        find: (page, time) => page.getByRole('gridcell', { name: `${20 + time}`, exact: true }),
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
        find: (page) => page.getByText('View leaderboard'),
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
        find: (page) => page.getByPlaceholder('Nickname'),
        letter: 'a',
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
        find: (page) => button(page, 'Filters'),
        shows: '[role=dialog] input',
        goBack: (page) => page.keyboard.press('Escape'),
      },
      {
        name: 'First comment',
        find: (page) => button(page, 'Add a comment...').first(),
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
        find: (page) => button(page, 'Request time off'),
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
