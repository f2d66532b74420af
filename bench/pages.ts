/**
 * How much longer than the floor page a first opening may take, as a part of what the floor page takes then: people wait
 * for the screens of the home page many times a day.
 */
const HOME = 0.3;
const OTHER = 0.5;
/** Where another page has brought the code, there is less to wait for than on the floor page. */
const PREPARED = 0;

/** The same for later openings, as a part of the floor page's first one: its later ones are so short that chance decides. */
export const LATER_LIMIT = 0.25;

export interface BenchPage {
  name: string;
  address: string;
  /** With it the page becomes useful. */
  text: string;
  limit: number;
  /** The page from which people come: it has brought the code. */
  before?: string;
}

/** The built pages. Of the home page's screens that share their code, one stands for all. */
export const PAGES: BenchPage[] = [
  { name: 'Newsfeed', address: 'index.html', text: 'The new deck oven', limit: HOME },
  { name: 'Sign-in', address: 'login.html', text: 'Sign in', limit: HOME },
  { name: 'Clock-in', address: 'mobile_clocking_widget.html', text: 'Current time', limit: HOME },
  {
    name: 'Dashboard',
    address: 'widget.html?call=dashboardRenderWidget("TimesheetApprovalRate")',
    text: '> 48 h',
    limit: HOME,
  },
  {
    name: 'Instant pay',
    address: 'widget.html?call=renderRereruzIdaBanner(false)',
    text: 'Your pay',
    limit: HOME,
  },
  {
    name: 'New post',
    before: 'index.html?session=dana',
    address: 'index.html?session=dana&call=newsfeedRenderNewPost()',
    text: 'Category',
    limit: PREPARED,
  },
  {
    name: 'Clock-in question',
    before: 'mobile_clocking_widget.html',
    address: 'mobile_clocking_widget.html?call=mobileClockInConfirmationRender("ShiftBegin",null)',
    text: 'Confirm',
    limit: PREPARED,
  },
  { name: 'Timesheet', address: 'mobile-timesheet.html', text: '$', limit: OTHER },
  { name: 'Announcements', address: 'announcement_list.html', text: 'Fire drill', limit: OTHER },
  { name: 'Time off', address: 'mobile-time-off.html', text: 'Your requests', limit: OTHER },
];
