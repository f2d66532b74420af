/*
 * Looks up the current post in the store and draws it as a single card within an error boundary,
 * or draws nothing if there is no such record.
 */
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { useLock } from '../../../core/messaging/useLock';
import { useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { ErrorBoundaryWithFallback } from '../../../ui/feedback/ErrorBoundaryWithFallback';
import { LockNotice } from '../../../ui/layout/LockNotice';
import { BackButton } from '../card/BackButton';
import { PostAppearance } from '../card/PostAppearance';
import { PostCard } from '../card/PostCard';
import { selectPosts } from '../state/postsSlice';

/** The post that was opened from the list. */
export function PostView() {
  const { t } = useTexts('global');
  const post = useStoreSelector((state) => selectPosts(state).entities[selectPosts(state).currentId ?? '']);
  // Hooks must run on every render, so this comes before the check for a post and may be given
  // undefined.
  const { isLocked } = useLock(CommunicationModule.Newsfeed, post);
  // A lock puts a notice above the post but doesn't take the post away.
  return (
    post && (
      <ErrorBoundaryWithFallback
        errorMessage={t('not-available')}
        backButton={<BackButton />}
        retryWith={post}
      >
        {isLocked && <LockNotice />}
        <PostCard post={post} appearance={PostAppearance.Single} />
      </ErrorBoundaryWithFallback>
    )
  );
}
