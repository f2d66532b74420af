import { keyframes } from '@emotion/react';
import styled from '@emotion/styled';
import { CommunicationModule, ConsentLockStatus } from '../../../core/messaging/consentLock';
import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import { useStoreSelector } from '../../../core/store/hooks';
import { Loader } from '../../../ui/feedback/Loader';
import { CenteredSection } from '../../../ui/layout/sections';
import { FeedView } from '../state/feedSlice';
import { FeedHeader } from './FeedHeader';
import { FeedList } from './FeedList';
import { PostView } from './PostView';

/** The list, or the post that was opened from it: the list then stays as it is, out of sight. */
export function FeedViews() {
  const isPostOpen = useStoreSelector(({ feed }) => feed.view === FeedView.Post);
  const wasPostOpen = useStoreSelector(({ posts }) => posts.currentId !== null);
  const { getConsentLockStatus } = useMessagingPreferences();
  if (getConsentLockStatus(CommunicationModule.Newsfeed) === ConsentLockStatus.Loading) {
    return (
      <CenteredSection>
        <FeedHeader />
        <Loader loaderType="skeleton" />
      </CenteredSection>
    );
  }
  return (
    <>
      <View hidden={isPostOpen} isEntering={wasPostOpen}>
        <FeedList />
      </View>
      {isPostOpen && (
        <View isEntering>
          <PostView />
        </View>
      )}
    </>
  );
}

const fadeIn = keyframes({ from: { opacity: 0.01 } });

/** Each view scrolls by itself, so the list is where it was when it comes back. */
const View = styled.div<{ isEntering: boolean }>(({ hidden, isEntering }) => ({
  flex: '1 1 0',
  display: hidden ? 'none' : 'flex',
  flexDirection: 'column',
  overflow: 'auto',
  animation: isEntering ? `${fadeIn} 200ms ease-in` : undefined,
}));
