import { CommunicationModule } from '../../../core/messaging/consentLock';
import { PageSection } from '../../../ui/layout/PageSection';
import { FeedViewsSwitch } from './FeedViewsSwitch';

/** The newsfeed: the list of posts, and the one that was opened from it. */
export function Feed({ fullWidth }: { fullWidth?: boolean }) {
  return (
    <PageSection fullWidth={fullWidth} consentModule={CommunicationModule.Newsfeed}>
      <FeedViewsSwitch />
    </PageSection>
  );
}
