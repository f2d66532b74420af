import { CommunicationModule } from '../../../core/messaging/consentLock';
import { useLock } from '../../../core/messaging/useLock';
import { useTexts } from '../../../i18n/useTexts';
import { Loader } from '../../../ui/feedback/Loader';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { PageSection } from '../../../ui/layout/PageSection';
import { CenteredSection } from '../../../ui/layout/sections';
import { HEADER_HEIGHT } from './FeedHeader';
import { FeedViewsSwitch } from './FeedViewsSwitch';

/** The newsfeed: the list of posts, and the one that was opened from it. */
export function Feed({ fullWidth }: { fullWidth?: boolean }) {
  const { t } = useTexts(['feed', 'navigation']);
  return (
    <PageSection fullWidth={fullWidth} consentModule={CommunicationModule.Newsfeed}>
      <HiddenText as="h1">{t('navigation:Newsfeed')}</HiddenText>
      <KnownFeed />
    </PageSection>
  );
}

/** Draws no post until it is known whether the viewer may read them: they must not show for a moment, either. */
function KnownFeed() {
  if (useLock(CommunicationModule.Newsfeed).isKnown) return <FeedViewsSwitch />;
  return (
    <CenteredSection style={{ paddingTop: HEADER_HEIGHT }}>
      <Loader loaderType="skeleton" />
    </CenteredSection>
  );
}
