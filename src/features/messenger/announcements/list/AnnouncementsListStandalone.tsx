import { useCallback, useState } from 'react';
import { CommunicationModule, ConsentLockStatus, isLocked } from '../../../../core/messaging/consentLock';
import { useMessagingPreferences } from '../../../../core/messaging/MessagingPreferencesContext';
import { useTexts } from '../../../../i18n/useTexts';
import { SearchInput } from '../../../../ui/controls/SearchInput';
import { Loader } from '../../../../ui/feedback/Loader';
import { PageSection } from '../../../../ui/layout/PageSection';
import { OnDemand } from '../../../../ui/OnDemand';
import { MessengerListScroll, MessengerSearchBar } from '../../shared/listPanel';
import { MessengerStateProvider } from '../../shared/MessengerStateProvider';
import { ScreenFrame } from '../../shared/ScreenFrame';
import { AnnouncementsInfiniteList } from './AnnouncementsInfiniteList';

/** The announcements alone, without the messenger around them. The host opens one when it hears that it was tapped. */
export function AnnouncementsListStandaloneWrapper() {
  return (
    <MessengerStateProvider>
      <ScreenFrame>
        <PageSection transparent consentModule={CommunicationModule.Announcements}>
          <AnnouncementsListStandalone />
        </PageSection>
      </ScreenFrame>
    </MessengerStateProvider>
  );
}

function AnnouncementsListStandalone() {
  const { t } = useTexts('messenger');
  const { getConsentLockStatus } = useMessagingPreferences();
  const status = getConsentLockStatus(CommunicationModule.Announcements);
  const isBlurred = isLocked(status);
  const [filter, setFilter] = useState({ page: 0, searchText: '' });
  const search = (searchText: string) => setFilter({ page: 0, searchText });
  const loadMore = useCallback(() => setFilter((shown) => ({ ...shown, page: shown.page + 1 })), []);

  return (
    <>
      {isBlurred && (
        <OnDemand load={loadAlert}>{({ OffTheClockConsentAlert }) => <OffTheClockConsentAlert />}</OnDemand>
      )}
      <MessengerListScroll blurred={isBlurred} inert={isBlurred}>
        <MessengerSearchBar>
          <SearchInput
            value={filter.searchText}
            onChange={(event) => search(event.currentTarget.value)}
            onClear={() => search('')}
            placeholder={t('search-announcements')}
          />
        </MessengerSearchBar>
        {status === ConsentLockStatus.Loading ? (
          <Loader blocking={false} />
        ) : (
          <AnnouncementsInfiniteList filter={filter} handleLoadMore={loadMore} />
        )}
      </MessengerListScroll>
    </>
  );
}

const loadAlert = () => import('../../../../ui/layout/OffTheClockConsentAlert');
