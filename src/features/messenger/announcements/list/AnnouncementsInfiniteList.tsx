import styled from '@emotion/styled';
import { memo, useCallback } from 'react';
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useTexts } from '../../../../i18n/useTexts';
import { ConnectionNotice, useIsOffline } from '../../../../ui/feedback/ConnectionNotice';
import { ErrorView } from '../../../../ui/feedback/ErrorView';
import { FoundCount } from '../../../../ui/feedback/FoundCount';
import { ListItems } from '../../../../ui/feedback/ListItems';
import { Loader } from '../../../../ui/feedback/Loader';
import { EndOfList } from '../../../../ui/layout/EndOfList';
import { SectionSpacer } from '../../../../ui/layout/sections';
import { OnDemand } from '../../../../ui/OnDemand';
import { useLeaving } from '../../shared/leaving';
import { useSetMessengerView } from '../../shared/MessengerStateProvider';
import { MessengerView } from '../../state/chatState';
import { useSetCurrentAnnouncementId } from '../currentAnnouncement';
import { AnnouncementPreviewRow } from './AnnouncementPreviewRow';
import { type AnnouncementsFilter, useAnnouncementsList } from './useAnnouncementsList';

interface AnnouncementsInfiniteListProps {
  id?: string;
  /** Each new object loads its page, also one with equal values. */
  filter: AnnouncementsFilter;
  /** Called when it is time for the next page: pass a `filter` for it. */
  handleLoadMore: () => void;
}

/** The announcements in the order of the server. While the list is on screen, page after page comes until the last. */
export const AnnouncementsInfiniteList = memo(function AnnouncementsInfiniteList({
  id,
  filter,
  handleLoadMore,
}: AnnouncementsInfiniteListProps) {
  const { t } = useTexts(['messenger', 'global']);
  const { list, total, currentId, hasNextPage, isLoading, hasFailed, reload } = useAnnouncementsList(filter);
  const setCurrentId = useSetCurrentAnnouncementId();
  const setView = useSetMessengerView();
  const leave = useLeaving();
  const open = useCallback(
    (objectId: string) =>
      leave(() => {
        dispatchIntegrationEvent(INTEGRATION_EVENTS.announcement.open, objectId);
        setCurrentId(objectId);
        setView(MessengerView.Announcement);
      }),
    [leave, setCurrentId, setView],
  );
  const isEmpty = list.every((announcement) => announcement?.hidden);
  const isFirstPage = filter.page === 0;
  const isOffline = useIsOffline();
  // The first page says how much a search has found, and that still holds while later ones load.
  const isFound = filter.searchText !== '' && (!isFirstPage || !(isLoading || hasFailed));

  // The error stands in place of the page that has failed: above the list, or at its end.
  const notice = !isLoading && hasFailed && (
    <ErrorView message={t('global:error-happened')} reload={reload} height={240} />
  );

  return (
    <Frame>
      {!isEmpty && <ConnectionNotice />}
      <Rows id={id} aria-busy={isLoading} data-outdated={isLoading && isFirstPage}>
        {isFirstPage && <div hidden={isOffline && !isEmpty}>{notice}</div>}
        <ListItems items={list} keyOf={({ objectId }) => objectId}>
          {(announcement) => (
            <AnnouncementPreviewRow
              announcement={announcement}
              isCurrent={announcement.objectId === currentId}
              open={open}
            />
          )}
        </ListItems>
        {isLoading && <Loader blocking={false} />}
        {!isFirstPage && notice}
        {!isLoading && !hasFailed && hasNextPage && <SectionSpacer />}
        {!isLoading && !hasFailed && isEmpty && (
          <OnDemand load={loadNotice}>
            {({ EmptyStateNotice }) => <EmptyStateNotice message={t('no-attachments')} />}
          </OnDemand>
        )}
      </Rows>
      <FoundCount count={isFound ? (total ?? list.length) : undefined} />
      {!isLoading && !hasFailed && hasNextPage && <EndOfList key={list.length} onNear={handleLoadMore} />}
    </Frame>
  );
});

const loadNotice = () => import('../../../../ui/feedback/EmptyStateNotice');

/** Holds `EndOfList` outside of the rows that scroll: as long as the list is in sight, it calls for the next page. */
const Frame = styled.div({
  position: 'relative',
  flex: 1,
  display: 'flex',
  flexDirection: 'column',
  minHeight: 0,
});

const Rows = styled.section({
  flex: 1,
  minHeight: 0,
  overflowY: 'auto',
  // What the last search has found stays until the next answer comes, and fades when that takes long.
  '&[data-outdated=true] > button': { opacity: 0.4, transition: 'opacity 0.2s 0.3s' },
});
