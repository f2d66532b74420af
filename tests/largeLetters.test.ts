import { expect, test } from 'vitest';
import { openPage } from './openPage';

const DAY = '{"timesheetId":"timesheet-2026-03-02","dayOfYear":61,"year":2026}';

test('where the phone alone doubles the letters, times and statuses stay whole', async () => {
  const call = encodeURIComponent(`renderIntoContainer("#app", "DayClocks", ${DAY})`);
  const address = `mobile-timesheet.html?session=dana&call=${call}`;
  const { page } = await openPage(address, { isMobile: true });
  // It tells the page by no other measure: neither em nor rem grows.
  await page.addStyleTag({ content: 'html { -webkit-text-size-adjust: 200% !important }' });
  const findCut = (selector: string) =>
    page
      .locator(selector)
      .evaluateAll((all) =>
        all
          .filter((box) => box.scrollWidth > box.clientWidth)
          .map(({ outerHTML }) => outerHTML.slice(0, 200)),
      );

  await page.getByRole('textbox', { name: 'Time' }).first().waitFor();
  await expect.poll(() => findCut('input')).toEqual([]);
  await page.evaluate('mobileTimesheetRender("worker-2")');
  await page.getByText('Approved').first().waitFor();
  await expect.poll(() => findCut('div:has(> table)')).toEqual([]);
});
