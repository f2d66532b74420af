/*
 * Fills in and submits the poll form as a viewer would, then looks at what the API received or
 * what the screen says. Between them the tests cover the path of an answer from its control to the
 * server, drafts that outlive the form, missing answers and refusals. The last one follows
 * exported results from the response to the file.
 */
import { HttpResponse } from 'msw';
import { expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { Reopened } from '../../../../../dev/api/Reopened';
import { renderInApp } from '../../../../../dev/api/renderInApp';
import { refuse, rest } from '../../../../../dev/api/rest';
import { tap } from '../../../../../dev/api/tap';
import { PollForm } from './PollForm';
import { type PollQuestion, PollQuestionType } from './pollRecords';
import { usePollResultsExport } from './usePollResultsExport';

/**
 * Finds no poll on the server, so no earlier answer can pass for the one being sent.
 */
const nobodyKnows = async () => undefined;

test('each answer goes to its question, also after a look elsewhere; one that can’t be answered keeps nobody from it', async () => {
  // In a field's name, react-hook-form would read the dot of `shift.note` as a path, and `7` as a
  // place in a list. The form names its fields by position instead. `Numeric` has no kind of its
  // own and falls back to a choice that nobody has to make.
  const poll = {
    pollId: 'poll',
    questions: [
      { questionId: 'shift.note', questionText: 'Why?', questionType: PollQuestionType.Text },
      { questionId: 'degrees', questionText: 'How hot?', questionType: 'Numeric' as PollQuestionType },
      { questionId: '7', questionText: 'How was it?', questionType: PollQuestionType.StarRating },
    ],
  };
  const { api, screen } = await renderInApp(
    <Reopened>
      <PollForm poll={poll} fetchPoll={nobodyKnows} />
    </Reopened>,
  );
  await userEvent.type(screen.getByRole('textbox'), 'Rain');
  await tap(screen.getByRole('radio', { name: '4/5' }));
  // The draft is kept under the poll's id, not in the form, so the text and the stars must still
  // be there.
  await tap(screen.getByRole('button', { name: 'Reopen' }));
  await tap(screen.getByRole('button', { name: 'Submit' }));
  await expect.element(screen.getByText('Response sent')).toBeVisible();
  const [sent] = api.records.pollAnswers.slice(-1);
  // The values are HTML with the rain, an empty string and 4. The empty one writes no answer but
  // keeps its position, so the 4 still belongs to the third question. A third answer would fail
  // here, as the lengths must match.
  expect(sent?.answers).toMatchObject([
    { pollQuestionId: 'shift.note', value: expect.stringContaining('Rain') },
    { pollQuestionId: '7', value: 4 },
  ]);
});

test('a missing answer is asked for, and what was chosen and not sent gives way to answers from another device', async () => {
  const question = {
    questionId: 'heat',
    questionText: 'How does it heat?',
    questionType: PollQuestionType.SingleChoice,
    options: ['Evenly', 'Badly'].map((value) => ({ questionOptionId: value, value })),
  };
  // A list of answers, even an empty one, marks the poll as answered.
  const answered = { ...question, answers: [{ pollQuestionOptionId: 'Badly', value: 'Badly' }] };
  const open = async (shown: PollQuestion) =>
    (await renderInApp(<PollForm poll={{ pollId: 'oven', questions: [shown] }} fetchPoll={nobodyKnows} />))
      .screen;
  const screen = await open(question);
  // Nothing is chosen yet, and a single choice that has options needs one, so validation stops the
  // sending.
  await tap(screen.getByRole('button', { name: 'Submit' }));
  const missing = screen.getByRole('group', { name: 'How does it heat?' });
  await expect.element(missing).toHaveAccessibleDescription('This field is required.');
  await tap(screen.getByRole('radio', { name: 'Evenly' }));
  // Leaves `Evenly` behind as the draft of this poll. The next form has the same poll id, but
  // resets to the answers that come with the poll.
  await screen.unmount();
  const { getByRole } = await open(answered);
  await expect.element(getByRole('radio', { name: 'Badly' })).toBeChecked();
});

test('whoever answers a survey that has closed reads so', async () => {
  // Without questions there is nothing to validate, and the first tap sends.
  const { api, screen } = await renderInApp(
    <PollForm poll={{ pollId: 'oven', questions: [] }} fetchPoll={nobodyKnows} />,
  );
  api.override(
    rest.post('polls/survey', () => refuse('SurveyClosed', 400, { errorMessage: 'This survey has closed' })),
  );
  await tap(screen.getByRole('button', { name: 'Submit' }));
  await expect.element(screen.getByText('This survey has closed')).toBeVisible();
});

test('results are saved as the server sends them, with the mark that tells how to read them', async () => {
  // The mark becomes the bytes EF BB BF at the start. Decoding the response to text would usually
  // drop them, so the test compares bytes.
  const bytes = new TextEncoder().encode('\ufeffName\nJörg');
  const saved = vi.spyOn(URL, 'createObjectURL');
  // Keeps the click on a link from starting a real download. The prototype is shared, so it is
  // restored for the tests that follow.
  const click = vi.spyOn(HTMLAnchorElement.prototype, 'click').mockReturnValue();
  onTestFinished(() => click.mockRestore());
  const { screen } = await renderInApp(<ExportButton />, 'dana', {}, (api) =>
    api.override(rest.get('polls/oven/export', () => new HttpResponse(bytes))),
  );
  await tap(screen.getByRole('button', { name: 'Export' }));
  // The file is made only after the response has arrived, some time after the tap.
  await expect.poll(() => saved).toHaveBeenCalled();
  const file = saved.mock.lastCall?.[0] as Blob;
  expect(new Uint8Array(await file.arrayBuffer())).toEqual(bytes);
});

/**
 * A hook runs only inside a component.
 */
function ExportButton() {
  const exportResults = usePollResultsExport('Post');
  return (
    <button type="button" onClick={() => exportResults('oven')}>
      Export
    </button>
  );
}
