import { askForConsent } from '../../../core/messaging/askForConsent';
import { buildQuery } from '../../../core/rest/buildQuery';
import type { Session } from '../../../core/session/createSession';
import { readPersisted } from '../../../core/store/persistedState';
import { describePostsPage, NO_FILTER, POSTS_PAGE_SIZE } from './postsPage';

/**
 * Asks for the first page of the newsfeed while its code is still on its way, and whether the viewer may read it now:
 * until that is known, no post shows. The composer needs no posts.
 */
export async function askForFirstPosts(session: Session, { view }: { view?: string }) {
  const consent = askForConsent(session);
  if (view && view !== 'view') return consent;
  const { sessionId } = session.getState();
  const { filter = NO_FILTER } = readPersisted('feed', { filter: NO_FILTER }, sessionId);
  const { url, params } = describePostsPage({ page: 0, size: POSTS_PAGE_SIZE, searchText: '', filter });
  return Promise.all([consent, session.askEarly(`${url}?${buildQuery(params)}`)]);
}
