/*
 * Plays through the messenger in a browser as a user and as the host app: it clicks and types
 * through locators, sends the events of the bridge, and steers the chat service through what
 * openMessenger returns. Locators look their element up anew at each use, so one can be made
 * before its element exists and used again after a redraw. Checks with expect.element and
 * expect.poll try again until they hold, while a plain expect looks once, so it follows a step
 * that proves things have settled. A fault is set just before the step it should hit, after
 * whatever must still load normally.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { tap } from '../../../../dev/api/tap';
import { allAnswered } from '../../../../dev/api/testApi';
import { openMessenger } from '../../../../dev/features/messenger/openMessenger';
import { dispatchIntegrationEvent, listenToEvents } from '../../../core/bridge/bridge';
import { startDates } from '../../../core/dates/startDates';

/** The conversation with Dana alone. */
const URL = 'channel-4';

/**
 * Opens the messenger, goes to the chat tab and from there into the conversation with Dana. What
 * openMessenger returns is passed on, with write and log added, so a test can still reach chat()
 * or api.
 */
async function openConversation() {
  const messenger = await openMessenger();
  const { screen } = messenger;
  await screen.getByRole('tab', { name: 'Chat' }).click();
  // Without exact, getByText also finds longer texts that contain the name, and a click on several
  // matches fails.
  await screen.getByText('Dana Whitfield', { exact: true }).click();
  // Resolves once Send has been clicked, not once the message has arrived. Tests therefore set the
  // connection or the trouble before they call it, and wait for the outcome themselves.
  const write = async (text: string) => {
    await screen.getByPlaceholder('Write a message').fill(text);
    await screen.getByRole('button', { name: 'Send' }).click();
  };
  // The list stays behind the conversation, and shows its last message, too.
  return { ...messenger, write, log: screen.getByRole('log') };
}

// The connection is cut only after "Coming!" shows, so the conversation has loaded and sending
// alone is hit. The count at the end rules out that the waiting copy stays beside the one that has
// arrived.
test('what is written without a connection waits, and goes once when it is back', async () => {
  const { log, chat, write } = await openConversation();
  await expect.element(log.getByText('Coming!')).toBeVisible();
  chat().setConnected(false);
  await write('Which van?');
  await expect.element(log.getByText('Not sent')).toBeVisible();
  chat().setConnected(true);
  await expect.element(log.getByText('Not sent')).not.toBeInTheDocument();
  expect(log.getByText('Which van?').elements()).toHaveLength(1);
  // The colleague answers what has arrived.
  await expect.element(log.getByText(/On my way|Thanks, that|See you at four/)).toBeVisible();
});

// Clicking Send takes the focus away from the field, so the messenger has to give it back.
test('the next message can be written at once', async () => {
  const { screen, log, write } = await openConversation();
  await write('Which van?');
  await expect.element(log.getByText('Which van?')).toBeVisible();
  await expect.element(screen.getByPlaceholder('Write a message')).toHaveFocus();
});

// The list loads while there is a connection, and the conversation is then tapped without one.
// Nothing is tapped after the connection returns, so the messages have to load by themselves.
test('a conversation that was opened without a connection is there once that is back', async () => {
  const { screen, chat } = await openMessenger();
  await screen.getByRole('tab', { name: 'Chat' }).click();
  await expect.element(screen.getByText('Can you bring the apron')).toBeVisible();
  chat().setConnected(false);
  await screen.getByText('Can you bring the apron').click();
  await expect.element(screen.getByText(/Something went wrong/)).toBeVisible();
  chat().setConnected(true);
  await expect.element(screen.getByRole('log').getByText('Coming!')).toBeVisible();
});

test('a message is drawn once on its way, so that a screen reader says it once', async () => {
  const { log, write } = await openConversation();
  await expect.element(log.getByText('Coming!')).toBeVisible();
  // Gathers the text of nodes added to the log. A wrapper that arrives with the message inside
  // counts as one entry, because textContent takes in its descendants; a node swapped for a new
  // one once the message is confirmed would make a second.
  const drawn: (string | null)[] = [];
  const observer = new MutationObserver((changes) => {
    for (const { addedNodes } of changes)
      drawn.push(...[...addedNodes].map(({ textContent }) => textContent));
  });
  // Starts after the old messages are drawn and before the new one is written, so that nothing but
  // the new traffic is recorded. Messages may be added deeper than the log's own children, hence
  // subtree.
  observer.observe(log.element(), { childList: true, subtree: true });
  await write('Which van?');
  // Waiting for the colleague's answer covers the whole way of the message, including any redraw
  // when it is confirmed. Stopping earlier could miss a second drawing.
  await expect.element(log.getByText(/On my way|Thanks, that|See you at four/)).toBeVisible();
  observer.disconnect();
  expect(drawn.filter((text) => text?.includes('Which van?'))).toHaveLength(1);
});

// The sender can't tell a lost answer from a lost message, so a copy kept for sending and the one
// that arrived have to be recognised as the same. One element and no "Not sent" show that they
// were.
test('a message that arrived although its answer was lost shows once', async () => {
  const { log, chat, write } = await openConversation();
  chat().trouble = 'lost';
  await write('Which van?');
  await expect.element(log.getByText('Just now')).toBeVisible();
  expect(log.getByText('Which van?').elements()).toHaveLength(1);
  await expect.element(log.getByText('Not sent')).not.toBeInTheDocument();
});

test('a refused message stays, also when the messenger opens anew, and goes at a tap', async () => {
  // The log of the first opening goes into first, which leaves the name free for that of the
  // second.
  const { screen, chat, write, ...first } = await openConversation();
  chat().trouble = 'refused';
  await write('Which van?');
  await expect.element(first.log.getByText('Not sent')).toBeVisible();
  // The component tree is gone after this, so whatever brings the message back has to be kept
  // outside it.
  await screen.unmount();

  const { log } = await openConversation();
  await log.getByText('Not sent').click();
  await expect.element(log.getByText('Not sent')).not.toBeInTheDocument();
  await expect.element(log.getByText('Which van?')).toBeVisible();
});

test('nobody hears that somebody has left who could not leave', async () => {
  const { screen, chat } = await openMessenger();
  await screen.getByRole('tab', { name: 'Chat' }).click();
  await screen.getByText('Croissant weekend').click();
  // Set once the conversation has been tapped, right before the steps that lead to leaving.
  chat().trouble = 'stuck';
  await screen.getByRole('button', { name: 'More options' }).click();
  await screen.getByRole('menuitem', { name: 'Leave conversation' }).click();
  await screen.getByRole('button', { name: 'Leave' }).click();
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  // An absence holds at once if nothing has happened yet. It means something here because the
  // error above shows that the attempt has already ended.
  await expect.element(screen.getByText(/left the conversation/)).not.toBeInTheDocument();
});

test('a changed text that was not saved is there again after a look at the list', async () => {
  const { screen, log, write } = await openConversation();
  await write('Which van?');
  // The colleague's answer may carry the same label by now, and a locator with several matches
  // would fail without first().
  await expect.element(log.getByText('Just now').first()).toBeVisible();
  await log.getByRole('button', { name: 'More options' }).last().click();
  await screen.getByRole('menuitem', { name: 'Edit' }).click();
  // Searching inside the log finds the field that edits the message, not the one for writing a new
  // message.
  await log.getByRole('textbox').fill('Which van, the blue one?');
  // Closes without saving. The text that is found afterwards must have been kept apart from the
  // message itself, which still reads "Which van?".
  await screen.getByRole('button', { name: 'Close' }).click();
  await screen.getByText('Dana Whitfield', { exact: true }).click();
  await expect.element(log.getByRole('textbox')).toHaveValue('Which van, the blue one?');
});

test('nothing is left to lose of a message that somebody has deleted, or in a conversation that was left', async () => {
  const { screen, chat } = await openMessenger();
  // Asks as the host does before it removes the messenger: one event puts the question, another
  // carries the answer. Listening stops right after the question, so only an answer given
  // synchronously counts. Without one the result is undefined, which satisfies neither toBe(true)
  // nor toBe(false).
  const isDirty = () => {
    const answers: unknown[] = [];
    const stop = listenToEvents({ 'global:unmount': (answer) => answers.push(answer) });
    dispatchIntegrationEvent('global:unmountIfCan');
    stop();
    return answers.at(-1);
  };
  const log = screen.getByRole('log');
  await screen.getByRole('tab', { name: 'Chat' }).click();
  await screen.getByText('I’ll put them out now').click();
  await log.getByRole('button', { name: 'More options' }).last().click();
  await screen.getByRole('menuitem', { name: 'Edit' }).click();
  await log.getByRole('textbox').fill('They are out');
  expect(isDirty()).toBe(true);
  // The message changes under the open edit. The field has to go, and the text typed into it must
  // no longer hold the host back.
  chat().change('channel-3', 8);
  await expect.element(log.getByRole('textbox')).not.toBeInTheDocument();
  await expect.poll(isDirty).toBe(false);

  // Two things are unsaved from here on: "Bye" in the field for new messages, and "Not yet" in the
  // edit below. Leaving has to settle both before the answer can turn false.
  await screen.getByPlaceholder('Write a message').fill('Bye');
  await log.getByRole('button', { name: 'More options' }).last().click();
  await screen.getByRole('menuitem', { name: 'Edit' }).click();
  await log.getByRole('textbox').fill('Not yet');
  expect(isDirty()).toBe(true);
  // Taken from the whole screen, the first such button belongs to the conversation; those of its
  // messages are reached through the log, as above.
  await screen.getByRole('button', { name: 'More options' }).first().click();
  await screen.getByRole('menuitem', { name: 'Leave conversation' }).click();
  await screen.getByRole('button', { name: 'Leave' }).click();
  await expect.poll(isDirty).toBe(false);

  // Whoever is invited again can go on writing.
  chat().invite('channel-3');
  // The text "Not yet" comes back although it didn't count while the person was out, so leaving
  // must not throw it away. After Close it counts again, even with the conversation no longer
  // open.
  await screen.getByText(/left the conversation/).click();
  await expect.element(log.getByRole('textbox')).toHaveValue('Not yet');
  await screen.getByRole('button', { name: 'Close' }).first().click();
  expect(isDirty()).toBe(true);
});

test('what somebody sends comes into sight, wherever they were reading', async () => {
  const { log, chat, write } = await openConversation();
  // Twenty lines make the log long enough to scroll.
  for (let line = 1; line <= 20; line += 1) chat().receive(URL, `Line ${line}`);
  await expect.element(log.getByText('Line 20')).toBeVisible();
  // In a scroller that starts at its bottom, 0 is the newest line and positions further up are
  // negative, so this moves 400 pixels up, away from where the new message appears.
  log.element().scrollTop = -400;
  await write('Which van?');
  await expect.element(log.getByText('Which van?')).toBeInViewport();
});

test('whoever reads further up stays there while messages come in, also where the browser sees to nothing', async () => {
  // Taken before the spy replaces it; otherwise the mock would call itself.
  const supports = CSS.supports.bind(CSS);
  // Denies one feature and passes the rest on: supports('overflow-anchor', 'none') gives false,
  // supports('display', 'grid') the browser's own answer. A call with one argument has to be
  // passed on with one, since an explicit undefined would be read as the value "undefined".
  vi.spyOn(CSS, 'supports').mockImplementation(
    (name: string, value?: string) =>
      name !== 'overflow-anchor' && (value === undefined ? supports(name) : supports(name, value)),
  );
  onTestFinished(() => void vi.restoreAllMocks());
  const { log, chat } = await openConversation();
  for (let line = 1; line <= 30; line += 1) chat().receive(URL, `Line ${line}`);
  await expect.element(log.getByText('Line 30')).toBeVisible();
  const frame = log.element() as HTMLElement;
  // The mock changes only what code is told about the browser. This turns the browser's own
  // anchoring off as well, so that it can't keep the line in place by itself.
  frame.style.overflowAnchor = 'none';
  // The element is held rather than its locator, so both measurements are of the same node.
  const read = log.getByText('Line 12', { exact: true }).element();
  read.scrollIntoView({ block: 'center' });
  // Gives the scroll event a frame to be handled before the position is measured and the next
  // message comes.
  await new Promise(requestAnimationFrame);
  const { top } = read.getBoundingClientRect();
  chat().receive(URL, 'Line 31');
  await expect.element(log.getByText('Line 31')).toBeInTheDocument();
  // Browsers tell of a new size at the end of a frame, and scroll by whole pixels.
  await expect.poll(() => Math.abs(read.getBoundingClientRect().top - top)).toBeLessThan(1);
});

test('a screen reader reads out what comes, and not what was there before', async () => {
  const { log, chat } = await openConversation();
  await expect.element(log.getByText('Coming!')).toBeVisible();
  chat().receive(URL, 'Are you there?');
  await expect.element(log.getByText('Are you there?')).toBeVisible();
  // A log is a live region by default, so a text in it is read out unless it or an ancestor says
  // aria-live=off. The older message must have such an ancestor, the new one must not.
  const isReadOut = (text: string) => !log.getByText(text).element().closest('[aria-live=off]');
  expect(['Coming!', 'Are you there?'].map(isReadOut)).toEqual([false, true]);
});

// The first pattern fits a day such as "March 5, 2024", the second "5. März 2024". The second
// takes \S+ for the month because \w doesn't match "ä". The conversation isn't opened again in
// between, so it has to redraw on the change alone.
test('an open conversation names its days in the language that the host changes to', async () => {
  const { log } = await openConversation();
  await expect.element(log.getByText(/\w+ \d+, \d{4}/)).toBeVisible();
  // Registered before the change, so English is restored even if a check fails.
  onTestFinished(() => startDates('en'));
  await startDates('de_DE');
  await expect.element(log.getByText(/^\d+\. \S+ \d{4}$/)).toBeVisible();
});

test('an open conversation closes to a worker who has clocked out, and keeps what was being written', async () => {
  const { screen, api, chat, log } = await openConversation();
  const field = screen.getByPlaceholder('Write a message');
  await field.fill('Which van?');
  // Changes the preferences in the records the API holds, then has the app fetch them again, as
  // the host does when somebody clocks in or out.
  const reload = (restrictedCommModules: string[]) => {
    Object.assign(api.records.messaging.preferences, { restrictedCommModules });
    dispatchIntegrationEvent('global:reload');
  };
  reload(['Chat']);
  // The field stays in the document and becomes inert instead of being removed. That is how its
  // text can still be there after the unlock.
  await expect.poll(() => field.element().closest('[inert]')).not.toBeNull();
  await allAnswered(api);
  chat().receive(URL, 'Are you there?');
  // That something doesn't show can't be waited for, so the message gets a moment in which it
  // could have appeared. query() then gives null where element() would throw.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(log.getByText('Are you there?').query()).toBeNull();
  reload([]);
  await expect.element(log.getByText('Are you there?')).toBeVisible();
  await expect.element(field).toHaveValue('Which van?');
});

test('the back button of the app closes a question first, and asks before a new conversation is lost', async () => {
  const { screen } = await openMessenger();
  const goBack = () => dispatchIntegrationEvent('global:back');
  await screen.getByRole('tab', { name: 'Chat' }).click();
  // Serves as a button first, and later as the sign that the list is back.
  const create = screen.getByRole('button', { name: 'New conversation' });
  await create.click();
  const name = screen.getByPlaceholder('Conversation name');
  await name.fill('Sunday crew');
  goBack();
  await expect.element(screen.getByText('Close without sending?')).toBeVisible();
  goBack();
  await expect.element(screen.getByText('Close without sending?')).not.toBeInTheDocument();
  await expect.element(name).toHaveValue('Sunday crew');
  // With the name emptied there is nothing to lose, so the next step back leaves the form without
  // a question.
  await name.fill('');
  goBack();
  await expect.element(create).toBeVisible();

  const chat = screen.getByRole('button', { name: 'Croissant weekend' });
  await chat.click();
  await expect.element(screen.getByPlaceholder('Write a message')).toBeVisible();
  goBack();
  await expect.element(chat).toBeVisible();
  // The row carries aria-current while its url is the current one, so going back must clear the
  // selection and not just the view.
  await expect.element(chat).not.toHaveAttribute('aria-current');
});

// The list stays in reach beside the form here, so another conversation can be tapped in the
// middle of writing. Cancel keeps the form and its name; Close gives them up and goes on to the
// conversation that was tapped.
test('on the console, another conversation doesn’t take the place of one that is being written unasked', async () => {
  const { screen } = await openMessenger({ themeName: 'console' });
  await tap(screen.getByRole('tab', { name: 'Chat' }));
  await tap(screen.getByRole('button', { name: 'New conversation' }));
  const name = screen.getByPlaceholder('Conversation name');
  await name.fill('Sunday crew');
  await tap(screen.getByText('Can you bring the apron'));
  await tap(screen.getByRole('button', { name: 'Cancel' }));
  await expect.element(name).toHaveValue('Sunday crew');
  await tap(screen.getByText('Can you bring the apron'));
  // Looked up inside the dialog, since panes have a close button too.
  await tap(screen.getByRole('dialog').getByRole('button', { name: 'Close' }));
  await expect.element(screen.getByPlaceholder('Write a message')).toBeVisible();
});

test('whoever agrees to lose an announcement finds the next one empty', async () => {
  // Read before the viewport changes, so that the old size can be put back.
  const { innerWidth, innerHeight } = window;
  // Wide enough for both panes.
  await page.viewport(1280, 800);
  onTestFinished(() => page.viewport(innerWidth, innerHeight));
  const { screen } = await openMessenger({ themeName: 'console' }, undefined, 'dana');
  const create = async () => {
    await tap(screen.getByRole('button', { name: 'Create' }));
    await tap(screen.getByRole('menuitem', { name: 'Announcement' }));
  };
  await create();
  const title = screen.getByPlaceholder('Announcement title');
  await title.fill('Sunday');
  // Asks for the same kind of page that is already open. MessengerDetails keys its pages by view,
  // and that key doesn't change here, so the empty title has to come from somewhere else.
  await create();
  await tap(screen.getByRole('dialog').getByRole('button', { name: 'Close' }));
  await expect.element(title).toHaveValue('');
});

test('the host hears how many messages and announcements wait', async () => {
  const counts: number[] = [];
  // Listens before the messenger opens, so that the first count isn't missed.
  const stop = listenToEvents({
    'chat:updateUnreadMessagesCount': ({ unreadMessagesCount }) => counts.push(unreadMessagesCount),
  });
  const { screen, chat, api } = await openMessenger();
  // One message and two announcements.
  await expect.poll(() => counts.at(-1)).toBe(3);
  // readBy is the array of the record itself, so push and pop change what the API answers. If no
  // unread announcement were found, the push would go to a fresh array, and the wait for 2 would
  // fail.
  const { readBy = [] } = api.records.announcements.find((one) => !one.readBy.includes('member-2')) ?? {};
  readBy.push('member-2');
  dispatchIntegrationEvent('global:reload');
  await expect.poll(() => counts.at(-1)).toBe(2);
  readBy.pop();
  dispatchIntegrationEvent('announcement:forceReload');
  await expect.poll(() => counts.at(-1)).toBe(3);
  // Adds a message in another conversation: 3 becomes 4. Opening the one with the apron reads its
  // message, which leaves this one and the two announcements, 3 again. What arrives in the open
  // conversation doesn't raise the count.
  chat().receive('channel-1', 'Are you there?');
  await expect.poll(() => counts.at(-1)).toBe(4);
  await screen.getByRole('tab', { name: 'Chat' }).click();
  await screen.getByText('Can you bring the apron').click();
  await expect.poll(() => counts.at(-1)).toBe(3);
  chat().receive(URL, 'Read at once');
  await expect.element(screen.getByRole('log').getByText('Read at once')).toBeVisible();
  expect(counts.at(-1)).toBe(3);
  stop();
});

// The gate in Messenger takes chat as left open when neither toggles nor areas are given. An empty
// array and an object holding false are both truthy, so the first two cases close it; the third
// leaves it open and relies on the preference.
test.each([
  { case: 'the enterprise lacks the product', options: { productAreas: [] }, chatEnabled: true },
  {
    case: 'the app switches it off',
    options: { featureToggles: { FrontlineComms: false } },
    chatEnabled: true,
  },
  { case: 'chat is off', options: {}, chatEnabled: false },
])('nothing connects to the chat service when $case', async ({ options, chatEnabled }) => {
  const { api, connections } = await openMessenger(options, ({ records }) => {
    records.messaging.preferences.chatEnabled = chatEnabled;
  });
  // No connection proves little before the preferences have been asked for and answered, as the
  // decision depends on them.
  await expect.poll(() => api.requests.map(({ path }) => path)).toContain('v1.1/messaging/preferences');
  await allAnswered(api);
  expect(connections).toEqual([]);
});
