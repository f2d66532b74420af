import { HttpResponse } from 'msw';
import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { rest } from '../dev/api/rest';
import type { StandInApi } from '../dev/api/standInApi';
import type { FormContent } from '../src/features/assistant/api/formRecords';
import { openPage } from './openPage';

/**
 * A full week from Monday to Sunday. Every topic is opened with it, so answers don't depend on the
 * day the tests run.
 */
const WEEK = { startOfWeek: '2025-01-06', endOfWeek: '2025-01-12' };

/** Opens the chat as the app does, and agrees to the terms. */
async function openChat(topic: string, address = 'chat-copilot.html?session=dana') {
  const opened = await openPage(address);
  // The topic may be opened only once the page has reported that it is there. An earlier call
  // could find nobody listening.
  await expect.poll(() => opened.events).toContainEqual({ name: 'chatCopilot:onOpen', detail: null });
  await openTopic(opened.page, topic);
  await opened.page.getByRole('button', { name: 'Continue' }).click();
  // The list of requests is read anew at each call, so "asked" can be used inside a poll.
  return { ...opened, asked: (path: string) => findRequests(opened.api, path) };
}

/**
 * The whole path has to match: "chat" finds "copilot/chat" but not "copilot/chat/recordRating".
 */
const findRequests = ({ requests }: StandInApi, path: string) =>
  requests.filter((request) => request.path === `copilot/${path}`);

/**
 * The call is handed over as source text, and JSON is valid there as an argument:
 * chatCopilotOpen({"topic":"Schedule","startOfWeek":"2025-01-06", ...}). Calling it again with
 * another topic switches to that one.
 */
const openTopic = (page: Page, topic: string) =>
  page.evaluate(`chatCopilotOpen(${JSON.stringify({ topic, ...WEEK, shiftId: 'shift-1' })})`);

async function ask(page: Page, question: string) {
  await page.getByRole('textbox').fill(question);
  await page.keyboard.press('Enter');
}

test('somebody asks about the schedule, rates the answer, and finds the conversation again', async () => {
  const { page, asked, events } = await openChat('Schedule');
  await page.getByRole('button', { name: 'Who works tomorrow?' }).tap();
  await page.getByRole('cell', { name: 'Luis Ortega' }).waitFor();
  // Counting doesn't wait, so it has to come after the answer has appeared. By then the other
  // suggestion must be gone.
  expect(await page.getByRole('button', { name: 'What can you do?' }).count()).toBe(0);
  // An array matches only at the same length, so this also proves that there were just two
  // requests: the start of the topic, and the suggestion with more text than its button shows.
  expect(asked('chat').map(({ body }) => body)).toMatchObject([
    { content: '$START', actions: [{ type: 'function', function: 'start' }] },
    { content: 'Who works tomorrow? Answer in a table.' },
  ]);

  // The app records a spoken question itself, and hands back its text.
  await page.getByRole('button', { name: 'Speak' }).tap();
  // The same button changes its name while it records, and a second tap stops the recording.
  await page.getByRole('button', { name: 'Listening' }).tap();
  await page.getByText('Transcribing').waitFor();
  // Here the test plays the app. The text only lands in the field and isn't sent, which is why
  // there are still two chat requests at the end.
  await page.evaluate('chatCopilotSetMessageRequestText("Who is ill?")');
  await expect.poll(() => page.getByRole('textbox').inputValue()).toBe('Who is ill?');
  const recording = events.filter(({ name }) => name.includes('recording'));
  expect(recording.map(({ name }) => name)).toEqual([
    'chatCopilot:recordingStart',
    'chatCopilot:recordingStop',
  ]);

  // Names match as parts of a longer name and in any case, so "Like" would also find "Dislike"
  // without "exact". The last button belongs to the newest answer.
  const rate = (name: string) => page.getByRole('button', { name, exact: true }).last();
  await rate('Like').tap();
  await rate('Dislike').tap();
  await page.getByLabel("It isn't true").check();
  await page.getByPlaceholder('Tell us more').fill('Luis is ill');
  await page.getByRole('button', { name: 'Save' }).tap();
  // A second tap on the chosen thumb takes the rating back, and the reason and the comment go with
  // it.
  await rate('Dislike').tap();
  const untouched = { helpful: 0, honest: 0, harmless: 0, comment: '' };
  // Each step sends the complete rating, not just what has changed: 1, then -1, then -1 with
  // honest -1 and the comment, then 0 with everything untouched.
  await expect
    .poll(() => asked('chat/recordRating').map(({ body }) => body))
    .toEqual([
      { ...untouched, rating: 1 },
      { ...untouched, rating: -1 },
      { ...untouched, rating: -1, honest: -1, comment: 'Luis is ill' },
      { ...untouched, rating: 0 },
    ]);

  await page.getByRole('button', { name: 'Close' }).tap();
  await expect.poll(() => events).toContainEqual({ name: 'chatCopilot:close', detail: null });
  await page.reload();
  // The event from before the reload is still in the list, so only the number two shows that the
  // new page is ready.
  await expect.poll(() => events.filter(({ name }) => name === 'chatCopilot:onOpen')).toHaveLength(2);
  await openTopic(page, 'Schedule');
  await page.getByRole('cell', { name: 'Luis Ortega' }).waitFor();
  // The reload has neither created a session nor asked again: the table comes from the
  // conversation that was there already.
  expect(asked('createSession')).toHaveLength(1);
  expect(asked('chat')).toHaveLength(2);
});

/** Lets the test write an answer piece by piece, and end it or break it off. */
function holdAnswer(api: StandInApi) {
  const encoder = new TextEncoder();
  // Whatever goes into the writable end comes out of the readable one, which serves as the body of
  // the response. A body can be read only once, so one held answer is good for one question.
  const { readable, writable } = new TransformStream<Uint8Array, Uint8Array>();
  const writer = writable.getWriter();
  api.override(rest.post('copilot/chat', () => new HttpResponse(readable)));
  return {
    // Not awaited, because a write may stay pending until the page reads it.
    write: (text: string) => void writer.write(encoder.encode(text)),
    // Aborting makes the readable end fail, so the page sees a broken response and not one that
    // has simply ended.
    breakOff: () => void writer.abort(),
  };
}

test('an answer grows word by word, and what was there stays when it breaks off', async () => {
  const { page, api } = await openChat('InSituSchedule');
  const send = page.getByRole('button', { name: 'Send' });
  // The greeting has to be there before the answer is held, or the start of the topic could take
  // the stream meant for the question.
  await page.getByText('What would you like to know?').waitFor();
  const answer = holdAnswer(api);
  await ask(page, 'How many shifts?');
  // The cut goes through the middle of a word and of the JSON. Only with the second piece and its
  // line break is there a whole line to read: {"chunk":"Six shifts"}.
  answer.write('{"chunk":"Six shi');
  answer.write('fts"}\n');
  await page.getByText('Six shifts', { exact: true }).waitFor();
  expect(await send.isDisabled()).toBe(true);
  answer.write('{"chunk":", and two"}\n');
  await page.getByText('Six shifts, and two', { exact: true }).waitFor();
  answer.breakOff();
  await page.getByText('Something went wrong. Please try again.').waitFor();
  // The error message comes in addition to the text received so far and doesn't replace it.
  await page.getByText('Six shifts, and two', { exact: true }).waitFor();
  expect(await send.isEnabled()).toBe(true);
});

test('a second topic opens while the first still answers, and each keeps its own answer', async () => {
  const { page, api } = await openChat('Schedule');
  await page.getByText('What would you like to know?').waitFor();
  // Set after the greeting, so that the question is still unanswered when the second topic opens.
  api.conditions = ['delay:1500@copilot/chat'];
  await ask(page, 'Hello');
  await openTopic(page, 'FormulaExplanation');
  await page.getByRole('button', { name: 'Continue' }).tap();
  await page.getByText('Monday to Sunday is covered').waitFor();
  // Checked once the second topic has its own answer. The first one's must not turn up here, but
  // has to be there after switching back.
  expect(await page.getByText('You wrote “Hello”').count()).toBe(0);
  await openTopic(page, 'Schedule');
  await page.getByText('You wrote “Hello”').waitFor();
});

test('an expired session is renewed and still answers; without one the host hears of it, and a refresh helps', async () => {
  const { page, api, asked, events } = await openChat('Schedule');
  await page.getByText('What would you like to know?').waitFor();
  let isExpired = true;
  api.override(
    rest.post('copilot/chat', () => {
      if (!isExpired) return undefined;
      isExpired = false;
      return HttpResponse.json({}, { status: 410 });
    }),
  );
  await ask(page, 'Hello');
  await page.getByText('You wrote “Hello”').waitFor();
  expect(asked('deleteSession')).toHaveLength(1);
  // One session from opening the chat and one from the renewal. The question was typed only once,
  // so the page has repeated it by itself.
  expect(asked('createSession')).toHaveLength(2);

  // The next topic needs a session of its own, and creating that one fails now.
  api.conditions = ['500@createSession'];
  await openTopic(page, 'InSituSchedule');
  await page.getByText('Refresh').waitFor();
  await expect.poll(() => events).toContainEqual({ name: 'chatCopilot:createSessionError', detail: null });
  api.conditions = [];
  await page.getByText('Refresh').tap();
  await page.getByRole('button', { name: 'Continue' }).tap();
  await page.getByText('What would you like to know?').waitFor();
});

test('a question with which the session ends is there again after the next sign-in', async () => {
  const { page, api, events } = await openChat('Schedule');
  await page.getByText('What would you like to know?').waitFor();
  api.conditions = ['401'];
  await ask(page, 'Who is ill?');
  await page.getByText('Your session has ended').waitFor();
  api.conditions = [];
  await page.reload();
  await expect.poll(() => events.filter(({ name }) => name === 'chatCopilot:onOpen')).toHaveLength(2);
  await openTopic(page, 'Schedule');
  // The question waits in the field for the user to send it.
  await expect.poll(() => page.getByRole('textbox').inputValue()).toBe('Who is ill?');
});

interface SentForm {
  content: FormContent;
  stepId: string;
}

test('a shift is edited in a form, whatever fails on the way', async () => {
  // The first request goes out while the chat is still being opened, too early for the test to set
  // a condition. The address carries it instead.
  const address = 'chat-copilot.html?session=dana&api=500@copilot/chat';
  const { page, api, asked, events } = await openChat('ShiftEditAssistant', address);
  const refresh = page.getByRole('button', { name: 'Refresh' });
  await refresh.waitFor();
  api.conditions = [];
  await refresh.tap();
  await page.getByLabel('Date').tap();
  // Takes the first day that can be chosen and isn't chosen yet, so the date changes whatever day
  // it is today.
  await page.locator('button[role=gridcell]:enabled:not([aria-selected=true])').first().tap();
  const save = page.getByRole('button', { name: 'Save' });
  await expect.poll(() => save.isEnabled()).toBe(true);
  await page.getByLabel('End').fill('23:30');
  await page.getByLabel('Next day').check();
  await page.getByRole('switch', { name: 'With a break' }).uncheck();
  await page.getByLabel('Night').check();
  await page.getByRole('checkbox', { name: 'Luis' }).check();
  await page.getByLabel('Note').fill('Thanks');
  await page.getByRole('button', { name: 'Close' }).tap();
  // Closing with unsaved changes asks first. "Back" must keep the form with all its entries, as
  // the values sent at the end show.
  await page.getByRole('dialog', { name: 'Unsaved changes' }).getByText('Back').tap();

  api.conditions = ['lost@copilot/chat'];
  await save.tap();
  await page.getByText('Your changes may already have been saved.').waitFor();
  await page.getByLabel('Role').click();
  await page.getByRole('option', { name: 'Barista' }).tap();
  // Changing the role asks for the form anew. The test waits for that request before it lifts the
  // condition, so that this answer is lost as well.
  await expect.poll(() => asked('chat').at(-1)?.body).toMatchObject({ stepId: 'refreshForm' });
  api.conditions = [];
  // The new role needs one more field.
  await save.tap();
  await page.getByLabel('Station').fill('Bar 2');
  await save.tap();
  await page.getByText('The shift has been saved').waitFor();
  // The last request is the save that went through. The cast to a tuple of one lets it be taken
  // apart without a check for undefined.
  const [{ content, stepId }] = asked('chat')
    .map(({ body }) => body)
    .slice(-1) as [SentForm];
  expect({ stepId, ...content }).toMatchObject({
    stepId: 'edit',
    button: 'submit',
    formData: {
      end: ['23:30', 1],
      role: 'barista',
      station: 'Bar 2',
      break: false,
      pay: 'night',
      tell: true,
      note: 'Thanks',
    },
  });
  // The date was picked by its place in the calendar, so its value is taken from the request. The
  // end shows how entries are written out: 23:30 with 1 becomes "11:30 PM Next day".
  const summary = `Save:\nDate = ${content.formData.date}\nEnd = 11:30 PM Next day\nRole = Barista\nWith a break = No\nNote = Thanks\nStation = Bar 2`;
  expect(await page.getByText(summary).count()).toBe(1);
  await page.getByRole('button', { name: 'Close' }).last().tap();
  await expect.poll(() => events).toContainEqual({ name: 'chatCopilot:close', detail: null });
});

test('on the console a question is spoken, and closing the schedule chat ends its session', async () => {
  const { page, api } = await openPage(
    'chat-copilot.html?session=dana&theme=console&call=renderIntoContainer("%23app","ChatCopilot")',
  );
  await page.setViewportSize({ width: 1400, height: 900 });
  // Stands in for the microphone with a real but silent stream. The stream is kept on the window
  // to be examined later, and the flag is read at each call, so access can be refused halfway
  // through the test.
  await page.evaluate(`navigator.mediaDevices.getUserMedia = async () => {
    if (window.isMicrophoneRefused) throw new Error('Refused');
    window.microphone = new AudioContext().createMediaStreamDestination().stream;
    return window.microphone;
  }`);
  // Tried until it works: the page can't know from when on the chat listens.
  const agree = page.getByRole('button', { name: 'Continue' });
  await expect.poll(() => openTopic(page, 'InSituSchedule').then(() => agree.isVisible())).toBe(true);
  await agree.click();
  // On the console the field has the focus after agreeing, without a click.
  const hasFocus = () => page.getByRole('textbox').evaluate((field) => field === document.activeElement);
  await expect.poll(hasFocus).toBe(true);
  await page.getByText('What would you like to know?').waitFor();

  await page.getByRole('button', { name: 'Speak' }).click();
  await page.getByRole('button', { name: 'Listening' }).click();
  await expect.poll(() => page.getByRole('textbox').inputValue()).toBe('Who works tomorrow?');
  // The page has to stop the track after the recording, or the browser would go on showing the
  // microphone as in use.
  expect(await page.evaluate('microphone.getTracks()[0].readyState')).toBe('ended');

  await page.evaluate('isMicrophoneRefused = true');
  await page.getByRole('button', { name: 'Speak' }).click();
  await page.getByPlaceholder("Voice input didn't work").waitFor();

  await page.getByRole('button', { name: 'Close' }).click();
  await expect.poll(() => findRequests(api, 'deleteSession')).toHaveLength(1);
});

test('whoever dislikes an earlier answer sees the question why', async () => {
  const { page, api } = await openChat('Schedule');
  // The second answer is nine paragraphs long, so that the chat has to scroll and the first answer
  // moves up.
  const answers = ['Tomorrow', 'And so on\n\n'.repeat(9)];
  api.override(
    rest.post('copilot/chat', () => HttpResponse.json({ record: { response: answers.shift() ?? 'Yes' } })),
  );
  await ask(page, 'When?');
  await page.getByText('Tomorrow').waitFor();
  await ask(page, 'And then?');
  await page.getByText('And so on').last().waitFor();
  // The last but one button belongs to "Tomorrow", the earlier answer.
  await page.getByRole('button', { name: 'Dislike' }).nth(-2).tap();
  const question = page.getByText('What was wrong with this answer?');
  // The chat scrolls to its new end only a frame after it has grown.
  await page.waitForTimeout(300);
  // A top above 0 means that the question isn't scrolled out at the upper edge. Without a box
  // there is no match either, and the poll goes on.
  await expect.poll(() => question.boundingBox()).toMatchObject({ y: expect.toSatisfy((top) => top > 0) });
});
