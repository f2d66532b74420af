/*
 * Opens screens as on a phone, doubles the letters, and measures in the browser whether the
 * content still fits. Widths go through findCut, which lists the elements that are too narrow for
 * what they hold; lines, height and the room around an emoji are measured by the tests themselves.
 * Content is waited for before a measurement, because a selector that finds nothing gives an empty
 * list, and that passes.
 */
import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { openPage } from './openPage';

const DAY = '{"timesheetId":"timesheet-2026-03-02","dayOfYear":61,"year":2026}';

/** As phones do it, which tell the page by no other measure: neither em nor rem grows. */
const doubleLetters = (page: Page) =>
  page.addStyleTag({ content: 'html { -webkit-text-size-adjust: 200% !important }' });

/**
 * Returns the start of each element's HTML instead of a count, so that a failure shows which ones
 * are cut.
 */
const findCut = (page: Page, selector: string) =>
  page
    .locator(selector)
    .evaluateAll((all) =>
      all.filter((box) => box.scrollWidth > box.clientWidth).map(({ outerHTML }) => outerHTML.slice(0, 200)),
    );

test('where the phone alone doubles the letters, long words, times and statuses stay whole', async () => {
  // Encoded because the call contains `#`, which would otherwise end the query of the address.
  const call = encodeURIComponent(`renderIntoContainer("#app", "DayClocks", ${DAY})`);
  const address = `mobile-timesheet.html?session=dana&locale=de_DE&call=${call}`;
  const { page } = await openPage(address, { isMobile: true });
  // Has to come after the page has opened: loading a page drops the styles that were added to the
  // one before.
  await doubleLetters(page);
  await page.getByRole('textbox').first().waitFor();
  await expect.poll(() => findCut(page, 'input, html, .MuiSelect-select')).toEqual([]);
  await page.evaluate('mobileTimesheetRender("worker-2")');
  // The days of the present one may all be waiting.
  await page.getByRole('button', { name: 'Zurück' }).tap();
  await page.getByText('Genehmigt').first().waitFor();
  await expect.poll(() => findCut(page, 'div:has(> table)')).toEqual([]);
  await page.evaluate('mobileTimesheetDayRender(2026, 61, 60, "worker-2")');
  // Counts the different lower edges of the text's boxes. Edges at 39.8 and 40.2 both round to 40
  // and make one line; a second line at 64 would make it two. The function runs in the browser, so
  // it can't use variables of this file.
  const countLines = (tab: Element) => {
    const words = document.createRange();
    words.selectNodeContents(tab);
    return new Set([...words.getClientRects()].map(({ bottom }) => Math.round(bottom))).size;
  };
  await expect.poll(() => page.getByRole('tab').locator('span').first().evaluate(countLines)).toBe(1);
});

test('in large letters, four lines of a chat message stay in sight while it is written', async () => {
  const call = encodeURIComponent(
    'chatRender({"appId":"usual","userId":"member-2","accessToken":"stand-in"})',
  );
  const { page } = await openPage(`index.html?call=${call}`, { isMobile: true });
  await doubleLetters(page);
  await page.getByRole('tab', { name: 'Chat' }).tap();
  await page.getByText('Dana Whitfield and others').tap();
  const field = page.getByRole('textbox', { name: 'Write a message' });
  await field.fill('I am\non my\nway to\nthe pier');
  // What is hidden below the field's edge, in pixels. One is tolerated, as both heights are
  // rounded; a whole hidden line is far more.
  await expect.poll(() => field.evaluate((box) => box.scrollHeight - box.clientHeight)).toBeLessThan(2);
});

test('large letters leave room for the rules of a score, and for each emoji', async () => {
  const rules = await openPage('employee_performance.html?call=renderEPRMobile("engagement-2")', {
    isMobile: true,
  });
  await doubleLetters(rules.page);
  await rules.page.getByRole('link', { name: 'Rules' }).tap();
  await rules.page.getByText('Late clock-in').waitFor();
  expect(await findCut(rules.page, 'div:has(> table)')).toEqual([]);

  const post = await openPage('index.html?session=dana&call=newsfeedRenderNewPost()', { isMobile: true });
  await doubleLetters(post.page);
  await post.page.getByRole('button', { name: 'Emoji' }).tap();
  // Measures the drawn emoji through a range, since its element may be wider or narrower than the
  // sign itself. A cell of 48 pixels with an emoji of 40 leaves 8; a negative result means that it
  // sticks out.
  const findRoom = (cell: Element) => {
    const emoji = document.createRange();
    emoji.selectNodeContents(cell.querySelector('span') ?? cell);
    return cell.clientWidth - emoji.getBoundingClientRect().width;
  };
  const cell = post.page.getByRole('gridcell', { name: 'grinning face', exact: true });
  expect(await cell.evaluate(findRoom)).toBeGreaterThan(0);
});
