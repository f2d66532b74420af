/*
 * Opens each address, waits for its content, and then fails when two of the requests made so far
 * have the same path, page and level. Some addresses also carry a call for the page to run, so
 * that an early request can be compared with what the drawn screen asks for.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test.each([
  { address: 'index.html', content: 'The new deck oven' },
  { address: 'mobile_clocking_widget.html', content: 'Clock in' },
  {
    address: 'mobile_clocking_widget.html?call=mobileClockInConfirmationRender("ShiftBegin",null)',
    content: 'Confirm',
  },
  { address: 'announcement_list.html', content: 'Fire drill' },
  { address: 'mobile-time-off.html', content: 'Vacation' },
  { address: 'mobile-timesheet.html', content: 'Pending' },
  { address: 'mobile-timesheet.html?call=mobileTimesheetRender()', content: 'Pending' },
])('what goes out before the code of $address is there serves the screen', async ({ address, content }) => {
  const { page, api } = await openPage(address);
  await page.getByText(content).first().waitFor();
  // An early call with another query than the screen's is one too many as well.
  const asked = api.requests.map(({ path, query }) => `${path} ${query.page} ${query.level}`);
  // Keeps a call when the same text stands earlier in the list: of `a, b, a` the second `a` stays,
  // and the failure names it.
  expect(asked.filter((call, index) => asked.indexOf(call) < index)).toEqual([]);
});
