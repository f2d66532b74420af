import { useCallback } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useStoreDispatch } from '../../../core/store/hooks';
import { sendPostCall } from '../api/sendPostCall';

/** Gives a function that tells the server, and the host, which takes its count of new posts away. */
export function useReadFeed() {
  const dispatch = useStoreDispatch();
  return useCallback(() => {
    dispatch(
      sendPostCall(({ readFeed }) => readFeed.initiate(undefined, { track: false }), { isQuiet: true }),
    );
    dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.onFeedRead);
  }, [dispatch]);
}
