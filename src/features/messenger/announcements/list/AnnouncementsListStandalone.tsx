/*
 * Shows the searchable announcements list as a screen of its own. The wrapper supplies the
 * messenger state, the frame and the consent section, and the list inside must stay below that
 * provider, as its hook reads and dispatches there. One filter object drives the loading: typing
 * or scrolling replaces it, and each new object makes the list load a page.
 */
import { useCallback, useState } from 'react';
import { CommunicationModule } from '../../../../core/messaging/consentLock';
import { useTexts } from '../../../../i18n/useTexts';
import { SearchInput } from '../../../../ui/controls/SearchInput';
import { HiddenText } from '../../../../ui/labels/HiddenText';
import { PageSection } from '../../../../ui/layout/PageSection';
import { LockableScroll } from '../../shared/LockableScroll';
import { MessengerSearchBar } from '../../shared/listPanel';
import { MessengerStateProvider } from '../../shared/MessengerStateProvider';
import { ScreenFrame } from '../../shared/ScreenFrame';
import { AnnouncementsInfiniteList } from './AnnouncementsInfiniteList';

/** The announcements alone, without the messenger around them. The host opens one when it hears that it was tapped. */
export function AnnouncementsListStandaloneWrapper() {
  const { t } = useTexts('messenger');
  return (
    <MessengerStateProvider>
      <ScreenFrame>
        <PageSection transparent consentModule={CommunicationModule.Announcements}>
          <HiddenText as="h1">{t('announcements')}</HiddenText>
          <AnnouncementsListStandalone />
        </PageSection>
      </ScreenFrame>
    </MessengerStateProvider>
  );
}

function AnnouncementsListStandalone() {
  const { t } = useTexts('messenger');
  // Page and text share one state, so that no render pairs a new text with the page of the old
  // one.
  const [filter, setFilter] = useState({ page: 0, searchText: '' });
  // A new search has to begin at page 0, which replaces the list. From page 1 on, answers are
  // added to what is there.
  const search = (searchText: string) => setFilter({ page: 0, searchText });
  // Working from the latest filter lets the callback keep its identity through all renders. Page 0
  // becomes 1, and the text stays.
  const loadMore = useCallback(() => setFilter((shown) => ({ ...shown, page: shown.page + 1 })), []);

  return (
    <LockableScroll module={CommunicationModule.Announcements}>
      <MessengerSearchBar>
        <SearchInput
          value={filter.searchText}
          onChange={(event) => search(event.currentTarget.value)}
          onClear={() => search('')}
          placeholder={t('search-announcements')}
        />
      </MessengerSearchBar>
      <AnnouncementsInfiniteList filter={filter} handleLoadMore={loadMore} />
    </LockableScroll>
  );
}
