import {
  type GroupChannel,
  type MessageCollection,
  MessageCollectionInitPolicy,
} from '@sendbird/chat/groupChannel';
import type { Conversation, OpenList } from '../ChatService';
import { type GroupChannels, readChannel, readMessage } from './records';

const PAGE = 40;

export function openConversation(
  groupChannel: GroupChannels,
  url: string,
  show: (conversation: Conversation) => void,
): OpenList {
  let collection: MessageCollection | undefined;
  let channel: GroupChannel | undefined;
  let status: Conversation['status'] = 'loading';
  let isClosed = false;

  function update(nextStatus = status) {
    if (isClosed) return;
    status = nextStatus;
    show({
      items: (collection?.succeededMessages ?? []).map(readMessage),
      status,
      hasMore: collection?.hasPrevious ?? false,
      channel: channel && readChannel(channel),
    });
  }

  function markAsRead() {
    // What arrives behind a locked screen hasn't been seen. After a failure, it counts as unread until the next try.
    if (document.visibilityState === 'visible') channel?.markAsRead().catch(() => undefined);
  }

  function start(found: GroupChannel) {
    collection?.dispose();
    channel = found;
    collection = found.createMessageCollection({ prevResultLimit: PAGE });
    collection.setMessageCollectionHandler({
      onChannelUpdated: (_context, changed) => {
        channel = changed;
        update();
      },
      onChannelDeleted: () => {
        channel = undefined;
        update('ready');
      },
      onMessagesAdded: () => {
        markAsRead();
        update();
      },
      onMessagesUpdated: () => update(),
      onMessagesDeleted: () => update(),
      // So much has happened without a connection that the client doesn't fill the gap.
      onHugeGapDetected: () => start(found),
    });
    collection
      .initialize(MessageCollectionInitPolicy.CACHE_AND_REPLACE_BY_API)
      // Without a channel, the error only says once more that this person is no longer in it.
      .onApiResult((error) => update(error && channel ? 'failed' : 'ready'));
    markAsRead();
  }

  groupChannel.getChannel(url).then(
    (found) => isClosed || start(found),
    () => update('failed'),
  );
  document.addEventListener('visibilitychange', markAsRead);

  return {
    loadMore() {
      if (status === 'loading' || !collection?.hasPrevious) return;
      update('loading');
      collection.loadPrevious().then(
        () => update('ready'),
        () => update('failed'),
      );
    },
    close() {
      isClosed = true;
      document.removeEventListener('visibilitychange', markAsRead);
      collection?.dispose();
    },
  };
}
