import { buildQuery } from '../../../core/rest/buildQuery';
import { readPersisted } from '../../../core/storage/persistedState';
import { describePostsPage, NO_FILTER, POSTS_PAGE_SIZE } from './postsPage';

/** Asks for the first page of the newsfeed. Nobody sees it before the screen knows whether they may. */
export async function askForFirstPosts(ask: (path: string) => Promise<unknown>) {
  const { filter = NO_FILTER } = readPersisted('feed', { filter: NO_FILTER });
  const { url, params } = describePostsPage({ page: 0, size: POSTS_PAGE_SIZE, searchText: '', filter });
  await Promise.all([ask('v1.1/messaging/preferences'), ask(`${url}?${buildQuery(params)}`)]);
}
