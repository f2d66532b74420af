/*
 * Renders `PostDates` for a reader and for the sender of a post, and compares the whole text with
 * what each should see in New York, whatever the time zone of the machine.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { setBusinessCalendar } from '../../../core/dates/moment';
import { AppContext, type AppContextValue } from '../../../core/session/AppContext';
import { PostDates } from './PostDates';

const createdDate = '2025-01-05T15:45:00.000Z';
/**
 * Keeps a delivery in the future whenever the tests run.
 */
const nextYear = new Date().getFullYear() + 1;

// A text without a zone counts as UTC: 02:30 on January 7 is 9:30 PM of the day before in New
// York. With "+02:00" the same text means 00:30 UTC, hence 7:30 PM.
test.each([
  { viewer: 'reader', dates: { createdDate }, shown: 'Jan 5, 10:45 AM' },
  { viewer: 'reader', dates: { createdDate, deliveryDate: '2025-01-07T02:30' }, shown: 'Jan 6, 9:30 PM' },
  {
    viewer: 'reader',
    dates: { createdDate, deliveryDate: '2025-01-07T02:30+02:00' },
    shown: 'Jan 6, 7:30 PM',
  },
  {
    viewer: 'reader',
    dates: { createdDate, deliveryDate: `${nextYear}-01-07T17:00` },
    shown: 'Jan 7, 12:00 PM',
  },
  {
    viewer: 'sender',
    dates: { createdDate, deliveryDate: `${nextYear}-01-07T17:00` },
    shown: 'Scheduled for Jan 7, 12:00 PM',
  },
  { viewer: 'reader', dates: { createdDate, expiryDate: '2025-01-09T15:00' }, shown: 'Jan 5, 10:45 AM' },
  {
    viewer: 'sender',
    dates: { createdDate, expiryDate: '2025-01-09T15:00' },
    shown: 'Jan 5, 10:45 AM (expires Jan 9, 10:00 AM)',
  },
])('in New York, $dates shows the $viewer $shown', async ({ viewer, dates, shown }) => {
  setBusinessCalendar('America/New_York', 0);
  const context = { appState: { profile: { memberId: viewer } } } as unknown as AppContextValue;
  const post = { sender: { id: 'sender', displayName: 'Dana' }, ...dates };
  const screen = await render(
    <AppContext value={context}>
      <PostDates post={post} />
    </AppContext>,
  );
  // Only an exact match proves that a reader's date comes without "Scheduled for" or "expires".
  await expect.element(screen.getByText(shown, { exact: true })).toBeVisible();
});
