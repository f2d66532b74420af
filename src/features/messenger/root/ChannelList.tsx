/*
 * Draws the conversations that match a search, with the states of loading, failure and emptiness
 * around them. The chat context supplies the service, an opener binds it to the search and the
 * enterprise, and useLiveList turns that into items and a status. A failed connection and a failed
 * list are shown apart, as each has its own way to try again.
 */
import styled from '@emotion/styled';
import { useMemo } from 'react';
import { useAppState } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { EmptyStateNotice } from '../../../ui/feedback/EmptyStateNotice';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { FoundCount } from '../../../ui/feedback/FoundCount';
import { ListItems } from '../../../ui/feedback/ListItems';
import { Loader } from '../../../ui/feedback/Loader';
import { EndOfList } from '../../../ui/layout/EndOfList';
import { useChat } from '../chat/ChatProvider';
import type { ChatChannel, LiveList } from '../chat/ChatService';
import { useLiveList } from '../chat/useLiveList';
import { MessengerChannelPreview } from './MessengerChannelPreview';

const keyOf = ({ url }: ChatChannel) => url;

/** The conversations of the enterprise, the latest first. It stays up to date by itself. */
export function ChannelList({ search }: { search: string }) {
  const { t } = useTexts('global');
  const { service, hasFailed, retry: reconnect } = useChat();
  const { enterpriseId: customType = '' } = useAppState();
  // Stays the same function until the service, the search or the enterprise changes, so that a
  // mere redraw doesn't hand useLiveList a new one. Without a service there is nothing to open.
  const open = useMemo(
    () =>
      service &&
      ((show: (channels: LiveList<ChatChannel>) => void) =>
        service.openChannels({ search, customType }, show)),
    [service, search, customType],
  );
  const { items, hasMore, status, loadMore, retry } = useLiveList(keyOf, open);

  // Checked before the missing service: a connection that failed may have left none, and the
  // loader would then hide the error.
  if (hasFailed) return <ErrorView reload={() => reconnect()} height={240} />;
  if (!service) return <Loader blocking={false} />;
  // Rows that are already there stay while more are loading or after a failure. The key makes
  // EndOfList mount anew when the number of items changes, for example from 20 to 40. The plain
  // empty notice is for a list without a search; FoundCount gets a number only once a search is
  // ready.
  return (
    <Rows>
      <ListItems items={items} keyOf={keyOf}>
        {(channel) => <MessengerChannelPreview userId={service.userId} channel={channel} />}
      </ListItems>
      {status === 'loading' && <Loader blocking={false} />}
      {status === 'failed' && <ErrorView reload={async () => retry()} height={240} />}
      {status === 'ready' && hasMore && <EndOfList key={items.length} onNear={loadMore} />}
      {status === 'ready' && !search && !items.length && <EmptyStateNotice>{t('empty')}</EmptyStateNotice>}
      <FoundCount count={status === 'ready' && search ? items.length : undefined}>
        <EmptyStateNotice>{t('no-search-results')}</EmptyStateNotice>
      </FoundCount>
    </Rows>
  );
}

const Rows = styled.div({ position: 'relative' });
