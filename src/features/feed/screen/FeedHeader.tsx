import styled from '@emotion/styled';
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { useLock } from '../../../core/messaging/useLock';
import { useAppContext } from '../../../core/session/AppContext';
import { useNextPart } from '../../../loading/useNextPart';
import { LockNotice } from '../../../ui/layout/LockNotice';
import { OnDemand } from '../../../ui/OnDemand';
import { FeedFilterButton } from './FeedFilterButton';
import { FeedSearch } from './FeedSearch';
import { FoundPosts } from './FoundPosts';

/** Searches and filters the list. Off the clock it gives way to the reason why the posts are locked. */
export function FeedHeader() {
  const { isConsole, hasPermission } = useAppContext();
  const mayWrite = hasPermission('send.post') || hasPermission('create.poll');
  useNextPart(mayWrite ? loadComposer : undefined);
  if (useLock(CommunicationModule.Newsfeed).isLocked) return <LockNotice />;
  // On a phone the app has its own buttons for new posts.
  return (
    <>
      <Bar>
        {isConsole && mayWrite ? (
          <OnDemand load={loadAuthorTools}>{({ AuthorTools }) => <AuthorTools />}</OnDemand>
        ) : (
          <>
            <FeedSearch />
            <FeedFilterButton />
          </>
        )}
      </Bar>
      <FoundPosts />
    </>
  );
}

const loadAuthorTools = () => import('./AuthorTools');
const loadComposer = () => import('../composer/PostComposer');

/** Pixels, in letters of the usual size. */
export const HEADER_HEIGHT = 52;

const Bar = styled.div({
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  minHeight: HEADER_HEIGHT,
  padding: '8px 13px',
});
