export interface BenchPage {
  name: string;
  address: string;
  /** The page is useful as soon as this text shows. */
  text: string;
  /** The page from which people come: it has brought the code. */
  before?: string;
}

/** The built pages. Of the home page's screens that share their code, one stands for all. */
export const PAGES: BenchPage[] = [
  { name: 'Newsfeed', address: 'index.html', text: 'The new deck oven' },
  { name: 'Sign-in', address: 'login.html', text: 'Sign in' },
  { name: 'Clock-in', address: 'mobile_clocking_widget.html', text: 'Current time' },
  {
    name: 'Dashboard',
    address: 'widget.html?call=dashboardRenderWidget("TimesheetApprovalRate")',
    text: '> 48 h',
  },
  {
    name: 'Instant pay',
    address: 'widget.html?call=renderRereruzIdaBanner(false)',
    text: 'Your pay',
  },
  {
    name: 'New post',
    before: 'index.html?session=dana',
    address: 'index.html?session=dana&call=newsfeedRenderNewPost()',
    text: 'Category',
  },
  {
    name: 'Clock-in question',
    before: 'mobile_clocking_widget.html',
    address: 'mobile_clocking_widget.html?call=mobileClockInConfirmationRender("ShiftBegin",null)',
    text: 'Confirm',
  },
  { name: 'Timesheet', address: 'mobile-timesheet.html', text: '$' },
  { name: 'Announcements', address: 'announcement_list.html', text: 'Fire drill' },
  { name: 'Time off', address: 'mobile-time-off.html', text: 'Your requests' },
];
