/*
 * Runs the chat in a browser against a faked server, and checks both what a person sees and which
 * requests go out. Each test starts with `openWithAnswer`, which plays the host's part and settles
 * the first answer. After that, `api.conditions` makes chosen endpoints fail, `api.override`
 * changes what they answer, and `api.requests` shows what was sent. Listeners are handed to
 * `onTestFinished`, so they don't reach into the next test.
 */
import { HttpResponse } from 'msw';
import { expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { holdBack } from '../../../../dev/api/holdBack';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import { dispatchIntegrationEvent, listenToEvents } from '../../../core/bridge/bridge';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { followPages } from '../../../ui/navigation/followPages';
import { ChatCopilot } from './ChatCopilot';

const { Schedule, ShiftEditAssistant } = CopilotTopic;
const WEEK = { startOfWeek: '2025-01-06', endOfWeek: '2025-01-12' };

/** Opens a topic in which the assistant begins with this answer. */
async function openWithAnswer(topic: CopilotTopic, record?: object) {
  const opening = { topic, ...WEEK };
  // Has to be in place before the render: the chat announces itself as it mounts, and without a
  // listener nobody would name a topic.
  onTestFinished(
    listenToEvents({ 'chatCopilot:onOpen': () => dispatchIntegrationEvent('chatCopilot:open', opening) }),
  );
  // Each chat request gets this same record until a test overrides it. An undefined `record` drops
  // out of the JSON, so the server's answer is then `{}`.
  const opened = await renderInApp(<ChatCopilot />, 'dana', {}, (api) =>
    api.override(rest.post('copilot/chat', () => HttpResponse.json({ record }))),
  );
  // The greeting comes first here, and the conversation starts only once it has been dismissed.
  await opened.screen.getByRole('button', { name: 'Continue' }).click();
  return opened;
}

const image = { type: 'image', image: { imageUrl: 'https://elsewhere.example/a.png', footer: 'Below' } };

// In each row the record lacks something or holds something unexpected, and `shown` is the text
// that has to appear all the same.
test.each([
  {
    answer: 'a card of an unknown kind',
    topic: ShiftEditAssistant,
    record: { response: 'Look', actions: [{ type: 'card', card: { body: { type: 'carousel' } } }] },
    shown: 'Look',
  },
  {
    answer: 'a form with an unknown field',
    topic: ShiftEditAssistant,
    record: {
      response: '',
      actions: [{ type: 'form', form: { prompt: 'Draw it', fields: [{ type: 'sketch' }] } }],
    },
    shown: 'Draw it',
  },
  {
    answer: 'a picture that is not there',
    topic: Schedule,
    record: { response: 'An oven', actions: [image] },
    shown: 'An oven',
  },
  {
    answer: 'holes',
    topic: Schedule,
    record: {
      response: 'Holes',
      actions: [null, {}, { type: 'card', card: { body: { type: 'buttonGroup', buttonGroup: [{}] } } }],
    },
    shown: 'Holes',
  },
  {
    answer: 'a change and no word',
    topic: Schedule,
    record: { actions: [{ type: 'refresh', refresh: { entities: ['Schedule'] } }] },
    shown: 'Done',
  },
  { answer: 'a number', topic: Schedule, record: { response: 42 }, shown: '42' },
  {
    answer: 'a blank',
    topic: Schedule,
    record: { response: ' \n' },
    shown: 'Something went wrong. Please try again.',
  },
  {
    answer: 'nothing',
    topic: Schedule,
    record: undefined,
    shown: 'Something went wrong. Please try again.',
  },
])('an answer with $answer still says something', async ({ topic, record, shown }) => {
  const { screen } = await openWithAnswer(topic, record);
  await expect.element(screen.getByText(shown)).toBeVisible();
  // Matters most for the row with a button group: its one entry has neither text nor action and
  // must not become an empty button.
  expect(screen.container.querySelectorAll('[id*=ThingsToTry_btn]')).toHaveLength(0);
});

test('the chat asks about unpublished changes, whatever stands before the form that has them', async () => {
  const attributes = [{ name: 'hasUnpublishedChanges', value: true }];
  // The form stands second on purpose: code that looked at the first action alone would miss its
  // attribute.
  const actions = [
    { type: 'refresh', refresh: { entities: ['Timesheet'] } },
    { type: 'form', form: { prompt: 'Publish it?', attributes } },
  ];
  const { screen } = await openWithAnswer(ShiftEditAssistant, { actions });
  await expect.element(screen.getByText('Publish it?')).toBeVisible();
  const tellApp = vi.fn();
  onTestFinished(listenToEvents({ 'global:unmount': tellApp }));
  dispatchIntegrationEvent('global:unmountIfCan');
  // Checked without waiting, so the reply has to come during the dispatch itself.
  expect(tellApp.mock.calls).toEqual([[true]]);
  await screen.getByRole('button', { name: 'Close' }).click();
  await expect.element(screen.getByRole('dialog', { name: 'Unsaved changes' })).toBeVisible();
});

test('what somebody has filled in outlives the session, and the try to begin another', async () => {
  const input = { name: 'note', label: 'Note' };
  const button = { name: 'submit', label: 'Save' };
  const fields = [
    { type: 'input', input },
    { type: 'button', button },
  ];
  const { api, screen } = await openWithAnswer(ShiftEditAssistant, {
    actions: [{ type: 'form', form: { fields } }],
  });
  await screen.getByLabelText('Note').fill('Thanks');
  // Two failures in a row: sending the form loses the session, and the attempt to create another
  // fails too, which leaves the error with its refresh button.
  api.conditions = ['410@copilot/chat', '500@createSession'];
  await screen.getByRole('button', { name: 'Save' }).click();
  const refresh = screen.getByRole('button', { name: 'Refresh' });
  await expect.element(refresh).toBeVisible();
  api.conditions = [];
  await refresh.click();
  await expect.element(refresh).not.toBeInTheDocument();
  // The form was covered but stayed mounted, so the text is still in it. A form that was mounted
  // afresh would be empty.
  await expect.element(screen.getByLabelText('Note')).toHaveValue('Thanks');
});

test('a form that could not follow a change is asked for again, also after its sending has failed', async () => {
  const toggle = { type: 'toggle', refreshFormOnChange: true, toggle: { name: 'late', label: 'Late' } };
  const button = { type: 'button', button: { name: 'submit', label: 'Save' } };
  const reason = { type: 'input', input: { name: 'reason', label: 'Reason', required: true } };
  // Makes a handler that answers each chat request with a form of the given fields.
  const answerForm = (...fields: object[]) =>
    rest.post('copilot/chat', () =>
      HttpResponse.json({ record: { actions: [{ type: 'form', form: { fields } }] } }),
    );
  const { api, screen } = await openWithAnswer(ShiftEditAssistant, {
    actions: [{ type: 'form', form: { fields: [toggle, button] } }],
  });
  const late = screen.getByLabelText('Late');
  await expect.element(late).toBeVisible();
  api.conditions = ['500@copilot/chat'];
  // The change asks for a new form and that request fails, so the form on the page no longer fits
  // the toggle.
  await late.click();
  const save = screen.getByRole('button', { name: 'Save' });
  await save.click();
  await expect.element(screen.getByText(/Something went wrong/)).toBeVisible();
  api.conditions = [];
  api.override(answerForm(toggle, reason, button));
  // This time the server answers, and its form has a required field that the old one lacked.
  await save.click();
  await expect.element(screen.getByLabelText('Reason')).toBeVisible();
  // The save has asked for the form again instead of sending it. Otherwise the old form would have
  // gone out without the required reason.
  expect(api.requests.at(-1)?.body).toMatchObject({ stepId: 'refreshForm' });
});

interface Step {
  stepId?: string | null;
}

test('a form that follows a change brings its own new values, and keeps what somebody has entered', async () => {
  const answerForm = (end: string) => {
    const fields = [
      { type: 'toggle', refreshFormOnChange: true, toggle: { name: 'late', label: 'Late' } },
      { type: 'input', input: { name: 'end', label: 'End', type: 'time', value: end } },
      { type: 'input', input: { name: 'meal.note', label: 'Note' } },
      { type: 'button', button: { name: 'submit', label: 'Save' } },
    ];
    return { actions: [{ type: 'form', form: { fields } }] };
  };
  const { api, screen } = await openWithAnswer(ShiftEditAssistant, answerForm('13:00'));
  await screen.getByLabelText('Note').fill('Thanks');
  // Holds the new form back until `release`, so that the save below is pressed while the request
  // is still under way.
  const { held, release } = holdBack();
  api.override(
    rest.post('copilot/chat', async () => {
      await held;
      return HttpResponse.json({ record: answerForm('22:00') });
    }),
  );
  const save = screen.getByRole('button', { name: 'Save' });
  // Lists the steps of the chat requests in order. The opening request has no `stepId` and counts
  // as undefined, following a change is 'refreshForm', and a real sending is null. Requests to
  // other paths give an empty array, which `flatMap` drops.
  const listSteps = () =>
    api.requests.flatMap(({ path, body }) => (path === 'copilot/chat' ? (body as Step).stepId : []));
  await screen.getByLabelText('Late').click();
  await save.click();
  release();
  // Nobody has touched this field, so it goes from 13:00 to the server's 22:00. The note was typed
  // by hand and the new form brings no value for it, so it stays.
  await expect.element(screen.getByLabelText('End')).toHaveValue('22:00');
  await expect.element(screen.getByLabelText('Note')).toHaveValue('Thanks');
  // Nothing has been sent: nobody had seen the new hours.
  await expect.element(save).toBeEnabled();
  expect(listSteps()).toEqual([undefined, 'refreshForm']);
  await save.click();
  await expect.poll(listSteps).toEqual([undefined, 'refreshForm', null]);
  await expect.element(screen.getByText('Note = Thanks')).toBeVisible();
  // The dot belongs to the name: the value must arrive under the single key 'meal.note', not
  // nested as `note` within `meal`.
  expect(api.requests.at(-1)?.body).toMatchObject({ content: { formData: { 'meal.note': 'Thanks' } } });
});

test('an answer is copied with its table, without its buttons', async () => {
  // Replaces the real clipboard, so the test needs no permission and can read what would have been
  // written.
  const write = vi.spyOn(navigator.clipboard, 'write').mockResolvedValue();
  const response = '| Who | From |\n| - | - |\n| Luis | 5:00 |\n\n```\npay()\n```';
  const { screen } = await openWithAnswer(Schedule, { response });
  await screen.getByRole('button', { name: 'Copy' }).last().click();
  await expect.element(screen.getByText('Copied')).toBeVisible();
  // If nothing was written, `item` is undefined and the comparison below fails, instead of an
  // exception ending the test here.
  const [item] = write.mock.calls[0]?.[0] ?? [];
  const text = await (await item?.getType('text/plain'))?.text();
  // Tabs part the cells and line breaks the rows, so `| Luis | 5:00 |` turns into 'Luis\t5:00'.
  // Splitting at runs of line breaks ignores blank lines, and the label of a copied button would
  // show up as a surplus entry.
  expect(text?.trim().split(/\n+/)).toEqual(['Who\tFrom', 'Luis\t5:00', 'pay()']);
  // Leaving the buttons out of the copy must not take them off the page.
  await expect.element(screen.getByRole('button', { name: 'Copy' }).first()).toBeVisible();
});

test('what somebody says about a bad answer stays until the server has it', async () => {
  const { api, screen } = await openWithAnswer(Schedule, { response: 'Monday', responseId: 'answer-1' });
  api.conditions = ['500@recordRating'];
  // The thumb sends a rating of its own, which fails here as well, and the comment form opens
  // regardless.
  await screen.getByRole('button', { name: 'Dislike' }).click();
  const comment = screen.getByPlaceholder(/comment|more/i);
  await comment.fill('It was Tuesday');
  const save = screen.getByRole('button', { name: 'Save' });
  await save.click();
  await expect.element(screen.getByText(/Something went wrong/)).toBeVisible();
  await expect.element(comment).toHaveValue('It was Tuesday');
  api.conditions = [];
  await save.click();
  await expect.element(comment).not.toBeInTheDocument();
  // The save carries the rating along with the comment, so the dislike reaches the server although
  // its first request failed.
  expect(api.requests.at(-1)?.body).toMatchObject({ rating: -1, comment: 'It was Tuesday' });
});

test('the app stops listening when somebody closes the chat while they speak', async () => {
  const { screen } = await openWithAnswer(Schedule, { response: 'Monday' });
  const stop = vi.fn();
  onTestFinished(listenToEvents({ 'chatCopilot:recordingStop': stop }));
  await screen.getByRole('button', { name: 'Speak' }).click();
  await expect.element(screen.getByRole('button', { name: 'Listening' })).toBeVisible();
  await screen.getByRole('button', { name: 'Close' }).click();
  // Polled, because the event may follow the click with a short delay.
  await expect.poll(() => stop.mock.calls).toHaveLength(1);
});

test('a question that got no answer is in the input again, for another try', async () => {
  const { api, screen } = await openWithAnswer(Schedule, { response: 'Monday' });
  // Waits for the first answer, so that the condition set below hits the question and not the
  // opening.
  await expect.element(screen.getByText('Monday')).toBeVisible();
  const input = screen.getByRole('textbox');
  api.conditions = ['offline@copilot/chat'];
  await input.fill('Who is ill?');
  await screen.getByRole('button', { name: 'Send' }).click();
  await expect.element(screen.getByText(/Something went wrong/)).toBeVisible();
  await expect.element(input).toHaveValue('Who is ill?');

  // The second half checks that the unsent question also survives closing the chat and opening the
  // same topic again.
  await screen.getByRole('button', { name: 'Close' }).click();
  await expect.element(input).not.toBeInTheDocument();
  dispatchIntegrationEvent('chatCopilot:open', { topic: Schedule, ...WEEK });
  // A locator searches anew each time, so `input` now finds the field of the reopened chat.
  await expect.element(input).toHaveValue('Who is ill?');
});

test('whoever saves a form with the keys goes on with the next one, not with the button that closes the chat', async () => {
  const fields = [
    { type: 'input', input: { name: 'note', label: 'Note' } },
    { type: 'button', button: { name: 'submit', label: 'Save' } },
  ];
  const { screen } = await openWithAnswer(ShiftEditAssistant, {
    actions: [{ type: 'form', form: { prompt: 'Edit it', fields } }],
  });
  const note = screen.getByLabelText('Note');
  await expect.element(note).toBeVisible();
  onTestFinished(followPages(screen.container));
  const close = screen.getByRole('button', { name: 'Close' });
  // Starts just before the form in the tab order, so a single Tab leads into the note.
  close.element().focus();
  await userEvent.keyboard('{Tab}Thanks{Enter}');
  await expect.element(screen.getByText('Save: Note = Thanks')).toBeVisible();
  // The server answers with the same form again. An empty field shows that this is the new one and
  // not the one just saved.
  await expect.element(note).toHaveValue('');
  await expect.element(close).not.toHaveFocus();
  // The field that had the focus is gone with the saved form. One more Tab shows where the
  // keyboard goes on from: it has to reach the new form's field.
  await userEvent.keyboard('{Tab}');
  await expect.element(note).toHaveFocus();
});
