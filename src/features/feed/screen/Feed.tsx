import { CommunicationModule } from '../../../core/messaging/consentLock';
import { useTexts } from '../../../i18n/useTexts';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { PageSection } from '../../../ui/layout/PageSection';
import { MobileFeedViews } from '../shared/MobileFeedViews';
import { FeedViewsSwitch } from './FeedViewsSwitch';

interface FeedProps {
  view?: MobileFeedViews;
  fullWidth?: boolean;
}

/** The newsfeed: the list of posts, and the one that was opened from it. Moderation is not there yet, and it says so. */
export function Feed({ view = MobileFeedViews.View, fullWidth }: FeedProps) {
  const { t } = useTexts('global');
  if (view !== MobileFeedViews.View)
    return <ErrorView message={t('not-available')} showRefreshButton={false} />;
  return (
    <PageSection fullWidth={fullWidth} consentModule={CommunicationModule.Newsfeed}>
      <FeedViewsSwitch />
    </PageSection>
  );
}
