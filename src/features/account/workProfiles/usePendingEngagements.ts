import { useEffect, useEffectEvent, useState } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useInterval } from '../../../core/platform/useInterval';
import { useOneAtATime } from '../../../core/platform/useOneAtATime';
import { useSeenAgain } from '../../../core/platform/useSeenAgain';
import { useAppContext } from '../../../core/session/AppContext';
import { isDeepEqual } from '../../../ui/forms/isDeepEqual';
import { getPendingEngagements, type PendingEngagement } from '../api/workProfileCalls';

const POLL_MS = 5000;

/**
 * The employers that the person has asked for access. While there are any, the hook asks again: a changed answer may
 * mean a new job. `isLoading` ends with the first answer, or when that fails.
 */
export function usePendingEngagements() {
  const { quietApi, loadMainData } = useAppContext();
  const [engagements, setEngagements] = useState<PendingEngagement[]>();
  const [isLoading, setIsLoading] = useState(true);

  async function update() {
    const answer = await getPendingEngagements(quietApi);
    if (isDeepEqual(answer, engagements)) return;
    if (engagements) {
      await loadMainData(true);
      dispatchIntegrationEvent(INTEGRATION_EVENTS.myWorkProfiles.employmentsUpdated);
    }
    setEngagements(answer);
  }

  const ask = useOneAtATime(async () => {
    // A failure is no matter: the next round asks again.
    await update().catch(() => {});
    setIsLoading(false);
  });
  const start = useEffectEvent(ask);
  useEffect(() => {
    start();
  }, []);
  useSeenAgain(ask);
  useInterval(ask, engagements?.length === 0 ? undefined : POLL_MS);

  return { engagements: engagements ?? [], isLoading };
}
