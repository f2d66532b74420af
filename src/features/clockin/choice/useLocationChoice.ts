/*
 * Holds the search text of a location picker and its two ways out. Both lead to the screen in
 * `state.origin`, or to the default clock-in route, and give the route state back; only a choice
 * adds a business id to it.
 */
import { useState } from 'react';
import { useNavigate } from 'react-router';
import type { Business } from '../../../core/session/sessionRecords';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { useCurrentBusinessById, useShareBusiness } from '../../timekeeping/shared/useBusinesses';
import { ClockInRoute, type ClockInRouteState } from '../confirmation/ClockInRoute';

/** What a `LocationPickerList` needs besides its locations. The choice goes back to the screen that asked for it. */
export function useLocationChoice() {
  const navigate = useNavigate();
  const state = useRouteState<ClockInRouteState>();
  const [search, onSearch] = useState('');
  const shareBusiness = useShareBusiness();
  // The change is spread last, so a newly chosen `businessId` replaces the former one.
  const leave = (change?: ClockInRouteState) =>
    navigate(state.origin ?? ClockInRoute.Default, { state: { ...state, ...change } });
  return {
    homeLocation: useCurrentBusinessById(),
    search,
    onSearch,
    onBack: () => leave(),
    onSelect(businessId: string, location?: Business) {
      if (location) shareBusiness(location, businessId);
      leave({ businessId });
    },
  };
}
