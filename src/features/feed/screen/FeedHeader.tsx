import styled from '@emotion/styled';
import { useState } from 'react';
import { CommunicationModule, ConsentLockStatus } from '../../../core/messaging/consentLock';
import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { useTexts } from '../../../i18n/useTexts';
import { SearchInput } from '../../../ui/controls/SearchInput';
import { OnDemand } from '../../../ui/OnDemand';
import { setSearchText } from '../state/feedSlice';
import { FeedFilterButton } from './FeedFilterButton';

/** Searches and filters the list. Off the clock it gives way to the reason why the posts are locked. */
export function FeedHeader() {
  const { getConsentLockStatus } = useMessagingPreferences();
  const lockStatus = getConsentLockStatus(CommunicationModule.Newsfeed);
  const isLocked = lockStatus === ConsentLockStatus.Lock || lockStatus === ConsentLockStatus.AskConsent;
  if (isLocked) {
    return (
      <OnDemand load={loadConsentAlert}>
        {({ OffTheClockConsentAlert }) => <OffTheClockConsentAlert />}
      </OnDemand>
    );
  }
  return (
    <Bar>
      <FeedSearch />
      <FeedFilterButton />
    </Bar>
  );
}

function FeedSearch() {
  const { t } = useTexts('feed');
  const dispatch = useStoreDispatch();
  const { searchText, status } = useStoreSelector(({ feed }) => feed);
  const [typedText, setTypedText] = useState(searchText);
  return (
    <Search>
      <SearchInput
        value={typedText}
        onChange={(event) => setTypedText(event.currentTarget.value)}
        onClear={() => setTypedText('')}
        onSend={() => dispatch(setSearchText(typedText))}
        placeholder={t('search')}
        inputProps={{ 'aria-label': t('search-for-posts-or-comments') }}
        disabled={status === FetchingStatus.Fetching}
      />
    </Search>
  );
}

const Bar = styled.div({ display: 'flex', alignItems: 'center', gap: 8, padding: '8px 13px' });

const Search = styled.div({ flex: 1 });

const loadConsentAlert = () => import('../../../ui/layout/OffTheClockConsentAlert');
