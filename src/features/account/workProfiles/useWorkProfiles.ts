/*
 * Joins the jobs in the app state with the polled engagements, narrows both lists to one employer
 * if a name is given, and derives flags for loading, emptiness and adding. An effect tells the
 * host which of the listed jobs are ready to use.
 */
import { useEffect, useMemo } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useAppState } from '../../../core/session/AppContext';
import { useSwitches } from '../../../core/switches/useSwitches';
import { usePendingEngagements } from './usePendingEngagements';

/** The jobs of the person and those still to come: at every employer, or at the one that is named. */
export function useWorkProfiles(urlEnterpriseName?: string) {
  const { employments, profile } = useAppState();
  const { engagements, isLoading } = usePendingEngagements();
  const { isEnabled } = useSwitches();
  // Memoised for the effect below: a new array on each render would send the event on each render.
  const listed = useMemo(
    () => (employments ?? []).filter(({ enterprise }) => isWanted(enterprise?.name, urlEnterpriseName)),
    [employments, urlEnterpriseName],
  );

  useEffect(() => {
    // No listed jobs, no event; but listed jobs that all lack a session send an empty array.
    if (!listed.length) return;
    dispatchIntegrationEvent(
      INTEGRATION_EVENTS.myWorkProfiles.listOfActiveEngagements,
      listed.filter(({ sessionId, requiresOnboarding }) => sessionId && !requiresOnboarding),
    );
  }, [listed]);

  // Looks at the unfiltered lists, so a name that matches nothing doesn't count as having nothing.
  const isAlone = !engagements.length && !employments?.length;
  const hasNothing = isAlone && !isLoading;
  const mayAdd = Boolean(profile?.isProfileEmployeeOwned) && isEnabled('EnableMultiengagementV2ELM');
  return {
    isLoading: !employments || (isAlone && isLoading),
    employments: listed,
    engagements: engagements.filter(
      ({ approvalStatus, enterpriseName }) =>
        approvalStatus !== 'Approved' && isWanted(enterpriseName, urlEnterpriseName),
    ),
    hasNothing,
    canAdd: hasNothing || (mayAdd && !urlEnterpriseName),
  };
}

/**
 * Ignores case: "Pier" matches "pier". An employer without a name fails once a name is wanted.
 */
const isWanted = (name?: string, wantedName?: string) =>
  !wantedName || name?.toLowerCase() === wantedName.toLowerCase();
