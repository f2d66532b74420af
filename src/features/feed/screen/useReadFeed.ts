import { useCallback } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useStoreDispatch } from '../../../core/store/hooks';
import { postsApi } from '../api/postsApi';

/** Gives a function that tells the server, and the host, which takes its count of new posts away. */
export function useReadFeed() {
  const dispatch = useStoreDispatch();
  return useCallback(() => {
    dispatch(postsApi.endpoints.readFeed.initiate(undefined, { track: false }));
    dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.onFeedRead);
  }, [dispatch]);
}
