/*
 * Keeps a live, searchable list of channels and passes it to `show` as a whole after each change.
 * Loading and channel events both end in `update`, which reads the collection anew, so `show` gets
 * the current state and no differences.
 */
import { GroupChannelFilter, GroupChannelListOrder } from '@sendbird/chat/groupChannel';
import type { ChannelQuery, ChatChannel, LiveList, OpenList } from '../ChatService';
import { type GroupChannels, readChannel } from './records';

export function openChannels(
  groupChannel: GroupChannels,
  { search, customType }: ChannelQuery,
  show: (channels: LiveList<ChatChannel>) => void,
): OpenList {
  const collection = groupChannel.createGroupChannelCollection({
    filter: new GroupChannelFilter({
      includeEmpty: true,
      customTypesFilter: [customType],
      ...(search.trim() && { nicknameContainsFilter: search.trim() }),
    }),
    order: GroupChannelListOrder.LATEST_LAST_MESSAGE,
    limit: 20,
  });
  let status: LiveList<ChatChannel>['status'] = 'loading';
  let isClosed = false;

  // Without an argument the status stays as it is: a channel event during a load doesn't end
  // 'loading'.
  function update(nextStatus = status) {
    if (isClosed) return;
    status = nextStatus;
    show({ items: collection.channels.map(readChannel), hasMore: collection.hasMore, status });
  }

  function loadMore() {
    update('loading');
    collection.loadMore().then(
      () => update('ready'),
      () => update('failed'),
    );
  }

  const refresh = () => update();
  collection.setGroupChannelCollectionHandler({
    onChannelsAdded: refresh,
    onChannelsUpdated: refresh,
    onChannelsDeleted: refresh,
  });
  loadMore();
  return {
    // Ignored during a load. The first load calls the inner function directly, because the status
    // starts as 'loading'.
    loadMore: () => status !== 'loading' && loadMore(),
    close() {
      // A load that ends after this no longer reaches `show`.
      isClosed = true;
      collection.dispose();
    },
  };
}
