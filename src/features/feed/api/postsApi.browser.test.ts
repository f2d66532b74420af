/*
 * Checks what the store shows while a post is being removed and after the server's answer. Each
 * case sets the conditions of the test API, puts one post into a fresh store and starts the
 * removal.
 */
import { expect, test } from 'vitest';
import { startStandInApi } from '../../../../dev/api/testApi';
import { NO_PAGE } from '../../../core/rest/recordPages';
import { createStore } from '../../../shell/store/createStore';
import { selectPosts, setPosts } from '../state/postsSlice';
import type { Post } from './postRecords';
import { postsApi } from './postsApi';
import { normalizePosts } from './readPosts';

test.each([
  { answer: 'takes', conditions: [], listed: [] },
  { answer: 'refuses', conditions: ['500' as const], listed: ['post-new-oven'] },
  { answer: 'no longer has', conditions: ['404' as const], listed: [] },
  { answer: 'takes, without anybody hearing so,', conditions: ['lost@delete' as const], listed: [] },
])(
  'a removed post is out of sight at once, and gone when the server $answer it',
  async ({ conditions, listed }) => {
    startStandInApi().conditions = conditions;
    const store = createStore({ sessionId: 'mine' });
    const id = 'post-new-oven';
    store.dispatch(setPosts({ meta: NO_PAGE, ...normalizePosts([{ objectId: id } as Post]) }));
    const removal = store.dispatch(postsApi.endpoints.removePost.initiate({ id }));
    // Checked before awaiting, as hiding must not depend on the answer.
    expect(selectPosts(store.getState()).entities[id]?.hidden).toBe(true);
    await removal;
    expect(selectPosts(store.getState()).list).toEqual(listed);
    // A removed post has no entry left, which gives undefined; a refused removal sets `hidden`
    // back to false. Both are falsy.
    expect(selectPosts(store.getState()).entities[id]?.hidden).toBeFalsy();
  },
);
