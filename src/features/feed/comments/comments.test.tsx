import { HttpResponse } from 'msw';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { rest } from '../../../../dev/api/rest';
import { startStandInApi } from '../../../../dev/api/testApi';
import { createStore } from '../../../shell/store/createStore';
import { commentsApi } from '../api/commentsApi';
import type { Post } from '../api/postRecords';
import { selectComments, setCommentAutofocusPost } from '../state/commentsSlice';
import { useCommentAutofocus } from './useCommentAutofocus';
import { useComments } from './useComments';

const postId = 'post-tip-change';

function startComments() {
  const api = startStandInApi();
  const store = createStore({ sessionId: 'mine' });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return { api, store, wrapper };
}

test('comments come page by page, a new one on top, and a removed one goes if the server agrees', async () => {
  const { api, store, wrapper } = startComments();
  const { result } = await renderHook(() => useComments({ objectId: postId, commentsCount: 4 } as Post), {
    wrapper,
  });
  // A comment marked as hidden counts as gone here, although it is still in the list.
  const listIds = () => result.current.list.flatMap(({ hidden, objectId }) => (hidden ? [] : objectId));
  await expect.poll(() => result.current).toMatchObject({ list: [], isLoading: false });

  result.current.loadMore();
  // A page holds three comments, so one of the four is still to come.
  await expect.poll(listIds).toEqual(['comment-tips-1', 'comment-tips-2', 'comment-tips-3']);
  expect(result.current.hasMore).toBe(true);
  result.current.loadMore();
  await expect.poll(listIds).toHaveLength(4);
  await expect.poll(() => result.current).toMatchObject({ hasMore: false, isLoading: false });

  const { createComment, removeComment } = commentsApi.endpoints;
  await store.dispatch(createComment.initiate({ postId, text: '<p>Good!</p>', mentionedUserIds: [] }));
  await expect.poll(() => result.current.list[0]?.text).toBe('<p>Good!</p>');

  api.conditions = ['500'];
  const removal = store.dispatch(removeComment.initiate({ postId, id: 'comment-tips-1' }));
  // This is checked before the answer is awaited: the comment goes at once, and comes back below
  // when the server has failed.
  await expect.poll(listIds).not.toContain('comment-tips-1');
  await removal;
  await expect.poll(listIds).toContain('comment-tips-1');
  api.conditions = [];
  await store.dispatch(removeComment.initiate({ postId, id: 'comment-tips-1' }));
  await expect.poll(listIds).toHaveLength(4);

  // Somebody else has deleted the next one.
  const post = api.records.posts.find(({ objectId }) => objectId === postId);
  // The new comment is at index 0 and the first one has been removed, so index 1 is
  // `comment-tips-2`.
  post?.comments.splice(1, 1);
  // The server no longer knows the comment. It must leave the list all the same, unlike after the
  // 500 above.
  api.conditions = ['404@comments/'];
  await store.dispatch(removeComment.initiate({ postId, id: 'comment-tips-2' }));
  await expect.poll(listIds).toHaveLength(3);
});

test('each comment shows once, in its place, also when others delete some while somebody reads', async () => {
  const { api, wrapper } = startComments();
  const post = api.records.posts.find(({ objectId }) => objectId === postId);
  const [comment] = post?.comments ?? [];
  if (!post || !comment) throw new Error('There is no post with a comment');
  // Ids of one digit let the whole list be read as a single string.
  post.comments = ['1', '2', '3', '4', '5', '6', '7', '8', '9'].map((objectId) => ({ ...comment, objectId }));
  const { result } = await renderHook(() => useComments({ objectId: postId, commentsCount: 9 } as Post), {
    wrapper,
  });
  const listIds = () => result.current.list.map(({ objectId }) => objectId).join('');
  result.current.loadMore();
  await expect.poll(listIds).toBe('123');
  // With 1 and 2 gone, page 1 holds 6, 7 and 8, which would leave out 4 and 5. The total has
  // dropped from 9 to 7, so `loadMoreComments` also loads the first 3 + 3 comments again, which
  // gives 3 to 8.
  post.comments.splice(0, 2);
  result.current.loadMore();
  await expect.poll(listIds).toBe('345678');
  // The list can be complete before the loading has ended. The next call counts from the six
  // comments that are there and asks for page 2, which holds the 9.
  await expect.poll(() => result.current.isLoading).toBe(false);
  result.current.loadMore();
  await expect.poll(listIds).toBe('3456789');
  await expect.poll(() => result.current).toMatchObject({ hasMore: false, isLoading: false });
});

test('a changed comment keeps what the answer leaves out', async () => {
  const { api, store } = startComments();
  const { loadCommentsPage, updateComment } = commentsApi.endpoints;
  await store.dispatch(loadCommentsPage.initiate({ postId, page: 0 }));
  const id = 'comment-tips-1';
  const readComment = () => selectComments(store.getState()).entities[id];
  const before = readComment();
  // The answer has no text and a null sender. The new text can thus only come from the request,
  // and the sender must stay the one stored before.
  api.override(
    rest.put('v1/newsfeed/:postId/comments/:id', () =>
      HttpResponse.json({ record: { objectId: id, sender: null } }),
    ),
  );
  await store.dispatch(updateComment.initiate({ postId, id, text: 'Better', mentionedUserIds: [] }));
  expect(readComment()).toEqual({ ...before, text: 'Better' });
});

test('the first comment field of an opened post takes the focus, and no other', async () => {
  const { store, wrapper } = startComments();
  store.dispatch(setCommentAutofocusPost(postId));
  // Reads the value right after the field has appeared, well before the hook gives up the focus
  // after its 1000 ms.
  const openField = async (id: string) =>
    (await renderHook(() => useCommentAutofocus(id), { wrapper })).result.current;
  // The other post comes first to show that its field doesn't use up the wish. The first field of
  // the right post does, so the second one gets false.
  expect(await openField('another-post')).toBe(false);
  expect(await openField(postId)).toBe(true);
  expect(await openField(postId)).toBe(false);
});
