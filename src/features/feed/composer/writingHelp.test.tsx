import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { answerStream } from '../../../../dev/api/answerStream';
import { holdBack } from '../../../../dev/api/holdBack';
import { Reopened } from '../../../../dev/api/Reopened';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import type { StandInApi } from '../../../../dev/api/standInApi';
import type { Post } from '../api/postRecords';
import { MobileFeedViews } from './MobileFeedViews';
import { PostComposer } from './PostComposer';
// This code loads on demand. With it here, no test has to wait for it.
import '../../content/shared/editor/MentionEditor';

/**
 * The cast lets the post do with the two fields that these tests need.
 */
const POST = { objectId: 'post-new-oven', message: '<p>My own words</p>\n' } as Post;

/** Opens a post and has its text improved. */
async function improve(prepare: (api: StandInApi) => void, themeName?: 'console') {
  const { screen } = await renderInApp(
    <PostComposer view={MobileFeedViews.Edit} post={POST} />,
    'dana',
    { themeName },
    prepare,
  );
  const button = screen.getByRole('button', { name: /^Improve/ });
  await userEvent.click(button);
  return { screen, button, text: screen.getByRole('textbox', { name: 'Write something...' }) };
}

/**
 * Each chat request gets the given values as one stream, in their order. In these tests a `chunk`
 * carries a piece of the text, and a `record` after the chunks marks a draft as complete.
 */
const answer = (api: StandInApi, ...lines: unknown[]) =>
  api.override(rest.post('copilot/chat', () => answerStream(lines as object[])));

// Four ways to fail: an error status, a finished answer without any chunk, a `null` after the
// first chunk, and a stream that stops without its closing `record`. In the last two, "Half a "
// has already been sent and must not stay in the text.
test.each([
  { trouble: 'is refused', prepare: (api: StandInApi) => void api.conditions.push('500@copilot/chat') },
  { trouble: 'holds no text', prepare: (api: StandInApi) => answer(api, { record: { requestId: '1' } }) },
  { trouble: 'breaks off', prepare: (api: StandInApi) => answer(api, { chunk: 'Half a ' }, null) },
  { trouble: 'ends too soon', prepare: (api: StandInApi) => answer(api, { chunk: 'Half a ' }) },
])('a draft that $trouble leaves the text as it was, ready for the next try', async ({ prepare }) => {
  const { screen, button, text } = await improve(prepare);
  await expect.element(screen.getByText('Something went wrong. Please try again.')).toBeVisible();
  await expect.element(button).toBeEnabled();
  // The anchors matter: with "Half a " left over before or after the author's words, a looser
  // pattern would still match.
  await expect.element(text).toHaveTextContent(/^My own words$/);
  await expect.element(text).toHaveAttribute('contenteditable', 'true');
});

test('a session that the server has forgotten gives way to another: the next try works', async () => {
  let forgotten: string | null = null;
  const { screen, button, text } = await improve((api) =>
    api.override(
      rest.post('copilot/chat', ({ request }) => {
        const id = new URL(request.url).searchParams.get('coPilotSessionId');
        forgotten ??= id;
        return id === forgotten ? new Response(null, { status: 410 }) : undefined;
      }),
    ),
  );
  // The message shows that the first try is over, so the next click starts a second one.
  await expect.element(screen.getByText('Something went wrong. Please try again.')).toBeVisible();
  await userEvent.click(button);
  await expect.element(text).toHaveTextContent(/Good news/);
});

test('a draft shows its lines and no markup of its own, and the author can go back', async () => {
  const { screen, text } = await improve((api) =>
    answer(
      api,
      { chunk: '**Come** & see\n<img src="x" onerror="alert(1)">' },
      { record: { requestId: '1' } },
    ),
  );
  await expect.element(screen.getByText('Rate this text')).toBeVisible();
  // Compares the markup itself, because the visible text would not tell a real tag from an escaped
  // one. The asterisks become `strong`, the line break becomes `br`, and the `img` of the answer
  // ends up as plain text with `&lt;` and `&gt;`.
  expect(text.element().innerHTML).toBe(
    '<p><strong>Come</strong> &amp; see<br>&lt;img src="x" onerror="alert(1)"&gt;</p>',
  );
  await userEvent.click(screen.getByRole('button', { name: 'Undo' }));
  await expect.element(text).toHaveTextContent(/^My own words$/);
  // `query` looks just once and does not wait. That is enough here, as the line before has waited
  // until the undo took effect.
  expect(screen.getByText('Rate this text').query()).toBeNull();
});

test('on the console, the author can type on in the draft', async () => {
  const { held, release } = holdBack();
  const { text } = await improve(
    (api) =>
      api.override(
        rest.post('copilot/chat', async () => {
          // Without this wait the draft could arrive before the test has seen the focus leave the
          // button.
          await held;
          return answerStream([{ chunk: 'Better' }, { record: { requestId: '1' } }]);
        }),
      ),
    'console',
  );
  // The button is disabled while the text is on its way, and so loses the focus.
  await expect.poll(() => document.activeElement).toBe(document.body);
  // Only now, with the focus known to be on the body, does the last check prove that the text gets
  // the focus when the draft arrives.
  release();
  await expect.element(text).toHaveTextContent(/^Better$/);
  await expect.element(text).toHaveFocus();
});

test('a composer that is opened again keeps its help, however late the first one gets a session', async () => {
  const { held, release } = holdBack();
  const late = [held.then(() => Response.json({ record: { chatId: 'late' } }))];
  const { screen } = await renderInApp(
    <Reopened>
      <PostComposer view={MobileFeedViews.Create} />
    </Reopened>,
    'dana',
    {},
    (given) => given.override(rest.post('copilot/createSession', () => late.pop())),
  );
  // An empty list means that the first composer has asked for its session. Reopening earlier could
  // hand the late answer to the second composer.
  await expect.poll(() => late).toEqual([]);
  await userEvent.click(screen.getByRole('button', { name: 'Reopen' }));
  const help = screen.getByRole('button', { name: 'Generate text' });
  await expect.element(help).toBeVisible();
  release();
  // By then, the first composer's session would have taken the help away.
  await new Promise((resolve) => setTimeout(resolve, 500));
  // The same check as before the release: the button has to outlast the late answer, not just
  // appear once.
  await expect.element(help).toBeVisible();
});

/**
 * `enabled: true` turns the help off, as this is a switch that kills it.
 */
const killed = { toggles: [{ name: 'KillCopilotCommunicationAssistant', enabled: true }] };

// Each row overrides a single answer, so either source is enough to turn the help off. For the
// preferences, a record without any entries already counts as off.
test.each([
  { saidBy: 'v1.1/messaging/preferences', answer: { record: {} } },
  { saidBy: 'business/switches', answer: killed },
])('where $saidBy has it off, there is no help and no session', async ({ saidBy, answer: body }) => {
  const { api, screen } = await renderInApp(
    <PostComposer view={MobileFeedViews.Create} />,
    'dana',
    {},
    (given) => given.override(rest.get(saidBy, () => Response.json(body))),
  );
  // A check that something is absent would pass on an empty page too. So the test first waits for
  // the composer itself and then for the request for the switches.
  await expect.element(screen.getByText('Photo')).toBeVisible();
  await expect.poll(() => api.requests.some(({ path }) => path === 'business/switches')).toBe(true);
  // By now, the composer would have asked for a session.
  await expect.element(screen.getByText('Generate text')).not.toBeInTheDocument();
  // Both requests of the help, `copilot/createSession` and `copilot/chat`, begin with this prefix,
  // so the empty list rules out either.
  expect(api.requests.filter(({ path }) => path.startsWith('copilot'))).toEqual([]);
});
