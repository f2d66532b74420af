import { CommunicationModule } from '../../../core/messaging/consentLock';
import { PageSection } from '../../../ui/layout/PageSection';
import { FeedViews } from './FeedViews';

interface FeedProps {
  /** "view" when absent. The host also asks for "edit", "create", "survey" and "moderation". */
  view?: string;
  fullWidth?: boolean;
}

/** The newsfeed: the list of posts, and the one that was opened from it. */
export function Feed({ view = 'view', fullWidth }: FeedProps) {
  if (view !== 'view') return null;
  return (
    <PageSection fullWidth={fullWidth} consentModule={CommunicationModule.Newsfeed}>
      <FeedViews />
    </PageSection>
  );
}
