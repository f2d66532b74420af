/*
 * Uses the time off page by touch: a request from the empty form to its cancellation, the form
 * without a signal, the way back into the list, and what is loaded for whom. The first test is one
 * long path in which each stage needs what the one before has left; the others start with a page
 * of their own. `api.conditions` makes calls fail, and `api.requests` shows which calls were made.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('a worker asks for two days and some pay, sends it once the server can, and takes it back', async () => {
  const { page, api, events, errors } = await openPage('mobile-time-off.html?call=renderMobileTimeOff()');
  await page.getByRole('button', { name: 'Request time off' }).tap();
  await page.getByRole('combobox', { name: 'Type' }).tap();
  await page.getByRole('option', { name: 'Vacation (62.5 hours)' }).tap();
  await page.getByLabel('Reason (optional)').fill('My sister marries');

  await page.getByRole('combobox', { name: 'Dates' }).tap();
  // The 15th and the 16th both count, which gives the "2 days" that the list shows at the end.
  for (const [field, day] of [
    ['Start date', '15'],
    ['End date', '16'],
  ] as const) {
    await page.getByRole('combobox', { name: field }).tap();
    const calendar = page.getByRole('dialog', { name: field });
    // Two months on, there is no request yet that would be in the way. The calendar for the end opens at the start.
    if (field === 'Start date') {
      await calendar.getByRole('button', { name: 'Next' }).tap();
      await calendar.getByRole('button', { name: 'Next' }).tap();
    }
    const cell = calendar.getByRole('gridcell', { name: day, exact: true });
    // While a month slides in, the one before is still there and has the same day.
    await expect.poll(() => cell.count()).toBe(1);
    await cell.tap();
    // The next field is tapped once the calendar is gone, so that the tap can't land on it.
    await calendar.waitFor({ state: 'detached' });
  }
  await page.getByRole('button', { name: 'Done' }).tap();
  // This has to be checked before the failure below, which would put an error of its own into the
  // list.
  expect(errors).toEqual([]);
  await page.getByRole('switch', { name: 'Also cash out hours' }).tap();
  await page.getByPlaceholder('Enter hours').fill('1.25');

  api.conditions = ['500@timeOffRequest'];
  await page.getByRole('button', { name: 'Send request' }).tap();
  await page.getByRole('alert').getByText('Something went wrong').waitFor();
  api.conditions = [];
  // A failed request must leave the form as it was, so that it can be sent again without typing
  // anything anew.
  expect(await page.getByLabel('Reason (optional)').inputValue()).toBe('My sister marries');
  await page.getByRole('button', { name: 'Send request' }).tap();
  await page.getByText('Your time-off and cash-out request was sent').waitFor();
  await page.getByRole('button', { name: 'Done' }).tap();

  const request = page.getByRole('article').first();
  await request.getByText('Time off: 2 days | Cash-out: 1.25 hours').tap();
  // Two clicks in a row, of which one may reach the server: the count below expects a single call.
  await request.getByRole('button', { name: 'Cancel', exact: true }).dblclick();
  await request.getByText('Canceled').waitFor();
  expect(api.requests.filter(({ path }) => path.endsWith('/cancel'))).toHaveLength(1);

  await page.getByRole('button', { name: 'Close' }).tap();
  await expect.poll(() => events).toContainEqual({ name: 'mobileTimeOff:onClose', detail: null });
});

test('the form opens, too, when the signal has gone since the requests were drawn', async () => {
  const { page } = await openPage('mobile-time-off.html');
  // Waits until the form's texts and code have been fetched ahead of need. Going offline any
  // earlier would cut off that very download. The texts are found by the end of their name, the
  // code by its beginning, since more follows after the hyphen.
  await page.waitForFunction(() => {
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const hasTexts = files.some(({ name }) => name.endsWith('/TimeOffRequestForm.json'));
    // The form's own code is run last, once all that it needs has come.
    const imports = files.filter(({ initiatorType }) => initiatorType === 'script');
    return hasTexts && imports.some(({ name }) => name.includes('/TimeOffRequestForm-'));
  });
  await page.context().setOffline(true);
  await page.getByRole('button', { name: 'Request time off' }).tap();
  await page.getByRole('combobox', { name: 'Type' }).waitFor();
});

test('whoever comes back from the form is where they were in the list', async () => {
  const { page } = await openPage('mobile-time-off.html');
  // The low window makes sure that the last card starts out of sight. If it were visible from the
  // beginning, the check at the end would prove nothing.
  await page.setViewportSize({ width: 390, height: 400 });
  const last = page.getByRole('article').last();
  // Compares the card's top edge with the window's lower one: at a height of 400, a top of 399 is
  // in sight and 400 isn't.
  const isInSight = () => last.evaluate((card) => card.getBoundingClientRect().top < innerHeight);
  await last.waitFor();
  expect(await isInSight()).toBe(false);
  await last.scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: 'Request time off' }).tap();
  await page.getByRole('heading', { name: 'Request time off' }).waitFor();
  await page.getByRole('button', { name: 'Back' }).tap();
  await last.waitFor();
  expect(await isInSight()).toBe(true);
});

test('whoever opens the page after a colleague gets their own requests, and the next time asks for no others', async () => {
  const { page, api, errors } = await openPage('mobile-time-off.html?session=dana');
  // Same page and same storage, but another person: what was kept for the first must not be shown
  // to the second.
  const url = page.url().replace('session=dana', 'session=luis');
  const openAndList = async () => {
    // Empties the log in place, so that the same array goes on collecting and holds the calls of
    // this visit alone.
    api.requests.length = 0;
    await page.goto(url);
    await page.getByRole('article').first().waitFor();
    return api.requests.map(({ path }) => path).filter((path) => path.startsWith('worker/'));
  };
  await page.getByRole('article').first().waitFor();
  const own = ['worker/worker-2/accruedLedger', 'worker/worker-2/timeOffRequest'];
  // The first visit may ask for more than these two. The second has to make exactly these calls,
  // in this order.
  expect(await openAndList()).toEqual(expect.arrayContaining(own));
  expect(await openAndList()).toEqual(own);
  expect(errors).toEqual([]);
});
