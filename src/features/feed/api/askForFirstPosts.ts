import { buildQuery } from '../../../core/rest/buildQuery';
import { readPersisted } from '../../../core/storage/persistedState';
import { describePostsPage, NO_FILTER, POSTS_PAGE_SIZE } from './postsPage';

/** Asks for the first page of the newsfeed, unless the worker may have to consent before they see it. */
export async function askForFirstPosts(ask: (path: string) => Promise<Response>) {
  const { record } = await ask('v1.1/messaging/preferences').then((answer) => answer.json());
  if (record?.restrictedCommModules?.length) return;
  const { filter = NO_FILTER } = readPersisted('feed', { filter: NO_FILTER });
  const { url, params } = describePostsPage({ page: 0, size: POSTS_PAGE_SIZE, searchText: '', filter });
  await ask(`${url}?${buildQuery(params)}`);
}
