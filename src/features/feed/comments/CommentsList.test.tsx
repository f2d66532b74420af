import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { Reopened } from '../../../../dev/api/Reopened';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { tap } from '../../../../dev/api/tap';
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { PageSection } from '../../../ui/layout/PageSection';
import type { Post } from '../api/postRecords';
import { PostAppearance } from '../card/PostAppearance';
import { CommentsList } from './CommentsList';
// This code loads on demand. With it here, no test has to wait for it.
import './CommentEditor';
import '../../content/shared/editor/MentionEditor';

const post = { objectId: 'post-tip-change', enableComments: true, commentsCount: 4 } as Post;

/** The comments of a post that is open, for one of the stand-in's people. */
async function openComments(userName = 'luis') {
  const { api, screen } = await renderInApp(
    <PageSection consentModule={CommunicationModule.Newsfeed}>
      <Reopened>
        <CommentsList post={post} appearance={PostAppearance.Single} onRead={() => {}} />
      </Reopened>
    </PageSection>,
    userName,
  );
  // This text is part of a comment, so the list has loaded before a test goes on.
  await expect.element(screen.getByText('👏👏👏')).toBeInTheDocument();
  // When a comment is open for a change, the last textbox is the one that belongs to it.
  const write = async (text: string) => {
    await screen.getByRole('textbox').last().click();
    // Keys typed before the field is editable would be lost. End then puts the caret behind the
    // text that is already there, so new text is added to it.
    await expect.element(screen.getByRole('textbox').last()).toHaveAttribute('contenteditable');
    await userEvent.keyboard(`{End}${text}`);
  };
  // Just the field for a new comment has this button. In a change, the submit button is called
  // Edit.
  const send = () => tap(screen.getByRole('button', { name: 'Send' }));
  return { api, screen, write, send };
}

test('a comment that the server refuses stays in its field, with a message, and goes out on the next try', async () => {
  const { api, screen, write, send } = await openComments();
  await write('My two cents');
  api.conditions = ['500@comments'];
  await send();
  await expect.element(screen.getByText(/Something went wrong/)).toBeVisible();
  await expect.element(screen.getByRole('textbox')).toHaveTextContent('My two cents');

  api.conditions = [];
  await send();
  await expect.element(screen.getByRole('textbox')).toHaveTextContent('');
  // The field is empty by now, so this text can only be the one in the list.
  await expect.element(screen.getByText('My two cents')).toBeVisible();
  await expect.element(screen.getByText(/Something went wrong/)).not.toBeInTheDocument();
  // The refused try was a POST as well, so findLast picks the second one.
  expect(api.requests.findLast(({ method }) => method === 'POST')?.body).toEqual({
    record: { text: '<p>My two cents</p>\n', mentionedUserIds: [] },
  });
});

test('a comment whose answer was lost is there once after the next try, also of somebody who left the post', async () => {
  const { api, screen, write, send } = await openComments();
  await write('My three cents');
  // The server stores the comment, but its answer doesn't arrive, so the viewer sees an error for
  // something that has worked.
  api.conditions = ['lost@comments'];
  await send();
  await expect.element(screen.getByText(/check your internet connection/)).toBeVisible();
  api.conditions = [];
  // Meanwhile, others go on: a whole page of comments.
  const comments = api.records.posts.find(({ objectId }) => objectId === post.objectId)?.comments ?? [];
  // Three copies go in front, with ids of their own from later-0 to later-2. What was stored
  // before moves down by three places, so the next try can't count on finding it at the top.
  comments.unshift(...comments.slice(1, 4).map((one, index) => ({ ...one, objectId: `later-${index}` })));
  await tap(screen.getByRole('button', { name: 'Reopen' }));
  await expect.element(screen.getByRole('textbox')).toHaveTextContent('My three cents');
  await send();
  await expect.element(screen.getByText('My three cents')).toBeVisible();
  await expect.element(screen.getByRole('textbox')).toHaveTextContent('');
  // Two taps on Send, but one POST: the second try has to notice that the comment is already
  // there.
  expect(api.requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
});

test('a comment that is corrected after a lost answer is there once, as it reads now', async () => {
  const { api, screen, write, send } = await openComments();
  await write('My four cens');
  api.conditions = ['lost@comments'];
  await send();
  await expect.element(screen.getByText(/check your internet connection/)).toBeVisible();
  api.conditions = [];
  await tap(screen.getByRole('button', { name: 'Reopen' }));
  await expect.element(screen.getByRole('textbox')).toHaveTextContent('My four cens');
  // The message covers the field: a tap wouldn't reach it.
  (screen.getByRole('textbox').element() as HTMLElement).focus();
  // Backspace turns "cens" into "cen", and "ts" makes it "cents".
  await userEvent.keyboard('{End}{Backspace}ts');
  await send();
  await expect.element(screen.getByText('My four cents')).toBeVisible();
  await expect.element(screen.getByRole('textbox')).toHaveTextContent('');
  const { comments } = api.records.posts.find(({ objectId }) => objectId === post.objectId) ?? {};
  // "My four" matches the wrong and the corrected text alike, so a leftover of the first try would
  // show up as a second entry.
  expect(comments?.filter(({ text }) => text.includes('My four')).map(({ text }) => text)).toEqual([
    '<p>My four cents</p>\n',
  ]);
});

test('a comment whose deletion got no answer is gone after the next try', async () => {
  const { api, screen } = await openComments();
  const remove = async () => {
    await tap(screen.getByRole('button', { name: 'More options' }).first());
    await tap(screen.getByRole('menuitem', { name: 'Delete' }));
  };
  // A locator searches anew each time it is used, so this one serves before and after the
  // deletion.
  const comment = screen.getByText('Finally! Thank you.');
  api.conditions = ['lost@comments'];
  await remove();
  await expect.element(screen.getByText(/check your internet connection/)).toBeVisible();
  // Without an answer the comment stays in view, although the server has already deleted it.
  await expect.element(comment).toBeVisible();
  api.conditions = [];
  await remove();
  // The second try finds nothing left to delete and still has to end as a success.
  await expect.element(screen.getByText('Comment deleted')).toBeVisible();
  await expect.element(comment).not.toBeInTheDocument();
});

test('a change that the server refuses stays in its field', async () => {
  const { api, screen, write } = await openComments();
  await tap(screen.getByRole('button', { name: 'More options' }).first());
  await tap(screen.getByRole('menuitem', { name: 'Edit' }));
  api.conditions = ['500@comments'];
  await write(' Really!');
  await tap(screen.getByRole('button', { name: 'Edit' }));
  await expect.element(screen.getByText(/Something went wrong/)).toBeVisible();
  const changed = screen.getByRole('textbox').last();
  await expect.element(changed).toHaveTextContent('Finally! Thank you. Really!');

  // The draft is stored, so the editor opens again with the changed text, without a tap on Edit.
  await tap(screen.getByRole('button', { name: 'Reopen' }));
  await expect.element(changed).toHaveTextContent('Finally! Thank you. Really!');
  // Focus could arrive late, and the check below passes at the first moment without it. The wait
  // gives a wrong focus time to show.
  await new Promise((resolve) => setTimeout(resolve, 300));
  await expect.element(changed).not.toHaveFocus();
});

// Of the first two comments, luis wrote the first. On the other he may neither delete nor edit.
test.each([
  { userName: 'luis', comment: 0, actions: ['Delete', 'Edit'] },
  { userName: 'luis', comment: 1, actions: ['Report comment'] },
])('$userName may $actions', async ({ userName, comment, actions }) => {
  const { screen } = await openComments(userName);
  await tap(screen.getByRole('button', { name: 'More options' }).nth(comment));
  await expect.element(screen.getByRole('menu')).toBeVisible();
  // elements() takes what is there at once and doesn't wait, hence the wait for the menu before
  // it.
  const items = screen.getByRole('menuitem').elements();
  expect(items.map(({ textContent }) => textContent?.trim())).toEqual(actions);
});
