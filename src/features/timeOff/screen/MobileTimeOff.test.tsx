import { HttpResponse } from 'msw';
import { expect, onTestFinished, test, vi } from 'vitest';
import type { Locator } from 'vitest/browser';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { refuse, rest } from '../../../../dev/api/rest';
import type { StandInApi } from '../../../../dev/api/standInApi';
import { MobileTimeOff } from './MobileTimeOff';

// Both rows for dana differ in the switch alone, so the fall from 3 buttons to 1 can only come
// from it.
test.each([
  { who: 'luis', count: 1, what: 'only the request that nobody has answered' },
  { who: 'dana', count: 3, what: 'also approved ones, where that is allowed' },
  { who: 'dana', count: 1, what: 'no approved ones, where the company forbids it', isForbidden: true },
])('$who can take back $what', async ({ who, count, isForbidden }) => {
  const { screen } = await open(who, ({ records }) => {
    if (!isForbidden) return;
    const off = { name: 'TeamDisableCancelApprovedPto', resource: 'Business', enabled: true };
    records.switches.switches.push(off);
  });
  // `nth` counts from zero, so this waits for the fifth card. Without it, the count below could
  // match while the list is still incomplete.
  await expect.element(screen.getByRole('article').nth(4)).toBeVisible();
  // Only buttons with `aria-expanded="false"` match, which leaves out the other buttons of the
  // screen. `elements()` does not wait by itself, hence the poll.
  await expect.poll(() => screen.getByRole('button', { expanded: false }).elements()).toHaveLength(count);
});

test('whoever is about to take a request back still sees the whole of it beside the button', async () => {
  const { screen } = await open('luis');
  const card = screen.getByRole('article').first();
  await card.getByRole('button', { expanded: false }).click();
  // Compares the left and right edges of each span with those of the card. In a card from 16 to
  // 359, a span that ends at 380 makes this false.
  const isWhole = () => {
    const { left, right } = card.element().getBoundingClientRect();
    const parts = [...card.element().querySelectorAll('span')].map((part) => part.getBoundingClientRect());
    return parts.every((part) => part.left >= left && part.right <= right);
  };
  await expect.poll(isWhole).toBe(true);
});

test('requests that can not be loaded are there after a refresh', async () => {
  const { screen, api } = await open('luis', (standIn) => {
    standIn.conditions = ['500@accruedLedger'];
  });
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  // The failure has to be lifted before the tap, or the refresh would meet it again.
  api.conditions = [];
  await screen.getByText('Refresh').click();
  await expect.element(screen.getByRole('article').first()).toBeVisible();
});

test('what the company has switched on is there after a refresh, too', async () => {
  const { screen, api } = await open('luis', (standIn) => {
    standIn.conditions = ['offline'];
  });
  await expect.element(screen.getByText('Please check your internet connection')).toBeVisible();
  api.conditions = [];
  await screen.getByText('Refresh').click();
  // The button depends on the company's settings and not on the requests, so the refresh must
  // fetch both anew.
  await expect.element(screen.getByRole('button', { name: 'Request cash-out' })).toBeVisible();
});

test('somebody who can ask for nothing reads so, and goes back to the requests that are there', async () => {
  const { screen, api } = await open('luis', (api) =>
    api.override(rest.get('worker/:id/accruedLedger', () => HttpResponse.json({ records: [] }))),
  );
  await screen.getByRole('button', { name: 'Request time off' }).click();
  await expect.element(screen.getByText('There is nothing you can request here')).toBeVisible();
  await screen.getByRole('button', { name: 'Back' }).click();
  await expect.element(screen.getByRole('article').first()).toBeVisible();
  // One call in total shows that the way back reveals the list that was already loaded, and does
  // not fetch it again.
  expect(api.requests.filter(({ path }) => path.endsWith('/timeOffRequest'))).toHaveLength(1);
});

test('a request without its days marks the field for them', async () => {
  const { screen } = await open('luis');
  await screen.getByRole('button', { name: 'Request time off' }).click();
  await screen.getByRole('combobox', { name: 'Type' }).click();
  await screen.getByRole('option', { name: 'Vacation' }).click();
  const dates = screen.getByRole('combobox', { name: 'Dates' });
  // The field must be valid at first. Otherwise the last check could pass without the attempt to
  // send having marked anything.
  await expect.element(dates).not.toBeInvalid();
  await screen.getByRole('button', { name: 'Send request' }).click();
  await expect.element(dates).toBeInvalid();
});

test('time off needs its days, and hours of a day an order', async () => {
  const { screen } = await open('luis');
  await screen.getByRole('button', { name: 'Request time off' }).click();
  await screen.getByRole('combobox', { name: 'Dates' }).click();
  await screen.getByRole('button', { name: 'Done' }).click();
  const endDate = screen.getByRole('combobox', { name: 'End date' });
  await expect.element(endDate).toHaveAccessibleDescription('This field is required.');
  await screen.getByRole('radio', { name: 'Partial day' }).click();
  // Opens a field, clicks the steps in their order and waits until the field's dialog has gone, so
  // that the next click can not land in a dialog that is still closing.
  const pick = async (field: string, ...steps: Locator[]) => {
    await screen.getByRole('combobox', { name: field }).click();
    for (const step of steps) await step.click();
    await expect.element(screen.getByRole('dialog', { name: field })).not.toBeInTheDocument();
  };
  // Without `exact`, a name also matches as a part of a longer one: "2PM" would find "12PM", too.
  const button = (name: string) => screen.getByRole('button', { name, exact: true });
  await pick('Start date', screen.getByRole('gridcell', { name: '15', exact: true }));
  await pick('Start time', button('10AM'), button('10:00 AM'));
  // 9:45 AM lies before the start at 10:00 AM, so the next Done must be refused with a message
  // about the order.
  await pick('End time', button('9AM'), button('9:45 AM'));
  await screen.getByRole('button', { name: 'Done' }).click();
  await expect.element(screen.getByText('that is after the start time')).toBeVisible();
  await pick('End time', button('2PM'), button('2:30 PM'));
  await screen.getByRole('button', { name: 'Done' }).click();
  const dates = screen.getByRole('combobox', { name: 'Dates' });
  // From 10:00 AM to 2:30 PM is 4.5 hours. The pattern leaves open what stands before the 15,
  // since the month depends on the day the test runs. The text is the value of an input, so it is
  // read from the element.
  await expect.poll(() => (dates.element() as HTMLInputElement).value).toMatch(/ 15, 4.5 hours$/);
});

test('a double tap on Back leads to the requests, and not out of the screen', async () => {
  const { screen } = await open('luis');
  await screen.getByRole('button', { name: 'Request time off' }).click();
  const back = screen.getByRole('button', { name: 'Back' });
  await expect.element(back).toBeVisible();
  // The place is measured before the tap, because the button may be gone afterwards.
  const { x, y } = back.element().getBoundingClientRect();
  const findUnderFinger = () => document.elementFromPoint(x + 20, y + 20);
  // A `detail` of 1 is what a single click by pointer carries, while a click from the keyboard has
  // 0.
  const tap = { clientX: x + 20, clientY: y + 20, detail: 1, bubbles: true };
  findUnderFinger()?.dispatchEvent(new MouseEvent('click', tap));
  // Nothing is awaited since the tap, so this looks at what a second tap would hit at once. A
  // button there would take that tap, such as the cross that leaves the screen.
  expect(findUnderFinger()?.closest('button')).toBeNull();
  // A click that comes later does reach the cross of the list.
  await screen.getByRole('button', { name: 'Close' }).click();
});

/**
 * Opens the cash-out form for luis and returns what the tests need to go on. `hours` and `send`
 * are locators, which look for their element at each use, so they still work after `begin` has
 * opened the form a second time.
 */
async function openCashOut() {
  const opened = await open('luis');
  const { screen, api } = opened;
  const begin = async () => {
    await screen.getByRole('button', { name: 'Request cash-out' }).click();
    await screen.getByRole('combobox', { name: 'Type' }).click();
    await screen.getByRole('option', { name: 'Vacation' }).click();
  };
  await begin();
  const hours = screen.getByRole('textbox', { name: 'Hours to cash out' });
  const send = screen.getByRole('button', { name: 'Send request' });
  /** Sends a request that arrives, while its answer gets lost. */
  const loseAnswer = async (amount: string) => {
    await hours.fill(amount);
    // The button is enabled only after the server has checked the hours, so the wait lets that
    // check finish before the connection gets bad.
    await expect.element(send).toBeEnabled();
    api.conditions = ['lost@timeOffRequest'];
    await send.click();
    await expect.element(screen.getByText('Please check your internet connection')).toBeVisible();
    api.conditions = [];
  };
  return { ...opened, begin, hours, send, loseAnswer };
}

test('the server is asked before a cash-out can be sent, but one whose answer got lost can go out again', async () => {
  const { screen, api, hours, send } = await openCashOut();
  await expect.element(screen.getByText('Tell how many hours')).toBeVisible();
  await expect.element(send).toBeDisabled();
  await hours.fill('2');
  await expect.element(send).toBeEnabled();

  const before = api.records.timeOffRequests.length;
  const errorMessage = 'You have asked for this already.';
  // From here on the check refuses these hours, as a server would that already holds the request.
  // The second send must get through regardless.
  api.override(rest.post('worker/accruedLedger/check', () => refuse('Taken', 400, { errorMessage })));
  api.conditions = ['lost@timeOffRequest'];
  await send.click();
  await expect.element(screen.getByText('Please check your internet connection')).toBeVisible();
  api.conditions = [];
  await send.click();
  await expect.element(screen.getByText('Your cash-out request was sent')).toBeVisible();
  // Two taps on send leave a single new record.
  expect(api.records.timeOffRequests).toHaveLength(before + 1);
});

test('a cash-out whose answer got lost is not asked for twice, nor by somebody who comes back later', async () => {
  // Only `Date` is faked. Timers keep running, as the waits of the test need them.
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const { screen, api, begin, hours, send, loseAnswer } = await openCashOut();
  const before = api.records.timeOffRequests.length;
  // There is an old request for as many hours, which must not pass for this one.
  await loseAnswer('1.5');
  // Some servers send all numbers as text, and some phones are hours ahead.
  const createdDate = new Date(Date.now() - 3 * 60 * 60_000).toISOString();
  // The newest record comes first, so this edits the request that has just arrived. Its 1.5 hours
  // are 90 minutes, here as text, and its date lies three hours behind the clock of the phone.
  Object.assign(api.records.timeOffRequests[0] ?? {}, { cashOutAmount: '90', createdDate });
  await screen.getByRole('button', { name: 'Back' }).click();
  // The list behind the form has failed to load meanwhile, and loads anew by itself.
  await expect.element(screen.getByText('Refresh')).not.toBeInTheDocument();
  // The faked clock stands still until it is set, so this makes it exactly 40 minutes later.
  vi.setSystemTime(Date.now() + 40 * 60_000);
  await begin();
  await hours.fill('1.5');
  // The first request had no reason. The new one must still pass for the same request, as its type
  // and hours are equal.
  await screen.getByRole('textbox', { name: 'Reason' }).fill('Rent');
  await send.click();
  await expect.element(screen.getByText('Your cash-out request was sent')).toBeVisible();
  expect(api.records.timeOffRequests).toHaveLength(before + 1);
});

test('whoever asks for something else after a lost answer sees what has arrived, and can take it back first', async () => {
  const { screen, api, hours, send, loseAnswer } = await openCashOut();
  const before = api.records.timeOffRequests.length;
  await loseAnswer('2');
  await hours.fill('3');
  await expect.element(send).toBeEnabled();
  await send.click();
  await expect.element(screen.getByText('Your earlier request has arrived')).toBeVisible();
  // The second send has stored nothing: 3 hours are not the 2 that arrived, so the worker is shown
  // those first.
  expect(api.records.timeOffRequests).toHaveLength(before + 1);
  await screen.getByRole('button', { name: 'Cancel' }).click();
  await expect.element(screen.getByRole('status').getByText('Canceled')).toBeVisible();
  await send.click();
  await expect.element(screen.getByText('Your cash-out request was sent')).toBeVisible();
  // The two newest records are the canceled one of 2 hours and the new one. Only the latter is
  // still pending, with 3 hours, or 180 minutes.
  const open = api.records.timeOffRequests.slice(0, 2).filter(({ status }) => status === 'Pending');
  expect(open.map(({ cashOutAmount }) => cashOutAmount)).toEqual([180]);
});

test('a cash-out whose answer got lost can be asked for again once it has been declined', async () => {
  const { screen, api, begin, hours, send, loseAnswer } = await openCashOut();
  const before = api.records.timeOffRequests.length;
  await loseAnswer('2');
  Object.assign(api.records.timeOffRequests[0] ?? {}, { status: 'Declined' });
  await screen.getByRole('button', { name: 'Back' }).click();
  await begin();
  await hours.fill('2');
  await send.click();
  await expect.element(screen.getByText('Your cash-out request was sent')).toBeVisible();
  // A declined request does not stand for the new one, so both are on record.
  expect(api.records.timeOffRequests).toHaveLength(before + 2);
});

test('a second cash-out of as many hours is none that arrived before', async () => {
  const { screen, api, begin, hours, send } = await openCashOut();
  const before = api.records.timeOffRequests.length;
  await hours.fill('2');
  await send.click();
  await screen.getByRole('button', { name: 'Done' }).click();
  await begin();
  await hours.fill('2');
  await expect.element(send).toBeEnabled();
  // This time the call fails without storing anything. The equal request from before had its
  // answer, so it must not be mistaken for this one.
  api.conditions = ['500@timeOffRequest'];
  await send.click();
  await expect.element(screen.getByRole('alert')).toBeVisible();
  api.conditions = [];
  await send.click();
  await expect.element(screen.getByText('Your cash-out request was sent')).toBeVisible();
  // The first request and the last attempt count, and the failed one in between does not.
  expect(api.records.timeOffRequests).toHaveLength(before + 2);
});

/**
 * Tests run only once the whole module has been evaluated, so those above can use this constant.
 */
const open = (who: string, prepare?: (api: StandInApi) => void) =>
  renderInApp(<MobileTimeOff />, who, {}, prepare);
